/*
 * Builds the properties of personalised cards and recommendation carousels from the event alone.
 */
import { at } from '../commerce/readers';
import { number, properties, text, texts } from '../vocabulary';

export const processPersonalizedCardClicked = properties({
  'Card Name': text('cardName', ''),
  'Entry Point': text('entryPoint', ''),
  Source: text('cardName', ''),
});

export const processPersonalizedCardViewed = properties({
  'Card Name': text('cardName', ''),
  'Entry Point': text('entryPoint', ''),
});

/**
 * A carousel without a page is given the fallback 'Home', as is its add-to-cart event;
 * `processRecommendationsViewed` falls back to blank.
 */
export const processRecoCarouselViewed = properties({
  'Product ids': texts('productIds', []),
  Diagnosis: text('diagnosis', ''),
  Page: text('page', 'Home'),
});

/**
 * `MRP` takes the actual price and `List Price` the discounted one. The added product comes from
 * the nested `atcProduct`, apart from the ids of the whole carousel.
 */
export const processRecoATCClick = properties({
  Page: text('page', 'Home'),
  Diagnosis: text('diagnosis', ''),
  'Product ids': texts('productIds', []),
  'ATC product': at('atcProduct.urlKey', ''),
  MRP: number('actualPrice'),
  'List Price': number('discountedPrice', ''),
  Source: text('source', ''),
});

export const processRecommendationsViewed = properties({
  Type: text('type', ''),
  'Product Ids': texts('productIds', []),
  Diagnosis: text('diagnosis', ''),
  Page: text('page', ''),
});
