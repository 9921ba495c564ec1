/*
 * Shows a message with an animation and optional buttons once a delay has passed. The loosely
 * typed state is first read through successMessage, which fills in defaults, and a timer then
 * turns isShown on. Each button does no more than turn it off again, so the modal stays hidden
 * until it is mounted anew.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CRYING_FACE_ANIMATION } from '@/config/animations';
import { address, count, filledText, list, needed, orElse, record, text } from '@/core/shape';
import Button from '@/lumo/src/components/common/Button';
import ModalView from '@/lumo/src/components/common/ModalView';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { AnimationPlayer } from '@/platform/animation';
import { CtaVariants } from '@/stores/overlays';

/**
 * The data comes unchecked from the opener, so icon, cta and redirectionTime have a fallback. A
 * redirectionTime of 0 is a valid delay and does not become 1000.
 */
const successMessage = record({
  icon: orElse(address, CRYING_FACE_ANIMATION),
  title: text,
  subTitle: text,
  cta: orElse(list(record({ identifier: text, text: needed(filledText), variant: text })), []),
  /** Milliseconds until it shows. */
  redirectionTime: orElse(count, 1000),
});

/** Shows once, until one of its buttons is pressed. Without any it closes as other modals do. */
export function SuccessModal({ state }: { state: Readonly<Record<string, unknown>> }) {
  const styles = useThemedStyleSheet(generateStyles);
  const { icon, title, subTitle, cta, redirectionTime } = successMessage(state)!;
  const [isShown, setIsShown] = useState(false);
  // The effect depends on the number alone, so a render with the same delay neither restarts the
  // timer nor brings back a dismissed modal. Clearing it on unmount keeps a replaced modal from
  // showing late.
  useEffect(() => {
    const timer = setTimeout(() => setIsShown(true), redirectionTime);
    return () => clearTimeout(timer);
  }, [redirectionTime]);

  // ModalView gets a setter just when there are no buttons. With buttons a press on the backdrop
  // does nothing; without them the modal could not be closed otherwise.
  return (
    <ModalView
      modalVisible={isShown}
      setModalVisible={cta.length === 0 ? setIsShown : undefined}
      fromScreen="SUCCESS_MODAL"
    >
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
          onPress={() => setIsShown(false)}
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
