/*
 * Opens each type of generic sheet in the whole mounted app and closes it again. SAMPLES pairs a
 * type with the fields to send and a query that finds something of its content, and one loop
 * drives them all through the real store.
 */
import { act, screen } from '@testing-library/react-native';
import { mountApp } from '@testing/mountApp';

import { type GenericBottomSheetType, useGenericBottomSheetStore } from '@/stores/overlays';
import { storeSyncedContacts } from '@/stores/synced-contacts';

import { MEERA } from '../../../backend/data/people.ts';

const TITLE = 'Shown in the sheet';
const showsTitle = () => screen.getByText(TITLE);
const showsWebPage = () => screen.getByTestId('webView');
/**
 * The three task pop-ups read the same nested shape, so they share one sample.
 */
const popUp = { data: { title: TITLE, list: [{ id: 1, text: 'One' }] } };
const webPage = { url: 'https://shop.example/terms' };

/**
 * As a Record over the type union, it stops compiling when a new type has no sample here.
 */
const SAMPLES: Record<GenericBottomSheetType, readonly [fields: object, find: () => unknown]> = {
  APP_LAUNCH_CONTACT_LIST_BOTTOMSHEET: [{ data: { headerBannerConfig: { subTitle: TITLE } } }, showsTitle],
  APP_LAUNCH_CONTACT_SYNC_BOTTOMSHEET: [{ data: { infoCards: [{ header: { title: TITLE } }] } }, showsTitle],
  MINI_PRODUCT_PAGE_BOTTOMSHEET: [{ urlKey: 'onion-hair-oil' }, () => screen.getByTestId('productPreview')],
  OPEN_DA_CHAT_BOTTOMSHEET: [{ config: { title: TITLE } }, showsTitle],
  OPEN_DELETE_ACCOUNT_BOTTOMSHEET: [{}, () => screen.getByText('Delete Anyway')],
  OPEN_DELETE_SUCCESS_MODAL: [{ title: TITLE }, showsTitle],
  REQUEST_PERMISSION: [{ data: { REQUEST_PERMISSION_TITLE: TITLE } }, showsTitle],
  TASK_POPUP_COUNTER_BOTTOMSHEET: [popUp, showsTitle],
  TASK_POPUP_LISTING: [popUp, showsTitle],
  TASK_POPUP_LISTING_WITH_HERO_BANNER: [popUp, showsTitle],
  WEB_VIEW: [webPage, showsWebPage],
  WEBVIEW: [webPage, showsWebPage],
};

// The app is mounted once and the sheets follow one another, so each has to be gone before the
// next is opened.
test('every type of sheet opens in the whole app, and closes', async () => {
  const app = await mountApp({ customer: MEERA });
  const friend = { id: '1', displayName: 'Asha', phoneNumber: '9876543210', customerSince: '', exists: true };
  await storeSyncedContacts({ contacts: [friend], numberOfContacts: 1 });
  const { setBottomSheetEnable } = useGenericBottomSheetStore.getState();
  for (const [type, [fields, find]] of Object.entries(SAMPLES)) {
    await act(async () => setBottomSheetEnable({ isEnable: true, data: { type, ...fields } }));
    // All types share one test, so the error names the type that failed and keeps the original as
    // its cause.
    await app.until(find).catch((cause: unknown) => {
      throw new Error(`${type} does not open`, { cause });
    });
    await act(async () => setBottomSheetEnable({ isEnable: false, data: null }));
    // Waits until the query fails because nothing is found. An error with another message does not
    // count as closed.
    await app.until(() => expect(find).toThrow('Unable to find'));
  }
});
