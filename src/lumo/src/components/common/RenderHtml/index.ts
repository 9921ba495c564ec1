export { Link } from './Link';
export { RenderHtml as default } from './RenderHtml';
export { ignoredTags, renderNode } from './renderNode';
