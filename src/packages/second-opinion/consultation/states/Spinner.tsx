import { ActivityIndicator } from 'react-native';

import { useTheme } from '@/lumo/src/theme';

import { StateFrame } from './StateFrame';

export function Spinner() {
  const { PRIMARY } = useTheme().DLS.COLOR;
  return (
    <StateFrame>
      <ActivityIndicator size="large" color={PRIMARY[500]} accessibilityLabel="Loading" />
    </StateFrame>
  );
}
