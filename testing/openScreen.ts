import { act } from '@testing-library/react-native';

import { namedRoute } from '@/core/navigation/namedRoute';
import { navigate } from '@/core/navigation/navigationRef';

/** Opens a screen as the back end does: by its name, with whatever parameters. */
export const openScreen = (name: string, params?: object): Promise<void> =>
  act(async () => {
    const route = namedRoute(name, params);
    if (!route) throw new Error(`No screen is called "${name}".`);
    navigate(route.name, route.params);
  });
