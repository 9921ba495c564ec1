export { handleUniversalLink, type ILinkProps, Link } from './Link';
export { type IRenderHtmlProps, RenderHtml as default } from './RenderHtml';
export { DoubleQuote, ignoredTags, renderChildren, renderElement, renderNode, Strike, Strong } from './renderNode';
