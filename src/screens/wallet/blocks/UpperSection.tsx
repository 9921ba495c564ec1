/*
 * Stacks the balance, a divider and a show-more row in one full-width themed panel with rounded
 * lower corners. The balance and show-more props are spread into wrappers from sections, which
 * render nothing when they receive no props. The divider instead gets its own flag and the whole
 * config.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import DividerSection from '@/lumo/src/components/common/DividerSection';
import type { IShowMoreProps } from '@/lumo/src/components/common/ShowMore';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';

import type { IAvailableBalanceProps } from './AvailableBalance';
import { AvailableBalanceSection, ShowMoreSection } from './sections';

export interface IUpperSectionProps {
  /**
   * Left out, it spreads to no props at all, so the balance is not drawn.
   */
  availableBalance?: IAvailableBalanceProps;
  showDivider?: boolean;
  showMore?: IShowMoreProps;
  /**
   * The container style follows the panel's own in the style array, so its values win on a clash.
   */
  config?: { container?: StyleProp<ViewStyle>; divider?: StyleProp<ViewStyle> };
}

/** The panel that heads the top-up page. */
export function UpperSection({ availableBalance, showDivider, showMore, config }: IUpperSectionProps) {
  const styles = useThemedStyleSheet(getStyles);
  return (
    <View style={[styles.container, config?.container]}>
      <AvailableBalanceSection {...availableBalance} />
      <DividerSection showDivider={showDivider} config={config} />
      <ShowMoreSection {...showMore} />
    </View>
  );
}

const getStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    container: {
      width: '100%',
      padding: SIZE[2],
      borderBottomLeftRadius: BORDER_RADIUS[3],
      borderBottomRightRadius: BORDER_RADIUS[3],
      backgroundColor: COLOR.BACKGROUND[200],
      boxShadow: `0 2px 6px ${convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.1)}`,
    },
  });
