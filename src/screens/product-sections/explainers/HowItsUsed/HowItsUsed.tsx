import { View } from 'react-native';

import type { Shaped } from '@/core/shape';
import Typography from '@/lumo/src/components/common/Typography';
import { useTheme } from '@/lumo/src/theme';

import { HowItsUsedItem } from './HowItsUsedItem';
import type { usageStep } from './shape';

export interface IHowItsUsedProps {
  data?: readonly Shaped<typeof usageStep>[];
  note?: string;
  dynamicState?: { category?: string };
}

/** How a product is used, step by step. */
export function HowItsUsed({ data = [], note, dynamicState }: IHowItsUsedProps) {
  const { COLOR, SIZE } = useTheme().DLS;
  return (
    <View>
      {data.map((step, index) => (
        <HowItsUsedItem key={step.id ?? `${index}-HowItsUsedItem`} {...step} category={dynamicState?.category} />
      ))}
      <Typography
        variant="tag-regular"
        color={COLOR.TEXT.SECONDARY_TEXT}
        style={{ marginTop: SIZE[2], marginHorizontal: SIZE[2] }}
      >
        {note}
      </Typography>
    </View>
  );
}

HowItsUsed.context = ['category', 'index', 'sectionName'];
HowItsUsed.actions = ['onComponentInView'];
