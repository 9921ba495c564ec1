import { noop } from 'es-toolkit';
import { ActivityIndicator, View } from 'react-native';

import { useCoreContext } from '@/core/coreContext';
import Typography from '@/lumo/src/components/common/Typography';
import { useShortWait } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import type { IScreenProps } from '@/navigation/routeTable';
import { useBackKey } from '@/navigation/useBackKey';

import { Dialog, EndQuestion } from '../consultation/ending/Dialog';
import { AppLayoutLocal } from '../shell/AppLayoutLocal';
import { BackBar } from '../shell/BackBar';
import { useNewConsultation } from './useNewConsultation';

const WAITING = 'Setting up your consultation...';
const STILL_WAITING = 'This is taking longer than usual. You can go back: we’ll tell you how it ends.';
const DOUBT = {
  titleText: 'Pay again?',
  subtitleText: 'Your earlier booking may still go through.',
  cancelText: 'No',
  endSessionText: 'Yes',
};

function Booking({ onGoBack }: { onGoBack: () => void }) {
  const { COLOR, SIZE } = useTheme().DLS;
  // Whoever left at once would pay without seeing what for.
  const isHeld = useShortWait(true);
  useBackKey(noop, isHeld);
  return (
    <>
      {!isHeld && <BackBar hasDivider={false} onBack={onGoBack} />}
      <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center', gap: SIZE[2], padding: SIZE[3] }}>
        <ActivityIndicator accessibilityLabel="Loading" size="large" color={COLOR.PRIMARY[500]} />
        <Typography accessibilityLiveRegion="polite" variant="body-base-regular" style={{ textAlign: 'center' }}>
          {isHeld ? WAITING : STILL_WAITING}
        </Typography>
      </View>
    </>
  );
}

function NewConsultation(props: IScreenProps) {
  const { isInDoubt, onGoBack, onPayAgain, onLookInChats } = useNewConsultation(props);
  if (!useCoreContext().user.id) return null;
  if (!isInDoubt) return <Booking onGoBack={onGoBack} />;
  return (
    <Dialog visible onClose={onLookInChats}>
      <EndQuestion texts={DOUBT} onCancel={onLookInChats} onConfirm={onPayAgain} />
    </Dialog>
  );
}

/** A guest books nothing, and gets the header as a way back. */
export const NewConsultationScreen = (props: IScreenProps) => (
  <AppLayoutLocal hideHeader={Boolean(useCoreContext().user.id)}>
    <NewConsultation {...props} />
  </AppLayoutLocal>
);
