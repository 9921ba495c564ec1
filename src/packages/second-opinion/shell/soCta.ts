import { address, anyRecord, color, filledText, needed, openRecord, record, type Shaped, text } from '@/core/shape';

/** A call to action. Its other fields travel on with the event of its press. */
export const soCta = openRecord({
  label: text,
  action: filledText,
  actionData: anyRecord,
  color,
  size: text,
  variant: text,
});
export type SOCta = Shaped<typeof soCta>;

/** An action that runs without a press, and without an event. */
export const soAction = record({ actionName: needed(filledText), params: anyRecord });

/** A picture or an animation that can be pressed. */
export const mediaItem = openRecord({ ...soCta.fields, imageLink: address, animationLink: address });
export type IMediaItem = Shaped<typeof mediaItem>;
