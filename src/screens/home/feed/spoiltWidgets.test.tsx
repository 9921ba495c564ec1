/*
 * Runs the widget samples of three backend sources through faultsWhenSpoilt and expects an empty
 * list for each. The wrapper supplies a query client, and settle lets the contacts finish loading.
 * Storage and synced contacts are filled once before the first test, and all samples share them.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { screen, waitForElementToBeRemoved } from '@testing-library/react-native';
import { faultsWhenSpoilt } from '@testing/spoil';
import type { ComponentType, ReactNode } from 'react';

import { LOCAL_STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { ConfirmAppointmentCardWrapper } from '@/shared/appointments/ConfirmAppointmentCardWrapper';
import { ProgressBar } from '@/shared/habits/ProgressBar';
import { ProductSummaryWrapper } from '@/shared/product/ProductSummary';
import { storeSyncedContacts } from '@/stores/synced-contacts';
import { widgets as commonWidgets } from '@/widgets/common/widgets';
import type { IWidgetTable } from '@/widgets/widgetTable';

import { careAndTrust } from '../../../../backend/data/home/careAndTrust';
import { contacts } from '../../../../backend/data/home/contacts';
import { progressAndMedia } from '../../../../backend/data/home/progressAndMedia';
import { widgets as homeWidgets } from '../widgets';

// This replaces the whole module, so a widget that takes anything else from it gets undefined.
// useFindUnderWay returns a function that gives the answer, while useIsUnderWay returns the answer
// itself, hence the additional arrow.
jest.mock('@/actions', () => ({
  useAppActions: () => ({}),
  useEventSwitch: () => ({}),
  useGenericActions: () => ({}),
  useFindUnderWay: () => () => false,
  useIsUnderWay: () => false,
  reportEvent: () => {},
}));

const widgets: IWidgetTable = {
  ...commonWidgets,
  ...homeWidgets,
  IMAGE_UPLOAD: () => ConfirmAppointmentCardWrapper,
  PRODUCT_BRIEF: () => ProductSummaryWrapper,
  PROGRESS_ROW: () => ProgressBar,
};
/**
 * The three sources get the same arguments and are flattened into one list of pairs, which
 * test.each spreads into type and props.
 */
const SAMPLES = [progressAndMedia, contacts, careAndTrust]
  .flatMap((samples): { type: string; data: { props: object } }[] => samples('RV', 'http://stand.in'))
  .map(({ type, data }) => [type, data.props] as const);

const client = new QueryClient();
afterAll(() => client.clear());
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
);

beforeAll(async () => {
  // The stored value is the text 'true', not a boolean.
  await ProtectedStorageAsync.setItem(LOCAL_STORAGE_KEYS.SHOW_STEP_PROGRESS_INDICATOR, 'true');
  await storeSyncedContacts({
    contacts: [{ id: '1', displayName: 'Farah', phoneNumber: '98', customerSince: '', exists: true }],
  });
});

async function settle() {
  const skeleton = () => screen.queryByTestId('contacts-skeleton');
  // waitForElementToBeRemoved throws when the element is absent from the start, so the skeleton is
  // looked for first. The query is passed as a function so that it looks afresh on each try.
  if (skeleton()) await waitForElementToBeRemoved(skeleton);
}

test.each(SAMPLES)('%s shows whatever a page sends', async (type, props) => {
  const Widget = widgets[type]!() as ComponentType<object>;
  // The flag is true for PAGE_EVENT alone; each other type is expected to draw something.
  const options = { wrapper, settle, drawsNothing: type === 'PAGE_EVENT' };
  expect(await faultsWhenSpoilt(<Widget {...props} />, options)).toEqual([]);
});
