import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import type { SlotItem } from '@/stores/appointments';

import { chipStyles } from './styles';

interface ISlotChipProps {
  state?: { slot?: Partial<SlotItem>; category?: string; selectedSlot?: string };
  actions?: { onSlotClicked?: (label: string) => void };
}

export function SlotChip({ state: { slot, category, selectedSlot } = {}, actions }: ISlotChipProps) {
  const styles = useThemedStyleSheet(chipStyles, { category });
  const { COLOR } = useTheme().DLS;
  const label = slot?.data;
  if (!label) return null;

  const isSelected = label === selectedSlot;
  return (
    <CustomPressable
      testID="slotChip"
      accessibilityRole="radio"
      aria-checked={isSelected}
      style={[styles.chip, isSelected && styles.selected]}
      onPress={() => actions?.onSlotClicked?.(label)}
    >
      <Typography variant="tag-bold" color={isSelected ? COLOR.NEUTRALS.WHITE : COLOR.CATEGORY(category)[400]}>
        {label}
      </Typography>
    </CustomPressable>
  );
}
