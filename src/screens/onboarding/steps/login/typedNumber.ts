const WHOLE_NUMBER = /^(?:\+91|\+191|91|0)?([6-9]\d{9})$/;
const BEGINNING = /^(?:[6-9]\d{0,9})?$/;

export const NUMBER_LENGTH = 10;

/** What the field shows for a text that was typed, pasted or picked; nothing for one that can't become a number. */
export function typedNumber(text: string): string | undefined {
  const cleaned = text.replace(/[\s-]/g, '');
  const number = WHOLE_NUMBER.exec(cleaned)?.[1] ?? cleaned;
  return BEGINNING.test(number) ? number : undefined;
}
