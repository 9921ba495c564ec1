/*
 * Draws one proposed diagnosis as a radio-like card, together with the sheet it opens.
 * `useDiagnosisSheet` supplies the sheet's state and the handlers; this component only places
 * them. The same `press` serves the card, its video and the sheet's button, so the hook alone
 * tells opening from moving on. Each card has its own sheet state, so cards don't share a step.
 */
import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import PlainRadioButton from '@/lumo/src/components/common/PlainRadioButton';
import Typography from '@/lumo/src/components/common/Typography';
import VideoPlayer from '@/lumo/src/components/common/VideoPlayer';
import { VideoPlayerProvider } from '@/lumo/src/components/common/VideoPlayer/VideoPlayerProvider';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import { ConfirmDiagnosisModal } from './ConfirmDiagnosisModal';
import type { ProvisionalDiagnosisCardData } from './shape';
import { type IDiagnosisActions, useDiagnosisSheet } from './useDiagnosisSheet';

/**
 * Kept outside the component so that the provider gets the same object on each render instead of a
 * new config. The background colour shows where the video doesn't cover its frame.
 */
const VIDEO = {
  autoPlay: true,
  loop: true,
  hideMuteOption: true,
  resizeMode: 'cover',
  hideOverlay: true,
  bgColor: '#E5E5E5',
};

interface Props {
  state: ProvisionalDiagnosisCardData;
  /**
   * Optional: without actions the hook gets an empty object and the card is still drawn.
   */
  actions?: IDiagnosisActions;
}

/** A diagnosis that the customer may recognise as theirs. */
export function ProvisionalDiagnosisCard({ state, actions = {} }: Props) {
  // `selected` comes from the data and isn't changed here, so opening the sheet doesn't tick the
  // radio button. A card with both a video and an image shows the video.
  const { heading, selected, description, image, video } = state;
  const styles = useThemedStyleSheet(generateStyles);
  // The sheet is rendered beside the pressable rather than inside it, so that a press in the sheet
  // isn't also a press on the card. The video sits inside and gets `press` itself, so a touch on
  // it acts like a touch on the rest of the card.
  const { isOpen, step, press, close } = useDiagnosisSheet(state, actions);
  return (
    <View>
      <CustomPressable
        accessibilityRole="radio"
        aria-checked={selected}
        style={styles.card}
        testID="confirmDiagnosisCard"
        onPress={press}
      >
        {video ? (
          <View aria-hidden style={styles.media} testID="confirmDiagnosisCardVideos">
            <VideoPlayerProvider config={VIDEO}>
              <VideoPlayer uri={video} onPress={press} />
            </VideoPlayerProvider>
          </View>
        ) : (
          <OptimizedImage
            source={{ uri: image }}
            viewWidth="HALF"
            style={styles.media}
            testID="confirmDiagnosisCardImages"
          />
        )}
        <View style={styles.texts}>
          <View style={styles.heading}>
            <Typography variant="body-base-bold" style={styles.title} testID="confirmDiagnosisCardTitle">
              {heading}
            </Typography>
            <PlainRadioButton isChecked={selected} />
          </View>
          <Typography variant="tag-regular" style={styles.description} testID="confirmDiagnosisCardDescription">
            {description}
          </Typography>
        </View>
      </CustomPressable>
      <ConfirmDiagnosisModal isOpen={isOpen} step={step} onCtaPress={press} onModalClose={close} />
    </View>
  );
}

/**
 * Cards have a fixed width and may grow in height. Pictures and videos share one frame, so the
 * texts of neighbouring cards start at the same level.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    card: {
      flexGrow: 1,
      width: SIZE[25],
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[1],
      overflow: 'hidden',
    },
    media: { width: '100%', height: SIZE[18] },
    texts: { gap: SIZE[0.5], padding: SIZE[1.5] },
    heading: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1] },
    title: { flex: 1 },
    description: { color: COLOR.TEXT.SECONDARY_TEXT },
  });
