import { isValidElement, type ReactNode } from 'react';
import { View } from 'react-native';

import { color, count, list, record, type Shape, type Shaped } from '@/core/shape';

import { useThemedStyleSheet } from '../../../hooks';
import { useTheme } from '../../../theme';
import Chevron from '../Chevron';
import CustomPressable from '../CustomPressable';
import RenderHtml from '../RenderHtml';
import Typography from '../Typography';
import { generateStyles } from './AccordionItem.styles';

/** May hold simple markup. A number is none. */
const markup: Shape<string> = (input) => (typeof input === 'string' ? input : undefined);

const accordionItem = record({
  title: markup,
  text: markup,
  /** The body on report pages, a paragraph each. */
  contents: list(markup),
  titleColor: color,
  textColor: color,
  iconColor: color,
  iconBackground: color,
  maxLinesOfTitle: count,
});

export interface IAccordionItem extends Shaped<typeof accordionItem> {
  leadingIcon?: ReactNode;
}

interface IAccordionItemProps extends IAccordionItem {
  index: number;
  isOpen: boolean;
  toggleAccordion: (index: number) => void;
  backgroundColor?: string;
  /** A line below, but for the last item. */
  borderBottom: boolean;
  /** Index of the last item. */
  lastItem: number;
  hasReportPageProp: boolean;
}

/** The space around a title is the next item's as much as its own. */
const TITLE_HIT_SLOP = { top: 10, bottom: 10 };

export function AccordionItem({
  leadingIcon,
  index,
  isOpen,
  toggleAccordion,
  backgroundColor,
  borderBottom,
  lastItem,
  hasReportPageProp,
  ...item
}: IAccordionItemProps) {
  const { title, text, contents = [], iconColor, maxLinesOfTitle, ...colors } = accordionItem(item) ?? {};
  const look = { ...colors, backgroundColor: color(backgroundColor), isActive: isOpen, hasReportPageProp };
  const styles = useThemedStyleSheet(generateStyles, look);
  const { PRIMARY_TEXT } = useTheme().DLS.COLOR.TEXT;
  const paragraphs = hasReportPageProp ? contents : [text];
  return (
    <View style={styles.container}>
      <CustomPressable
        aria-expanded={isOpen}
        hitSlop={TITLE_HIT_SLOP}
        style={styles.titleRow}
        onPress={() => toggleAccordion(index)}
      >
        {isValidElement(leadingIcon) && <View style={styles.leadingIcon}>{leadingIcon}</View>}
        <Typography variant="body-base-bold" numberOfLines={maxLinesOfTitle ?? 2} style={styles.title}>
          <RenderHtml>{title}</RenderHtml>
        </Typography>
        <View style={styles.chevron}>
          <Chevron color={iconColor || PRIMARY_TEXT} />
        </View>
      </CustomPressable>
      {isOpen &&
        paragraphs.map((paragraph, position) => (
          <Typography key={position} variant="body-base-regular" style={styles.text}>
            <RenderHtml>{paragraph}</RenderHtml>
          </Typography>
        ))}
      {borderBottom && index < lastItem && <View style={styles.divider} />}
    </View>
  );
}
