import { parseDocument } from 'htmlparser2';

import { renderNode } from './renderNode';
import { Run } from './Run';

export interface IRenderHtmlProps {
  /** A text with simple markup. Anything else shows nothing. */
  children?: unknown;
  /** Set for texts that customers wrote: they get no links. */
  isFromCustomer?: boolean;
  /** Set for texts that lie over all screens, where a linked screen would open unseen. */
  linksOpenInSheet?: boolean;
}

/** Stands inside a `Typography`, which gives it its style. */
export function RenderHtml({ children, ...options }: IRenderHtmlProps) {
  if (!children || typeof children !== 'string') return null;
  const nodes = parseDocument(children).children;
  return <Run>{nodes.map((node, index) => renderNode(node, index, options))}</Run>;
}
