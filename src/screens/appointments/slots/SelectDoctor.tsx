import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import PlainRadioButton from '@/lumo/src/components/common/PlainRadioButton';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import type { DoctorSlotEntry } from '@/stores/appointments';

import { isDefined } from './slotChoice';

interface ISelectDoctorProps {
  data?: readonly DoctorSlotEntry[];
  title?: string;
  selectedDoctorId?: string;
  onChangeValue?: (id?: string) => void;
}

function SelectDoctorItem({ title, subtitle }: DoctorSlotEntry) {
  const { TEXT } = useTheme().DLS.COLOR;
  return (
    <View style={{ flex: 1 }}>
      <Typography variant="heading-sm-bold" testID="selectDoctor">
        {title}
      </Typography>
      <Typography variant="tag-regular" color={TEXT.SECONDARY_TEXT}>
        {subtitle}
      </Typography>
    </View>
  );
}

/** The earlier doctor or any expert. With one of them alone there is nothing to choose. */
export function SelectDoctor({ data = [], title, selectedDoctorId, onChangeValue }: ISelectDoctorProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const doctors = data.filter(isDefined);
  if (doctors.length < 2) return null;
  return (
    <View accessibilityRole="radiogroup" style={styles.group}>
      <Typography variant="heading-sm-bold">{title}</Typography>
      {doctors.map((doctor, place) => (
        <CustomPressable
          key={place}
          accessibilityRole="radio"
          aria-checked={doctor.id === selectedDoctorId}
          style={[styles.item, doctor !== data.at(-1) && styles.aboveAnother]}
          onPress={() => onChangeValue?.(doctor.id)}
        >
          <PlainRadioButton
            isChecked={doctor.id === selectedDoctorId}
            checkedColor="#4A90DA"
            unCheckedColor="rgba(37, 64, 120, 0.3)"
          />
          <SelectDoctorItem title={doctor.title} subtitle={doctor.subtitle} />
        </CustomPressable>
      ))}
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    group: { paddingHorizontal: SIZE[2] },
    item: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1.5], paddingVertical: SIZE[1] },
    aboveAnother: { borderBottomWidth: SIZE[0.12], borderBottomColor: COLOR.DIVIDERS.LIGHT },
  });
