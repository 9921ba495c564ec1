import { filledText, openRecord, record, type Shape, type Shaped, text } from '@/core/shape';

/** `url` is where the whole of a list of reviews or questions stands on the web. */
export const actionParams = record({ actionName: text, params: openRecord({ url: filledText }) });
export type IActionParams = Shaped<typeof actionParams>;

/** A rating as it was sent. The number 0 stands for none. */
export const shownRating: Shape<string> = (input) => (input === 0 ? undefined : filledText(input));
