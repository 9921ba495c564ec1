import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';

import { routeBehindLogin } from '@/actions';

interface ITarget {
  initialParams?: object;
  name?: string;
}

/** Opens a screen that only logged-in customers may see; others log in first. */
export function useAuthNav() {
  const { navigate } = useNavigation<NavigationProp<ParamListBase>>();
  const navigateWithLogin = ({ initialParams = {}, name = '' }: ITarget): void => {
    const route = routeBehindLogin({ name, params: initialParams });
    navigate(route.name, route.params);
  };
  return [navigateWithLogin] as const;
}
