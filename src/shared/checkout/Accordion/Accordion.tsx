import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import { DisclosureChevron } from '@/lumo/src/components/common/DisclosureChevron';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

interface IAccordionProps {
  title?: string;
  titleColor?: string;
  chevronColor?: string;
  accordionDataColor?: string;
  accordionData?: readonly string[];
}

/** The terms of an offer, folded away. */
export function Accordion({
  title = 'T&C',
  titleColor,
  chevronColor,
  accordionDataColor,
  accordionData = [],
}: IAccordionProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { TEXT } = useTheme().DLS.COLOR;
  const [isOpen, setIsOpen] = useState(false);
  if (accordionData.length === 0) return null;
  return (
    <View>
      <CustomPressable aria-expanded={isOpen} style={styles.title} onPress={() => setIsOpen(!isOpen)}>
        <Typography testID={title} variant="tag-bold" color={titleColor}>
          {title}
        </Typography>
        <DisclosureChevron isOpen={isOpen} width={10} height={6} color={chevronColor ?? TEXT.PRIMARY_TEXT} />
      </CustomPressable>
      {isOpen &&
        accordionData.filter(Boolean).map((line, place) => (
          <Typography key={place} testID="subtitle" variant="tag-regular" color={accordionDataColor}>
            {`• ${line}`}
          </Typography>
        ))}
    </View>
  );
}

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({ title: { flexDirection: 'row', alignItems: 'center', gap: SIZE[0.75], minHeight: SIZE[4] } });
