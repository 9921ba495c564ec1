/*
 * Shows an anchor as an underlined run and decides on the press where its address leads: to a
 * sheet through the app's action handler, to the in-app web page, or out as a link event. An
 * anchor without an address stays plain text.
 */
import { Children, type ReactNode } from 'react';

import { useActions } from '@/core/actions';
import { logError } from '@/core/errors/logError';
import { openLink } from '@/core/navigation/linkEvents';
import { navigate } from '@/core/navigation/navigationRef';
import { SCREENS } from '@/core/navigation/screenNames';

import { Run } from './Run';

export interface ILinkProps {
  href?: string;
  children?: ReactNode;
  /** "WEBVIEW" opens the in-app web page. With a sheet action it names the sheet. */
  action?: string;
  /** "OPEN_BOTTOM_SHEET" opens a sheet. */
  actionName?: string;
  external?: boolean;
  /** All attributes of the anchor; a sheet gets them. */
  attributes?: Readonly<Record<string, string>>;
}

/** These name no page. */
const IS_CONTACT = /^(mailto|tel|sms):/i;
/** "shop.host:8080" has none. */
const HAS_SCHEME = /^[a-z][a-z\d+.-]*:\/\//i;

export function handleUniversalLink(url: unknown, externalLinkHandle: boolean): void {
  if (!url || typeof url !== 'string') return;
  try {
    openLink({ url, handleFromRenderHTML: true, externalLinkHandle });
  } catch (error) {
    logError(error, { context: 'RENDER HTML LINK', location: 'Link' });
  }
}

export function Link({ href, children, action, actionName = '', external = false, attributes = {} }: ILinkProps) {
  const { handleAppAction } = useActions();
  if (Children.count(children) === 0) return null;
  if (!href) return <Run>{children}</Run>;

  function open() {
    if (IS_CONTACT.test(href!)) return handleUniversalLink(href, external);
    const url = HAS_SCHEME.test(href!) ? href! : `https://${href}`;
    // Comes before the web page, since a sheet may carry the action "WEBVIEW" as well.
    if (actionName === 'OPEN_BOTTOM_SHEET') {
      // `url` and `type` follow the spread so that they win over attributes of the same names.
      handleAppAction({ action: actionName, actionData: { ...attributes, url, type: action || actionName } });
    } else if (action === 'WEBVIEW' && /^https?:/i.test(url)) {
      navigate(SCREENS.WEBPAGE, { url });
    } else {
      handleUniversalLink(url, external);
    }
  }

  return (
    <Run role="link" style={{ textDecorationLine: 'underline' }} onPress={open}>
      {children}
    </Run>
  );
}
