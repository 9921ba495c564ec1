import { useTheme } from '@/lumo/src/theme';
import { type ISelectAvailableSliderProps, SelectAvailableSlider } from '@/shared/appointments/SelectAvailableSlider';

/** A row of choices on the light ground of the slots. */
export function SlotRow({ itemWidth, ...row }: ISelectAvailableSliderProps & { itemWidth?: number }) {
  const { COLOR, SIZE } = useTheme().DLS;
  return (
    <SelectAvailableSlider
      titleStyles={{ color: COLOR.TEXT.PRIMARY_TEXT }}
      itemStyle={[
        { borderColor: COLOR.DIVIDERS.LIGHT },
        !!itemWidth && { width: itemWidth, paddingHorizontal: SIZE[0.25] },
      ]}
      activeColor={COLOR.TEXT.SECONDARY_TEXT}
      {...row}
    />
  );
}
