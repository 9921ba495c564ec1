import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import { useTheme } from '../../../theme';
import { replaceBr } from '../../../utils';
import { textOf } from '../../../utils/serverData';
import Arrow from '../Arrow';
import CustomPressable from '../CustomPressable';
import OptimizedImage from '../OptimizedImage';
import Typography from '../Typography';
import { generateStyles, type ISectionConfig } from './Section.styles';

export interface ISectionProps {
  title?: string;
  /** The lines under the title. */
  subtext?: string;
  /** A short text after the title, such as a count. */
  trailingLabel?: string;
  /** Address of a small picture before the title. */
  leadingImage?: string;
  /** Label of the button that shows all. Without one there is no button. */
  ctaButtonText?: string;
  /** The section's name, which the page hears when the button is pressed. */
  from?: string;
  /** The page's greeting, if it has one, takes the place of the title. */
  willGreetingApply?: boolean;
  config?: ISectionConfig;
  actions?: { onViewAll?: (from: string) => void };
  dynamicState?: { category?: string | null; greetingMessage?: string | null };
  children?: ReactNode;
}

const BUTTON_HIT_SLOP = { top: 10, bottom: 10 };

/** A block of a page under its title. Without a title and a text under it, the block stands alone. */
export function Section({
  from = 'RECOMMENDED_FOR_YOU',
  willGreetingApply = false,
  leadingImage,
  config,
  actions,
  dynamicState,
  children,
  ...texts
}: ISectionProps) {
  const styles = useThemedStyleSheet(generateStyles, { config, category: dynamicState?.category });
  const { COLOR } = useTheme().DLS;
  const title = textOf(texts.title);
  const subtext = textOf(texts.subtext);
  if (!title && !subtext) return children;

  const trailingLabel = textOf(texts.trailingLabel);
  const ctaButtonText = textOf(texts.ctaButtonText);
  const heading = replaceBr((willGreetingApply && textOf(dynamicState?.greetingMessage)) || title);
  return (
    <View style={styles.container}>
      <View style={styles.header}>
        {!!title && (
          <View style={styles.titleRow}>
            <OptimizedImage source={{ uri: leadingImage }} viewWidth="SMALL" style={styles.leadingImage} />
            <Typography
              variant={config?.title === 'SMALL' ? 'subheading-bold' : 'heading-sm-bold'}
              numberOfLines={config?.maxLinesOfTitle ?? heading.split('\n').length}
              style={styles.title}
            >
              {heading}
            </Typography>
            {!!trailingLabel && (
              <Typography variant="body-base-regular" color={COLOR.NEUTRALS.BLACK} style={styles.trailingLabel}>
                {trailingLabel}
              </Typography>
            )}
            {!!ctaButtonText && (
              <CustomPressable
                hitSlop={BUTTON_HIT_SLOP}
                style={styles.button}
                onPress={() => actions?.onViewAll?.(from)}
              >
                <Typography variant="cta-label-sm" color={COLOR.NEUTRALS.WHITE} numberOfLines={1}>
                  {ctaButtonText}
                </Typography>
                <Arrow />
              </CustomPressable>
            )}
          </View>
        )}
        {!!subtext && (
          <Typography
            variant="body-base-regular"
            color={COLOR.TEXT.SECONDARY_TEXT}
            numberOfLines={config?.maxLinesOfSubtext ?? 2}
          >
            {subtext}
          </Typography>
        )}
      </View>
      {children}
    </View>
  );
}

Section.actions = ['onViewAll'];
Section.context = ['category', 'greetingMessage'];
