import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import { DisclosureChevron } from '@/lumo/src/components/common/DisclosureChevron';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

export interface ICashbackStepsProps {
  steps?: readonly string[];
  bottomNote?: string;
}

export function CashbackSteps({ steps = [], bottomNote = '' }: ICashbackStepsProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { PRIMARY, TEXT } = useTheme().DLS.COLOR;
  const [isOpen, setIsOpen] = useState(true);
  return (
    <View style={styles.block}>
      <CustomPressable aria-expanded={isOpen} style={styles.heading} onPress={() => setIsOpen(!isOpen)}>
        <Typography variant="body-base-bold" style={styles.words}>
          {' Steps to redeem your cashback'}
        </Typography>
        <DisclosureChevron isOpen={isOpen} color={PRIMARY[500]} />
      </CustomPressable>
      {isOpen &&
        steps.map((step, place) => (
          <View key={step} style={styles.step}>
            <View style={styles.rail}>
              <View style={styles.number}>
                <Typography variant="tag-bold">{place + 1}</Typography>
              </View>
              {place < steps.length - 1 && <View style={styles.connector} />}
            </View>
            <Typography variant="body-base-regular" style={[styles.words, styles.stepText]}>
              {step}
            </Typography>
          </View>
        ))}
      {isOpen && !!bottomNote && (
        <Typography variant="tag-regular" color={TEXT.SECONDARY_TEXT}>
          {bottomNote}
        </Typography>
      )}
    </View>
  );
}

function generateStyles({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) {
  const tint = COLOR.CATEGORY('hair')[200];
  return StyleSheet.create({
    block: { paddingHorizontal: SIZE[2], paddingBottom: SIZE[1] },
    heading: { flexDirection: 'row', alignItems: 'center', gap: SIZE[2], paddingVertical: SIZE[1.5] },
    words: { flex: 1 },
    step: { flexDirection: 'row', gap: SIZE[1.5] },
    stepText: { paddingTop: SIZE[0.25], paddingBottom: SIZE[2] },
    rail: { alignItems: 'center' },
    number: {
      alignItems: 'center',
      justifyContent: 'center',
      width: SIZE[2.75],
      height: SIZE[2.75],
      borderRadius: BORDER_RADIUS[0.5],
      backgroundColor: tint,
    },
    // iOS dashes no single border.
    connector: {
      flex: 1,
      borderLeftWidth: STROKE[2],
      borderColor: tint,
      borderStyle: Platform.OS === 'android' ? 'dashed' : 'solid',
    },
  });
}
