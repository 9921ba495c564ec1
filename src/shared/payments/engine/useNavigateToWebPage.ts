import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { RouteActions } from '@/core/navigation/routeActions';
import { SCREENS } from '@/core/navigation/screenNames';

export interface IWebPageOptions {
  url?: string;
  shouldReplace?: boolean;
  shouldPush?: boolean;
  /** The page gets the customer's login. */
  shouldTransferAuth?: boolean;
  [parameter: string]: unknown;
}

export function navigateToWebPage(options: IWebPageOptions): void {
  const { url = '', shouldReplace, shouldPush, shouldTransferAuth, ...others } = options;
  const params = { url, ...(shouldTransferAuth && { from: 'LUMO' }), ...others };
  if (shouldReplace) navigationRef.dispatch(RouteActions.replace(SCREENS.WEBPAGE, params));
  else if (shouldPush) navigationRef.dispatch(RouteActions.push(SCREENS.WEBPAGE, params));
  else navigate(SCREENS.WEBPAGE, params);
}

export const useNavigateToWebPage = () => ({ navigateToWebPage });
