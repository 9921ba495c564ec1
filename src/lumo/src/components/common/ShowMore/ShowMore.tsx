/*
 * Draws a row with a bold text at the start and, at the end, a pressable text with a picture.
 * `ShowMore` hands all its props on to `ShowEndText`, so both read the same config, actions and
 * ids. The row and the end text each call a handler of their own with the value that came along
 * for it.
 */
import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import type { ITheme } from '../../../theme';
import CustomPressable from '../CustomPressable';
import { ImageContainer } from '../ImageContainer';
import Typography from '../Typography';

export interface IShowMoreProps {
  startText?: string;
  /** Handed to `onContainerClick`. */
  containerActions?: unknown;
  endText?: string;
  /** Handed to `onEndTextClick`. */
  endTextActions?: unknown;
  image?: string;
  /**
   * Styles from the caller. They come after the row's own in the style lists, so they win where
   * both set the same property.
   */
  config?: {
    container?: StyleProp<ViewStyle>;
    startText?: StyleProp<TextStyle>;
    endText?: StyleProp<TextStyle>;
    image?: StyleProp<ImageStyle>;
  };
  /**
   * Either handler may be missing. Without the first the row does not react to a press; without
   * the second a press on the end text does nothing.
   */
  actions?: {
    onContainerClick?: (containerActions: unknown) => void;
    onEndTextClick?: (endTextActions: unknown) => void;
  };
  nativeIds?: { containerNativeId?: string; startText?: string; endText?: string };
}

/**
 * The default `{}` covers only an absent value, so a null goes to the handler as it is.
 */
export function ShowEndText({ endText, endTextActions = {}, image, config, actions, nativeIds }: IShowMoreProps) {
  const styles = useThemedStyleSheet(getStyles);
  const picture = <ImageContainer image={image} config={config} />;
  // Without a text the picture stands alone, with no press of its own around it.
  if (!endText) return picture;
  return (
    <View nativeID={nativeIds?.endText ?? ''}>
      <CustomPressable hitSlop={10} style={styles.end} onPress={() => actions?.onEndTextClick?.(endTextActions)}>
        <Typography variant="body-base-regular" style={[styles.endText, config?.endText]}>
          {endText}
        </Typography>
        {picture}
      </CustomPressable>
    </View>
  );
}

/** A row that heads a block or leads on. Its end text has a press of its own. */
export function ShowMore(props: IShowMoreProps) {
  // With an end text the row stops being a single accessible element, since it would otherwise
  // hide the inner button from screen readers.
  const { startText, containerActions = {}, endText, config, actions, nativeIds } = props;
  const styles = useThemedStyleSheet(getStyles);
  // A row without a handler takes no focus and keeps full opacity when touched, so it does not
  // look like a button.
  const onContainerClick = actions?.onContainerClick;
  return (
    <CustomPressable
      nativeID={nativeIds?.containerNativeId ?? ''}
      accessible={!endText}
      focusable={!!onContainerClick}
      activeOpacity={onContainerClick ? undefined : 1}
      style={[styles.container, config?.container]}
      onPress={onContainerClick && (() => onContainerClick(containerActions))}
    >
      <View nativeID={nativeIds?.startText ?? ''} style={styles.start}>
        <Typography variant="body-base-bold" style={config?.startText}>
          {startText}
        </Typography>
      </View>
      <ShowEndText {...props} />
    </CustomPressable>
  );
}
ShowMore.actions = ['onContainerClick', 'onEndTextClick'];

/**
 * `start` takes up the free width and thereby pushes the end text and its picture to the far edge.
 */
const getStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    container: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1] },
    start: { flex: 1 },
    end: { flexDirection: 'row', alignItems: 'center', gap: SIZE[0.5] },
    endText: { color: COLOR.TEXT.BRAND_TEXT },
  });
