import { html } from 'hono/html';

import { PRODUCTS } from '../../../data/products.ts';
import type { Feature } from '../../../site.ts';
import { page } from './layout.ts';

/**
 * On a phone the web view's channel leads to the app, in a browser the frame's parent. A page that has a function `hear`
 * gets what the app answers.
 */
export const talkToApp = html`<script>
  function tellApp(message) {
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(message);
    else parent.postMessage(message, '*');
  }
  // Android delivers to the document.
  for (const target of [window, document]) target.addEventListener('message', ({ data }) => window.hear?.(data));
</script>`;

/** A button for each message that a page can send, to try them. */
export const messagesPage: Feature = ({ brand, pages }) => {
  const { sku, urlKey } = PRODUCTS[brand][0]!;
  const messagesFrom = (origin: string) => ({
    DYNAMIC_HEIGHT: { webviewHeight: 540 },
    ADD_TO_CART: { product: { sku } },
    ADD_TO_CART_MULTIPLE: { items: PRODUCTS[brand].slice(0, 2).map((it) => ({ product: { sku: it.sku } })) },
    OPEN_BOTTOM_SHEET: { type: 'WEB_VIEW', url: `${origin}/app-messages` },
    OPEN_CART: {},
    OPEN_PDP: { productKey: urlKey },
    OPEN_CONSULT: {},
    OPEN_WELLNESS_COACH: { whatsappMessage: 'Hello, I have a question about my plan.' },
    OPEN_DEEPLINK: { url: `${origin}/product/${urlKey}` },
    APP_NAV: { path: 'Search' },
    AUTHORIZED_APP_NAV: { path: 'MyProfileOrder' },
    BOTTOM_TAB: { name: 'Shop' },
    RESET_NAV_STACK: { path: 'Root' },
    NAVIGATE_BACK: {},
    FETCH_CONTACTS: {},
    FETCH_WALLET_POINTS: {},
    RELOAD_HOMEPAGE: {},
    RESTART_APP: {},
    REQUEST_CAMERA_PERMISSION: {},
    SET_IN_LOCAL_STORAGE: { key: 'SEEN_MESSAGES_PAGE', value: 'true' },
    CLEAR_APPOINTMENT_DETAILS_CONTEXT: {},
    TRIGGER_EVENTS: { eventName: 'Messages Page Clicked', eventData: {} },
    JS_ERROR: { message: 'A trial error of the messages page' },
    REQUEST_APPLE_HEALTH_PERMISSIONS: {},
    REQUEST_ALL_APPLE_HEALTH_PERMISSIONS: {},
    UPDATE_ROOK_USER_ID: {},
    SYNC_TODAY_STEPS: {},
    SYNC_APPLE_HEALTH_DATA: {},
  });

  pages.get('/app-messages', (c) => {
    const buttons = Object.entries(messagesFrom(new URL(c.req.url).origin)).map(
      ([actions, actionData]) =>
        html`<button value="${JSON.stringify({ actions, actionData })}" onclick="tellApp(this.value)">
          ${actions}
        </button>`,
    );
    return c.html(
      page(
        brand,
        'Messages to the app',
        html`<p id="heard" role="status"></p>
          ${buttons}${talkToApp}
          <script>
            function hear(answer) {
              document.getElementById('heard').textContent =
                typeof answer === 'string' ? answer : JSON.stringify(answer);
            }
          </script>`,
      ),
    );
  });
};
