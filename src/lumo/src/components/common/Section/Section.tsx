/*
 * Draws a titled block around its children, or hands the children back bare when there is neither
 * a title nor a subtext. The sent fields first pass through the `section` shape, and the styles
 * are then made from the resulting config and the category. The title's row holds the picture, the
 * heading, the trailing label and the button, so these depend on a title, while the subtext can
 * stand without one.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { type Sent, text } from '@/core/shape';

import { useThemedStyleSheet } from '../../../hooks';
import { useTheme } from '../../../theme';
import { replaceBr } from '../../../utils';
import Arrow from '../Arrow';
import CustomPressable from '../CustomPressable';
import OptimizedImage from '../OptimizedImage';
import Typography from '../Typography';
import { generateStyles, getSectionTitleSize } from './Section.styles';
import { section } from './shape';

/**
 * The fields of the shape arrive as sent. The three added here are split off first, so that just
 * the rest is handed to `section`.
 */
export interface ISectionProps extends Sent<typeof section> {
  actions?: { onViewAll?: (from: string) => void };
  dynamicState?: { category?: string | null; greetingMessage?: string | null };
  children?: ReactNode;
}

/**
 * Widens the area that takes a press by 10 above and below, not to the sides, where the title
 * stands.
 */
const BUTTON_HIT_SLOP = { top: 10, bottom: 10 };

/** A block of a page under its title. Without a title and a text under it, the block stands alone. */
export function Section({ actions, dynamicState, children, ...sent }: ISectionProps) {
  // If the shape yields nothing, the empty object lets the defaults apply, and the block falls
  // back to its bare children.
  const {
    title = '',
    subtext,
    trailingLabel,
    leadingImage,
    ctaButtonText,
    from = 'RECOMMENDED_FOR_YOU',
    willGreetingApply,
    config,
  } = section(sent) ?? {};
  // Both hooks have to run before the early return below, or their number would change between
  // draws when a title comes or goes.
  const styles = useThemedStyleSheet(generateStyles, { config, category: dynamicState?.category });
  const { COLOR } = useTheme().DLS;
  if (!title && !subtext) return children;

  // An empty or missing greeting leaves the title in place. Line breaks become "\n" here, and
  // their count sets the default line limit: "Good<br/>morning" gets two lines.
  const heading = replaceBr((willGreetingApply && text(dynamicState?.greetingMessage)) || title);
  return (
    <View style={styles.container}>
      <View style={styles.header}>
        {!!title && (
          <View style={styles.titleRow}>
            <OptimizedImage source={{ uri: leadingImage }} viewWidth="SMALL" style={styles.leadingImage} />
            <Typography
              variant={getSectionTitleSize(config?.title) === 9 ? 'subheading-bold' : 'heading-sm-bold'}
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

// These names, and those of the context below, have to match the keys that the component reads
// from `actions` and `dynamicState`.
Section.actions = ['onViewAll'];
Section.context = ['category', 'greetingMessage'];
