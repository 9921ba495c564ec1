import { StyleSheet, View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { type ISelectAvailableSliderProps, SelectAvailableSlider } from '@/shared/appointments/SelectAvailableSlider';

/** The ids of the chosen kind of call and language. */
export interface AppointmentDetailsType {
  typeOfCall: string;
  language: string;
}

interface ICallChoiceBoxProps {
  title?: string;
  chosen?: Partial<AppointmentDetailsType>;
  call: ISelectAvailableSliderProps;
  language: ISelectAvailableSliderProps;
}

export const DARK_BLUE = 'rgba(37, 64, 120, 1)';

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    box: { gap: SIZE[2], paddingVertical: SIZE[2], borderRadius: BORDER_RADIUS[1], backgroundColor: DARK_BLUE },
    title: { marginHorizontal: SIZE[2], color: COLOR.NEUTRALS.WHITE },
    item: { borderColor: COLOR.NEUTRALS.WHITE },
  });

/** Where the booking cards ask for the kind of call and the language. */
export function CallChoiceBox({ title, chosen, call, language }: ICallChoiceBoxProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const onDark = { inActiveColor: 'white', itemStyle: styles.item };
  return (
    <View style={styles.box}>
      <Typography variant="body-base-bold" style={styles.title}>
        {title}
      </Typography>
      <SelectAvailableSlider {...onDark} activeKey={chosen?.typeOfCall || 'audio'} {...call} />
      <SelectAvailableSlider {...onDark} activeKey={chosen?.language || 'english'} {...language} />
    </View>
  );
}
