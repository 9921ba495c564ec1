/*
 * Draws filter options as a scrolling row or column of pills. The outer component skips options
 * without a label and binds the handlers of the rest to the option and its index in the full
 * array. The inner one shows the body and, beside it, a chevron, a cross or neither. Those
 * controls are siblings of the pressable body, not children of it, so using one doesn't also press
 * the pill. No selection is stored here: the caller passes new options to show a change.
 */
import { ScrollView, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import type { Shaped } from '@/core/shape';
import CloseIcon from '@/lumo/src/components/common/CloseIcon';
import CustomPressable, { CustomPressableWithDelay } from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import { FEEDBACK_STYLES, handleFeedback } from '@/platform/haptics';

import { generateStyles, type pillsStyles } from './Pills.styles';

/**
 * The label doubles as the React key, so labels must differ within one list of pills.
 */
export interface IPillOption {
  /** An option without one isn't shown. */
  label?: string;
  isSelected?: boolean;
  icon?: string;
  /**
   * Zero or nothing draws no badge and leaves the number out of the spoken label; 3 on "Price" is
   * read as "Price, 3 chosen".
   */
  count?: number;
  /**
   * Wins over the cross, even on a selected pill.
   */
  showChevron?: boolean;
  /**
   * Matters only while the pill is selected, as an unselected one has no cross anyway.
   */
  hideCrossIcon?: boolean;
}

/**
 * Overrides from the caller. The selected ones apply only to a selected pill, while textStyles
 * come last in the label's list and so win over the selected text too.
 */
type IPillsStyles = Shaped<typeof pillsStyles>;

export interface IPillsProps<Option extends IPillOption> {
  state?: { options?: readonly Option[]; isHorizontal?: boolean; styles?: IPillsStyles };
  actions?: {
    /**
     * The index counts skipped options as well, so it fits the array that was passed in.
     */
    onClick?: (option: Option, index: number) => void;
    /** The cross of a selected pill. */
    onCancel?: (option: Option, index: number) => void;
    onClickChevron?: (option: Option, index: number) => void;
    /** Without an argument when a drag begins, with false when it ends. */
    onScroll?: (isDragging?: false) => void;
  };
}

/** A row of filters. */
export function Pills<Option extends IPillOption>({ state = {}, actions }: IPillsProps<Option>) {
  const { options = [], isHorizontal = true } = state;
  const styles = useThemedStyleSheet(generateStyles);
  // Stays below the hook, because React needs the same hooks to run on each draw.
  if (options.length === 0) return null;
  return (
    <ScrollView
      horizontal={isHorizontal}
      showsHorizontalScrollIndicator={false}
      style={[styles.row, isHorizontal ? styles.horizontal : styles.vertical]}
      contentContainerStyle={styles.pills}
      onScrollBeginDrag={() => actions?.onScroll?.()}
      onScrollEndDrag={() => actions?.onScroll?.(false)}
    >
      {options.map((option, index) =>
        option.label ? (
          <Pill
            key={option.label}
            option={option}
            callers={state.styles}
            onClick={() => actions?.onClick?.(option, index)}
            onCancel={() => actions?.onCancel?.(option, index)}
            onClickChevron={() => actions?.onClickChevron?.(option, index)}
          />
        ) : null,
      )}
    </ScrollView>
  );
}

interface IPillProps {
  option: IPillOption;
  callers?: IPillsStyles;
  /**
   * The parent has already bound the option and its index, so a pill knows neither its place nor
   * the caller's option type.
   */
  onClick: () => void;
  /**
   * Runs on touch-down instead of release, and also on a screen reader's action.
   */
  onCancel: () => void;
  onClickChevron: () => void;
}

/** Brings a pill up to the height that a finger needs. */
const HIT_SLOP = { top: 5, bottom: 5 };
/** A screen reader's double tap has no touch-down. */
const ACTIVATE = [{ name: 'activate' }];

function Pill({ option, callers, onClick, onCancel, onClickChevron }: IPillProps) {
  const { label, icon, count = 0, isSelected = false, showChevron = false, hideCrossIcon = false } = option;
  const styles = useThemedStyleSheet(generateStyles);
  const { COLOR, SIZE } = useTheme().DLS;
  // A selected pill with a chevron gets no cross; one with neither showChevron nor hideCrossIcon
  // does.
  const showCross = isSelected && !hideCrossIcon && !showChevron;
  // With || an empty colour from the caller also falls back to the theme's.
  const chevronColor = callers?.chevronStyles?.color || (isSelected ? COLOR.PRIMARY[500] : COLOR.TEXT.PRIMARY_TEXT);
  return (
    <View style={[styles.pill, isSelected && [styles.selectedPill, callers?.selectedPillStyles]]}>
      <CustomPressable
        activeOpacity={0.9}
        hitSlop={HIT_SLOP}
        accessibilityLabel={count ? `${label}, ${count} chosen` : label}
        aria-selected={isSelected}
        style={[styles.body, (showChevron || showCross) && styles.bodyBeforeControl]}
        onPress={() => {
          handleFeedback({ type: FEEDBACK_STYLES.RIGID });
          onClick();
        }}
      >
        <OptimizedImage source={{ uri: icon }} viewWidth="SMALL" style={styles.icon} />
        <Typography
          variant="tag-regular"
          numberOfLines={2}
          style={[styles.label, isSelected && [styles.selectedLabel, callers?.selectedTextStyles], callers?.textStyles]}
        >
          {label}
        </Typography>
        {count !== 0 && (
          <View style={styles.badge}>
            <Typography variant="tag-bold" style={styles.count}>
              {count}
            </Typography>
          </View>
        )}
      </CustomPressable>
      {showChevron && (
        <CustomPressable
          hitSlop={HIT_SLOP}
          accessibilityLabel={`Options of ${label}`}
          style={styles.control}
          onPress={onClickChevron}
        >
          <Svg width={18} height={18} viewBox="0 0 18 18" fill="none">
            <Path
              d="M5 7L9 11L13 7"
              stroke={chevronColor}
              strokeWidth={1.5}
              strokeLinecap="round"
              strokeLinejoin="round"
            />
          </Svg>
        </CustomPressable>
      )}
      {showCross && (
        <CustomPressableWithDelay
          // A browser would wait a moment, and miss a short click.
          delayPressIn={0}
          hitSlop={HIT_SLOP}
          accessibilityRole="button"
          accessibilityLabel={`Remove ${label}`}
          accessibilityActions={ACTIVATE}
          onAccessibilityAction={onCancel}
          style={styles.control}
          onPressIn={onCancel}
        >
          <CloseIcon size={SIZE[4]} strokeColor={COLOR.PRIMARY[500]} fill="none" />
        </CustomPressableWithDelay>
      )}
    </View>
  );
}
