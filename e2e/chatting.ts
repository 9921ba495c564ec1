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
  async function choose(question: string, option: string) {
    await hear(question);
    await tap(option);
  }
  return {
    hear,
    choose,
    /** From the worry to the photos. */
    tellOfHair: async () => {
      await choose('How long have you noticed this?', 'A few months');
      await choose('Does hair loss run in your family?', 'I am not sure');
      await choose('How much does it bother you?', 'A lot');
      await choose('Do you take any medicines?', 'No');
      await choose('What have you tried so far?', 'All of the above');
      await tap('Next');
      await choose('When was your last check-up?', 'Next');
      await hear(/^Please add a photo or two/);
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
