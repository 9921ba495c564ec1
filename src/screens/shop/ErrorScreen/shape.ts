import { address, record, type Shaped, text } from '@/core/shape';

/** What a page wants said when it can't show. An empty title or subtext hides that line. */
export const errorView = record({ image: address, title: text, subText: text, buttonText: text });

export type IErrorView = Shaped<typeof errorView>;
