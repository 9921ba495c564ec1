import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import { DisclosureChevron } from '@/lumo/src/components/common/DisclosureChevron';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import { ApplyDiscountList, type IApplyDiscountListProps } from './ApplyDiscountList';

export interface IApplyDiscountAccordionProps {
  title?: string;
  subtitle?: string;
  discounts?: readonly IApplyDiscountListProps[];
}

/** The kinds of discount, folded under one heading. */
export function ApplyDiscountAccordion({
  title = 'Apply Discount',
  subtitle = '₹100 off Applied',
  discounts = [],
}: IApplyDiscountAccordionProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.block}>
      <CustomPressable aria-expanded={isOpen} style={styles.header} onPress={() => setIsOpen(!isOpen)}>
        <View style={styles.words}>
          <Typography variant="subheading-bold">{title}</Typography>
          <Typography variant="tag-regular" style={styles.subtitle}>
            {subtitle}
          </Typography>
        </View>
        <View style={styles.badge}>
          <DisclosureChevron isOpen={isOpen} />
        </View>
      </CustomPressable>
      {isOpen && discounts.map((discount, place) => <ApplyDiscountList key={discount.title ?? place} {...discount} />)}
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    block: { paddingHorizontal: SIZE[2], paddingVertical: SIZE[1], backgroundColor: COLOR.BACKGROUND[200] },
    header: { flexDirection: 'row', alignItems: 'center', gap: SIZE[2], paddingVertical: SIZE[1] },
    words: { flex: 1 },
    subtitle: { color: COLOR.SUCCESS[500] },
    badge: {
      alignItems: 'center',
      justifyContent: 'center',
      width: SIZE[3],
      height: SIZE[3],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.PRIMARY[500],
    },
  });
