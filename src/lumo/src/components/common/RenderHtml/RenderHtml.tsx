import { parseDocument } from 'htmlparser2';

import { renderNode } from './renderNode';
import { Run } from './Run';

export interface IRenderHtmlProps {
  /** A text with simple markup. Anything else shows nothing. */
  children?: unknown;
  /** Set for texts that customers wrote: they get no links. */
  isFromCustomer?: boolean;
}

/** Stands inside a `Typography`, which gives it its style. */
export function RenderHtml({ children, isFromCustomer }: IRenderHtmlProps) {
  if (!children || typeof children !== 'string') return null;
  const nodes = parseDocument(children).children;
  return <Run>{nodes.map((node, index) => renderNode(node, index, { isFromCustomer }))}</Run>;
}
