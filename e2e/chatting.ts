import type { Customer } from './journey.ts';

export const UPLOAD = '/portal/consult/v2/upload-images';

/** A customer in a chat, who doesn't sit out the second after the doctor's last bubble. */
export async function inChat(customer: Customer) {
  const { page, see, tap } = customer;
  await page.clock.install();
  async function hear(question: string | RegExp) {
    await see(question);
    await page.clock.fastForward(1000);
  }
  return {
    hear,
    choose: async (question: string, option: string) => {
      await hear(question);
      await tap(option);
    },
    type: async (question: string, text: string) => {
      await hear(question);
      await page.getByLabel('Your answer').filter({ visible: true }).fill(text);
      await tap('Send');
    },
    /** Returns the files as the back end has taken them. */
    sendPhoto: async (label: string) => {
      const [answer] = await Promise.all([page.waitForResponse(`**${UPLOAD}*`), tap(label)]);
      return (await answer.json()).data.files;
    },
  };
}
