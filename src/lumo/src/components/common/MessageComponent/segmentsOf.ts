/** A piece of a message. One with an `id` can be tapped. */
export interface ISegment {
  text: string;
  id?: string;
}

const SPAN = /<[a-z]* id=\{(.*)\}>(.*)<\/[a-z]*>/i;

/** "Read our $<P id={terms}>terms of use</P>$ to go on": each span stands between two "$", which never show. */
export function segmentsOf(message: string): ISegment[] {
  return message.split('$').flatMap((segment) => {
    if (!segment.startsWith('<P')) return segment ? [{ text: segment }] : [];
    const span = SPAN.exec(segment);
    return span ? [{ id: span[1], text: span[2]! }] : [];
  });
}
