import { type ListingsPage, withListingsCut } from './withListingsCut';

const items = (length: number) => Array.from({ length }, (_, id) => ({ id }));
const web = { shouldOpenInWebView: true };
const ON_WEB = { loadMoreReviews: web, loadMoreQuestions: web };

function pageOf(length: number, url?: string): ListingsPage {
  const actionParams = { params: { url } };
  return {
    pageData: {
      widgets: [
        { type: 'REVIEW_LISTING', id: 'r', identifier: 'reviews' },
        { type: 'QNA_LISTING', id: 'q' },
      ],
      widgetData: {
        reviews: { data: { reviews: [null, ...items(length)], reviewCount: 900, actionParams } },
        q: { data: { queries: items(length), questionsCount: 900, actionParams } },
      },
    },
  };
}

test.each([
  ['at first', pageOf(12), 0, 5, 900],
  ['after a step', pageOf(12), 1, 10, 900],
  ['at the end', pageOf(12), 2, 12, 0],
  ['with just five', pageOf(5), 0, 5, 0],
  ['with the rest on the web', { ...pageOf(12, 'https://example.com'), ...ON_WEB }, 3, 5, 900],
  ['with a web view but no address', { ...pageOf(12), ...ON_WEB }, 1, 10, 900],
])('reviews and questions %s', (_, page, steps, shown, questionsCount) => {
  expect(withListingsCut(page, { r: steps, q: steps }).widgetData).toMatchObject({
    reviews: { data: { reviews: items(shown), reviewCount: 900 } },
    q: { data: { queries: items(shown), questionsCount } },
  });
});
