import { SCREENS } from '@/core/navigation/screenNames';
import type { IScreenProps } from '@/navigation/routeTable';

import { CommsHomePage } from './CommsHomePage';

/** The login of a guest leads back to it. */
export const ConsultTab = (screen: IScreenProps) => <CommsHomePage {...screen} path={SCREENS.COMMS_HOME} />;
