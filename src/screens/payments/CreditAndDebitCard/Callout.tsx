import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import { TickIcon } from '@/lumo/src/components/common/TickIcon';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import type { ICardSettings } from '@/shared/payments/cards';

interface ICalloutProps {
  state?: ICardSettings['callout'];
  action: { setUnsetShouldTokenize: (shouldTokenize: boolean) => void };
}

/** The box under the card's fields: the choice to save it, and what comes with this way of paying. */
export function Callout({ state, action }: ICalloutProps) {
  const { calloutData = [], backgroundColor, saveCardText, showCheckbox, noCostEmi } = state ?? {};
  const styles = useThemedStyleSheet(generateStyles);
  const { NEUTRALS, TEXT } = useTheme().DLS.COLOR;
  const [shouldTokenize, setShouldTokenize] = useState(false);
  if (!saveCardText && calloutData.length === 0) return null;

  function toggle(): void {
    setShouldTokenize(!shouldTokenize);
    action.setUnsetShouldTokenize(!shouldTokenize);
  }

  const saveCardLine = !!saveCardText && (
    <Typography
      variant={noCostEmi ? 'body-base-bold' : 'tag-regular'}
      color={noCostEmi ? NEUTRALS.BLACK : TEXT.SECONDARY_TEXT}
      style={styles.texts}
    >
      <RenderHtml>{saveCardText}</RenderHtml>
    </Typography>
  );
  return (
    <View style={[styles.box, !!backgroundColor && { backgroundColor }]}>
      {saveCardLine && showCheckbox ? (
        <CustomPressable
          accessibilityRole="checkbox"
          aria-checked={shouldTokenize}
          hitSlop={10}
          style={styles.row}
          onPress={toggle}
        >
          <View style={[styles.square, shouldTokenize && styles.ticked]}>
            {shouldTokenize && <TickIcon width={12} height={12} strokeWidth={1.5} />}
          </View>
          {saveCardLine}
        </CustomPressable>
      ) : (
        saveCardLine
      )}
      {calloutData.map(({ image, title, text, textColor }, index) => (
        <View key={index} style={[styles.row, !!title && styles.fromTop]}>
          <OptimizedImage source={{ uri: image }} viewWidth="THIRD" resizeMode="contain" style={styles.icon} />
          <View style={styles.texts}>
            {!!title && <Typography variant="x-small">{title}</Typography>}
            <Typography variant="tag-regular" color={textColor}>
              <RenderHtml>{text}</RenderHtml>
            </Typography>
          </View>
        </View>
      ))}
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    box: {
      gap: SIZE[1.5],
      padding: SIZE[1.5],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.BACKGROUND[100],
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1] },
    fromTop: { alignItems: 'flex-start' },
    texts: { flexShrink: 1 },
    icon: { width: SIZE[2.5], height: SIZE[2.5] },
    square: {
      width: SIZE[2.5],
      height: SIZE[2.5],
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: STROKE[2],
      borderRadius: BORDER_RADIUS[0.5],
      borderColor: COLOR.PRIMARY[500],
    },
    ticked: { backgroundColor: COLOR.PRIMARY[500] },
  });
