/*
 * Turns parsed HTML into nested runs of text. `renderNode` returns text as it is and hands tags to
 * `renderElement`, which comes back to it through `renderChildren` for the content. The options go
 * along at each level, so they hold for nested tags too. A tag without a case of its own
 * disappears with its content.
 */
import { type ChildNode, type Element, isTag, isText } from 'domhandler';
import { Fragment, type ReactNode } from 'react';
import type { TextStyle } from 'react-native';

import { FaceRun } from './FaceRun';
import { Link } from './Link';
import { Run } from './Run';

export const ignoredTags = ['head', 'script', 'body'];

export const Strong = ({ children }: { children?: ReactNode }) => <FaceRun isBold>{children}</FaceRun>;
const Italic = ({ children }: { children?: ReactNode }) => <FaceRun isItalic>{children}</FaceRun>;

/**
 * Call this at module level. A component made during a render would be a new type each time, and
 * React would mount the run anew.
 */
const styled = (style: TextStyle) =>
  function StyledRun({ children }: { children?: ReactNode }) {
    return <Run style={style}>{children}</Run>;
  };

export const Strike = styled({ textDecorationLine: 'line-through' });
const Underline = styled({ textDecorationLine: 'underline' });

export const DoubleQuote = ({ children }: { children?: ReactNode }) => <Run>&quot;{children}&quot;</Run>;

/** Texts that customers wrote may be bold, italic and broken into lines. These are plain words there. */
const PLAIN_FOR_CUSTOMERS = ['a', 'u', 'strike'];

interface Options {
  isFromCustomer?: boolean;
  linksOpenInSheet?: boolean;
}

/**
 * The props that make `Link` open a web address in a sheet.
 */
const IN_SHEET = { actionName: 'OPEN_BOTTOM_SHEET', action: 'WEBVIEW' };

export function renderElement(element: Element, index: number, options: Options = {}): ReactNode {
  const { name, attribs } = element;
  // Called from within the cases, so the content of a dropped tag isn't rendered in vain.
  const children = () => renderChildren(element, options);
  // Treating the tag as a `span` removes its effect but keeps its words, which the default case
  // would drop.
  switch (options.isFromCustomer && PLAIN_FOR_CUSTOMERS.includes(name) ? 'span' : name) {
    case 'span':
    case 'p':
    case 'em':
      return <Fragment key={`${index}-plain`}>{children()}</Fragment>;
    // An anchor with its own `actionname` keeps it even with `linksOpenInSheet`. For others
    // `IN_SHEET` is spread last and so replaces the `action` from the markup.
    case 'a':
      return (
        <Link
          key={`${index}-a`}
          href={attribs.href}
          external={attribs.external === 'true'}
          action={attribs.action}
          actionName={attribs.actionname}
          attributes={{ ...attribs }}
          {...(options.linksOpenInSheet && !attribs.actionname && IN_SHEET)}
        >
          {children()}
        </Link>
      );
    case 'br':
      return <Run key={`${index}-br`}>{'\n'}</Run>;
    case 'b':
    case 'strong':
      return <Strong key={`${index}-strong`}>{children()}</Strong>;
    case 'i':
      return <Italic key={`${index}-italic`}>{children()}</Italic>;
    case 'u':
      return <Underline key={`${index}-underline`}>{children()}</Underline>;
    case '&quot;':
      return <DoubleQuote key={`${index}-quot`}>{children()}</DoubleQuote>;
    case 'strike':
      return <Strike key={`${index}-strike`}>{children()}</Strike>;
    default:
      // Its content goes too: `ignoredTags` and whatever else makes no run of text.
      return null;
  }
}

export const renderChildren = (element: Element, options?: Options): ReactNode[] =>
  element.children.map((child, index) => renderNode(child, index, options));

/** A node of a parsed text as runs of text, in the style of the text around them. */
export function renderNode(node: ChildNode, index: number, options?: Options): ReactNode {
  if (isText(node)) return node.data;
  // `isTag` also accepts script and style elements, so the type is checked as well. These,
  // comments and dropped tags become an empty string.
  return isTag(node) && node.type === 'tag' ? (renderElement(node, index, options) ?? '') : '';
}
