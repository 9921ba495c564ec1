/*
 * Builds the properties of smaller engagement events such as ratings, notifications, habits and
 * milestones. Most are plain maps of readers, but the rating events wrap theirs so that an empty
 * event yields blanks, and add a user type taken from the data layer instead of the event. The
 * trust card sync is written by hand because it passes its remaining fields on under their own
 * names.
 */
import { isEmptyObject } from 'es-toolkit';

import type { PropertyBuilder } from '../types';
import { number, orElse, properties, type Reader, text, texts } from '../vocabulary';

export const processNavIconClicked = properties({
  'Icon Name': text('icon', ''),
  'Page Name': text('pageName', ''),
});

export const proccessLoadMoreClicked = properties({
  Tab: orElse(text('tab'), ''),
});

export const processQuestionAsked = properties({
  Question: orElse(text('question'), ''),
  'Phone no': orElse(text('phoneNumber'), ''),
  'Product name': orElse(text('productName'), ''),
});

export const processNotifyMeClicked = properties({
  'Product ID': text('urlKey', ''),
  'Product Name': text('name', ''),
  'Expected Days': number('availableDays', 0),
  Category: text('category', ''),
  SubCategory: text('subcategory', ''),
  Source: text('source', ''),
});
export const processNotifyMeDone = processNotifyMeClicked;

/**
 * Ignores the event. A missing user counts as 'New User', the same as one whose `repeatUser` is
 * false.
 */
const userType: Reader = (_, { user }) => (user?.repeatUser ? 'Existing User' : 'New User');

/** Only an event without any data names the property all the same. */
const blankWithoutData =
  <Data extends object>(read: Reader<Data>): Reader<Data> =>
  (data, dataLayer) =>
    isEmptyObject(data) ? '' : read(data, dataLayer);

/**
 * With {} both Page and Trigger are blank; with { trigger: 'menu' } the data isn't empty, so Page
 * is whatever the plain `screen` reader returns.
 */
export const processVotingModalOpen = properties({
  Page: blankWithoutData(text('screen')),
  Trigger: blankWithoutData(text('trigger')),
  'User Type': userType,
});

export const processVoteClick = properties({
  Rating: blankWithoutData(number('rating')),
  'User Type': userType,
});

export const processRatingClick = properties({
  Text: blankWithoutData(text('ctaText')),
  'User Type': userType,
});

export const processDeviceConnectionComplete = properties({
  Connection: text('connection', ''),
});

export const processVideoOpened = properties({
  'Product Id': texts('productId', []),
  'Video Title': text('videoTitle', ''),
});

interface TrustCardSync {
  /**
   * The builder's default replaces undefined only, so null is passed on as null. Both 'granted'
   * and 'authorized' become 'allowed'; other values stay as they are.
   */
  readonly action?: string | null;
  readonly source?: string;
  readonly customerCount?: number;
  readonly errorMessage?: unknown;
}

/** Android grants and iOS authorises; the reports know one word for both. */
export const processTrustCardSyncPayload: PropertyBuilder<TrustCardSync> = ({ action = '', ...others }) => ({
  action: action === 'authorized' || action === 'granted' ? 'allowed' : action,
  ...others,
});

/**
 * The event's `code` is what gets reported as `tracker`.
 */
export const habitProperties = properties({
  category: text('category'),
  tracker: text('code'),
});

export const growthProperties = properties({
  page: text('page'),
});

export const processByokToggleClicked = properties({
  'Milestone Tabs': text('title', ''),
});

export const processMilestoneUnlocked = properties({
  Tier: number('tier', 0),
});
