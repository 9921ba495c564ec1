/*
 * Shows the closing screen of a pop-up: a picture or an animation above a title and subtitle,
 * centred in a given height. The counter and the listing render it in place of their question once
 * their state says so.
 */
import { type DimensionValue, StyleSheet, View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { AnimationPlayer } from '@/platform/animation';
import type { IFinalSubmissionProps } from '@/stores/overlays/popUpShapes';

import { PopUpHeader } from './PopUpHeader';

/**
 * The height is retyped so that callers can pass any dimension React Native accepts, not just the
 * type that the pop-up's data declares.
 */
type Props = Omit<IFinalSubmissionProps, 'height'> & { height: DimensionValue };

/** Thanks for an answer, in the room that its question took. */
export function FinalSubmission({ imageUrl, lottieUrl, title, subTitle, height }: Props) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={[styles.column, { height }]}>
      {!!imageUrl && <OptimizedImage source={{ uri: imageUrl }} viewWidth="HALF" style={styles.picture} />}
      {!imageUrl && !!lottieUrl && (
        <View style={styles.picture}>
          <AnimationPlayer key={lottieUrl} source={{ uri: lottieUrl }} autoPlay loop style={styles.picture} />
        </View>
      )}
      <PopUpHeader title={title} subTitle={subTitle} />
    </View>
  );
}

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    column: { flexShrink: 1, alignSelf: 'stretch', justifyContent: 'center' },
    picture: { alignSelf: 'center', width: SIZE[15], height: SIZE[15] },
  });
