import { checkIsLoggedIn } from '@/session/user';

import type { IActionTable } from '../actionTable';

export const refreshActions: IActionTable = {
  FETCH_WALLET_POINTS: (_, { utilities }) => checkIsLoggedIn() && utilities.fetchDigitalWalletPoints(),
  REFETCH_APP_CONFIG: (_, { refetchAppConfig }) => refetchAppConfig(),
  RELOAD_HOMEPAGE: (_, { utilities }) => utilities.setHomeRefetch(true),
};
