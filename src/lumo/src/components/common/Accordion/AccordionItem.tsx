import { isValidElement, type ReactNode } from 'react';
import { View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import { useTheme } from '../../../theme';
import Chevron from '../Chevron';
import CustomPressable from '../CustomPressable';
import RenderHtml from '../RenderHtml';
import Typography from '../Typography';
import { generateStyles } from './AccordionItem.styles';

export interface IAccordionItem {
  /** The texts may hold simple markup. */
  title?: string;
  text?: string;
  /** The body on report pages, a paragraph each. */
  contents?: readonly string[];
  leadingIcon?: ReactNode;
  titleColor?: string;
  textColor?: string;
  iconColor?: string;
  iconBackground?: string;
  maxLinesOfTitle?: number;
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
  title,
  text,
  contents,
  leadingIcon,
  titleColor,
  textColor,
  iconColor,
  iconBackground,
  maxLinesOfTitle,
  index,
  isOpen,
  toggleAccordion,
  backgroundColor,
  borderBottom,
  lastItem,
  hasReportPageProp,
}: IAccordionItemProps) {
  const look = { backgroundColor, titleColor, iconBackground, textColor, isActive: isOpen, hasReportPageProp };
  const styles = useThemedStyleSheet(generateStyles, look);
  const { PRIMARY_TEXT } = useTheme().DLS.COLOR.TEXT;
  const paragraphs = hasReportPageProp ? (Array.isArray(contents) ? contents : []) : [text];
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
