import { useNavigation } from '@react-navigation/native';

import { routeBehindLogin } from '@/actions';
import { namedRoute } from '@/core/navigation/namedRoute';
import { RouteActions } from '@/core/navigation/routeActions';

interface ITarget {
  initialParams?: object;
  name?: string;
}

/** Opens a screen that only logged-in customers may see; others log in first. */
export function useAuthNav() {
  const navigation = useNavigation();
  const navigateWithLogin = ({ initialParams = {}, name }: ITarget): void => {
    const target = namedRoute(name, initialParams);
    if (!target) return;
    const route = routeBehindLogin(target);
    navigation.dispatch(RouteActions.navigate(route.name, route.params));
  };
  return [navigateWithLogin] as const;
}
