import { useNavigation, useRoute } from '@react-navigation/native';

import type { IScreenConfig } from '@/config/appConfig';
import { SCREENS } from '@/core/navigation/screenNames';

import Header from '../header';
import { useGoBack } from '../hooks';
import { readHeader } from '../readHeader';
import { useCustomerHeader } from '../useCustomerHeader';

/** The top bar of a screen of the root stack. */
export function ScreenHeader({ settings }: { settings: IScreenConfig['header'] }) {
  const navigation = useNavigation();
  const { name, params } = useRoute();
  const goBackFrom = useGoBack();
  const { title, ...header } = readHeader(settings);
  const screenTitle = params && 'screenTitle' in params && params.screenTitle;
  return (
    <Header
      {...header}
      {...useCustomerHeader()}
      title={typeof screenTitle === 'string' && screenTitle ? screenTitle : title}
      params={params}
      onBackPress={() => goBackFrom(name)}
      onLogoClick={() => navigation.navigate(SCREENS.ROOT)}
    />
  );
}
