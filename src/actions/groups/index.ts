import type { IActionTable } from '../actionTable';
import { analyticsActions } from './analytics';
import { cartActions } from './cart';
import { deviceActions } from './device';
import { navigationActions } from './navigation';
import { refreshActions } from './refresh';
import { sheetActions } from './sheets';
import { storageActions } from './storage';

/** The actions that belong to no feature. "ENDPOINT" isn't among them: it alone has an answer. */
export const actions: IActionTable = {
  ...navigationActions,
  ...sheetActions,
  ...cartActions,
  ...refreshActions,
  ...storageActions,
  ...analyticsActions,
  ...deviceActions,
};
