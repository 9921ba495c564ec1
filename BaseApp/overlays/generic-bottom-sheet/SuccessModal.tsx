import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CRYING_FACE_ANIMATION } from '@/config/animations';
import { address, count, filledList, filledText, needed, orElse, record, text } from '@/core/shape';
import Button from '@/lumo/src/components/common/Button';
import ModalView from '@/lumo/src/components/common/ModalView';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { AnimationPlayer } from '@/platform/animation';
import { CtaVariants } from '@/stores/overlays';

const successMessage = record({
  icon: orElse(address, CRYING_FACE_ANIMATION),
  title: text,
  subTitle: text,
  // Nothing but a button closes the modal.
  cta: orElse(filledList(record({ identifier: text, text: needed(filledText), variant: text })), [
    { text: 'OK', variant: CtaVariants.PRIMARY },
  ]),
  /** Milliseconds until it shows. */
  redirectionTime: orElse(count, 1000),
});

/** Shows once for each `state` that it is given. */
export function SuccessModal({ state }: { state: Readonly<Record<string, unknown>> }) {
  const styles = useThemedStyleSheet(generateStyles);
  const { icon, title, subTitle, cta, redirectionTime } = successMessage(state)!;
  const [shown, setShown] = useState<typeof state>();
  useEffect(() => {
    const timer = setTimeout(() => setShown(state), redirectionTime);
    return () => clearTimeout(timer);
  }, [state, redirectionTime]);

  return (
    <ModalView modalVisible={shown === state} fromScreen="SUCCESS_MODAL">
      <View style={styles.column}>
        <View style={styles.animation}>
          <AnimationPlayer source={{ uri: icon }} autoPlay loop style={styles.animation} />
        </View>
        <Typography role="heading" variant="subheading-bold" style={styles.title}>
          {title}
        </Typography>
        <Typography variant="body-base-regular" style={styles.subTitle}>
          {subTitle}
        </Typography>
      </View>
      {cta.map(({ identifier, text: label, variant }) => (
        <Button
          key={identifier ?? label}
          variant={variant === CtaVariants.PRIMARY ? 'secondary' : 'tertiary'}
          textVariant="cta-label-lg"
          fullWidth
          onPress={() => setShown(undefined)}
        >
          {label}
        </Button>
      ))}
    </ModalView>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    column: { alignItems: 'center', gap: SIZE[1], marginBottom: SIZE[2] },
    animation: { width: SIZE[12], height: SIZE[12] },
    title: { textAlign: 'center' },
    subTitle: { textAlign: 'center', color: COLOR.TEXT.SECONDARY_TEXT },
  });
