/*
 * Renders markup and checks which words remain, which faces they take and where a pressed link
 * leads. A link has three exits here: the `handleAppAction` mock for sheets, the mocked `navigate`
 * for the web page and the `followed` subscriber for link events. The subscription is made once
 * for the file, while recorded calls are cleared before each test, so call counts belong to a
 * single test.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { ActionsProvider } from '@/core/actions';
import { subscribeToLinks } from '@/core/navigation/linkEvents';
import { navigate } from '@/core/navigation/navigationRef';

import RenderHtml from '.';
import Typography from '../Typography';

jest.mock('@/core/navigation/navigationRef');

const handleAppAction = jest.fn();
const followed = jest.fn();
beforeAll(() => void subscribeToLinks(followed));
beforeEach(() => jest.clearAllMocks());

async function show(html: unknown, isFromCustomer = false) {
  await render(
    <ActionsProvider actions={{ handleAppAction }}>
      <Typography>
        <RenderHtml isFromCustomer={isFromCustomer}>{html}</RenderHtml>
      </Typography>
    </ActionsProvider>,
  );
  return screen.getByTestId('Typography');
}

// Paragraphs add no line breaks, unknown tags go together with their content, an unclosed tag
// still keeps its words, and a value that is no string reads as nothing.
test.each([
  ['<b>20%</b> off<br>on <i>all</i> <u>hair</u> <strike>care</strike>', '20% off\non all hair care'],
  ['<p>One</p><span>two</span><em>three</em>', 'Onetwothree'],
  ['a<!-- b --><script>c</script><div>d</div><h2>e</h2>f', 'af'],
  ['<body><p>gone</p></body>', ''],
  ['<b>never <i>closed', 'never closed'],
  ['R&amp;D', 'R&D'],
  [7, ''],
  [undefined, ''],
])('%s reads "%s"', async (html, text) => {
  expect(await show(html)).toHaveTextContent(text);
});

test('bold runs take the brand’s bold face', async () => {
  await show('Now <b>20%</b> off');
  expect(StyleSheet.flatten(screen.getByText('20%').props.style)).toEqual({ fontFamily: 'Figtree-Bold' });
});

// In the first case the light family comes from the variant around the run. The other two show
// that the order of nesting doesn't matter.
test.each([
  ['<i>Word</i>', 'body-base-light', 'Figtree-LightItalic'],
  ['<b><i>Word</i></b>', 'body-base-regular', 'Figtree-BoldItalic'],
  ['<i><b>Word</b></i>', 'body-base-regular', 'Figtree-BoldItalic'],
])('%s in %s is set in %s', async (html, variant, fontFamily) => {
  await render(
    <Typography variant={variant}>
      <RenderHtml>{html}</RenderHtml>
    </Typography>,
  );
  // The italic family brings the slant itself, so `fontStyle` stays normal.
  await waitFor(() => expect(screen.getByText('Word')).toHaveStyle({ fontFamily, fontStyle: 'normal' }));
});

const URL = 'https://a.example/x';
test.each([
  ['<a href="a.example/x">Go</a>', { url: URL, handleFromRenderHTML: true, externalLinkHandle: false }],
  [`<a href="${URL}" external="true">Go</a>`, { url: URL, handleFromRenderHTML: true, externalLinkHandle: true }],
  [`<a href="${URL}" external="TRUE">Go</a>`, { url: URL, handleFromRenderHTML: true, externalLinkHandle: false }],
])('%s is routed as a link', async (html, event) => {
  await show(html);
  await fireEvent.press(screen.getByRole('link'));
  expect(followed.mock.calls).toEqual([[event]]);
});

// Each link asks for "WEBVIEW", but just the one that ends up with an https address gets the web
// page. The port in the last case must not pass for a scheme.
test.each([
  ['mailto:care@a.example', 'mailto:care@a.example'],
  ['tel:+911234567890', 'tel:+911234567890'],
  ['zorvan://cart', 'zorvan://cart'],
  ['a.example:8080/x', 'https://a.example:8080/x'],
])('a link to %s opens what it names', async (href, url) => {
  await show(`<a href="${href}" action="WEBVIEW">Go</a>`);
  await fireEvent.press(screen.getByRole('link'));
  // Link events add a string and `navigate` adds its parameter object, so the shape of the entry
  // tells which exit was taken.
  const opened = [
    ...followed.mock.calls.map(([event]) => event.url),
    ...jest.mocked(navigate).mock.calls.map(([, to]) => to),
  ];
  expect(opened).toEqual([url.startsWith('https') ? { url } : url]);
});

// `linksOpenInSheet` gives both anchors the sheet's action, yet the contact check in `Link` runs
// first and sends the mail address out as a link event.
test('above all screens a page opens in a sheet, and a mail address as everywhere', async () => {
  await render(
    <ActionsProvider actions={{ handleAppAction }}>
      <RenderHtml linksOpenInSheet>{`<a href="${URL}">Terms</a><a href="mailto:care@a.example">Mail</a>`}</RenderHtml>
    </ActionsProvider>,
  );
  await fireEvent.press(screen.getByText('Terms'));
  expect(followed).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByText('Mail'));
  expect(handleAppAction).toHaveBeenCalledTimes(1);
  expect(followed).toHaveBeenCalledWith(expect.objectContaining({ url: 'mailto:care@a.example' }));
});

// Both anchors say "WEBVIEW". On the second, `actionName` takes precedence and "WEBVIEW" becomes
// the `type` of the sheet.
test('a link can open the web page or a sheet', async () => {
  await show(
    `<a href="${URL}" action="WEBVIEW" external="true">Page</a><a href="${URL}" actionName="OPEN_BOTTOM_SHEET" action="WEBVIEW" size="2">Sheet</a>`,
  );
  await fireEvent.press(screen.getByText('Page'));
  expect(navigate).toHaveBeenCalledWith('WebPage', { url: URL });

  await fireEvent.press(screen.getByText('Sheet'));
  // The parser puts attribute names in lower case, hence `actionname`. The sheet gets the anchor's
  // own attributes with `url` and `type` added.
  expect(handleAppAction).toHaveBeenCalledWith({
    action: 'OPEN_BOTTOM_SHEET',
    actionData: { href: URL, action: 'WEBVIEW', actionname: 'OPEN_BOTTOM_SHEET', size: '2', url: URL, type: 'WEBVIEW' },
  });
  expect(followed).not.toHaveBeenCalled();
});

test('what only looks like a link is plain in a customer’s text, too', async () => {
  await show('<b>Really</b> <u>good</u>', true);
  expect(StyleSheet.flatten(screen.getByText('Really').props.style)).toHaveProperty('fontFamily');
  // The underlined word becomes part of the text around it, so no text element holds it alone.
  expect(screen.queryByText('good')).toBeNull();
});

test.each([
  ['without an address', '<a>Words</a>', false],
  ['in a customer’s text', `<b>See</b> <a href="${URL}">Words</a>`, true],
])('a link %s is plain words', async (_, html, isFromCustomer) => {
  // The words have to survive, or a dropped anchor would pass the next check too.
  expect(await show(html, isFromCustomer)).toHaveTextContent(/Words$/);
  expect(screen.queryByRole('link')).toBeNull();
});
