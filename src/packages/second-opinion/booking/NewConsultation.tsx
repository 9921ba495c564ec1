import { noop } from 'es-toolkit';
import { ActivityIndicator, View } from 'react-native';

import { useCoreContext } from '@/core/coreContext';
import Typography from '@/lumo/src/components/common/Typography';
import { useTheme } from '@/lumo/src/theme';
import type { IScreenProps } from '@/navigation/routeTable';
import { useBackKey } from '@/navigation/useBackKey';

import { AppLayoutLocal } from '../shell/AppLayoutLocal';
import { useNewConsultation } from './useNewConsultation';

const WAITING = 'Setting up your consultation...';

function Booking() {
  const { COLOR, SIZE } = useTheme().DLS;
  // Whoever left now would pay without seeing what for, and might book again.
  useBackKey(noop);
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center', gap: SIZE[2] }}>
      <ActivityIndicator accessibilityLabel="Loading" size="large" color={COLOR.PRIMARY[500]} />
      <Typography accessibilityLiveRegion="polite" variant="body-base-regular">
        {WAITING}
      </Typography>
    </View>
  );
}

function NewConsultation(props: IScreenProps) {
  useNewConsultation(props);
  return useCoreContext().user.id ? <Booking /> : null;
}

/** A guest books nothing, and gets the header as a way back. */
export const NewConsultationScreen = (props: IScreenProps) => (
  <AppLayoutLocal hideHeader={Boolean(useCoreContext().user.id)}>
    <NewConsultation {...props} />
  </AppLayoutLocal>
);
