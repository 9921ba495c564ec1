import { useOnBoardingFlowStore } from '@/stores/onboarding-flow';
import { useAppRatingModalStore, useGenericBottomSheetStore } from '@/stores/overlays';

import type { ActionData } from '../actionTable';
import { sheetActions } from './sheets';

const run = (name: string, data: ActionData) => sheetActions[name]!(data, {} as never);

test('a sheet and an onboarding flow get all that was sent', () => {
  const data = { type: 'f1', urlKey: 'serum' };
  run('OPEN_BOTTOM_SHEET', data);
  run('START_ON_BOARDING', data);
  expect(useGenericBottomSheetStore.getState().bottomSheetData).toEqual({ isEnable: true, data });
  expect(useOnBoardingFlowStore.getState()).toMatchObject({ flowId: data, flowContext: {} });
});

test('a card fills and shows its own modal', () => {
  const data = { title: 'When?', setModalData: jest.fn(), setIsDisplayed: jest.fn(), onModalDataSelected: jest.fn() };
  run('OPEN_MODAL', data);
  expect(data.setModalData).toHaveBeenCalledWith(data);
  expect(data.setIsDisplayed).toHaveBeenCalledWith(true);
  // A server that sends the action by itself has no modal.
  expect(() => run('OPEN_MODAL', { title: 'When?', setModalData: 'now' })).not.toThrow();
});

test.each<[ActionData, object | null]>([
  [{ showRatingModal: false, trigger: 'order' }, null],
  [
    { showRatingModal: true, trigger: 'order', screen: 'Home' },
    { type: 'order', trigger: 'order', screen: 'Home' },
  ],
  [
    { showRatingModal: true, trigger: 'order', screen: 'Home', type: 'habit' },
    { type: 'habit', trigger: 'order', screen: 'Home' },
  ],
])('the question for a rating: %j', (data, customData) => {
  useAppRatingModalStore.getState().resetRatingModalData();
  run('OPEN_RATING_MODAL', data);
  expect(useAppRatingModalStore.getState().customData).toEqual(customData);
});
