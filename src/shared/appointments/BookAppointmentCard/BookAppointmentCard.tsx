import { useState } from 'react';
import { View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useTheme } from '@/lumo/src/theme';
import { type AppointmentDetailsType, CallChoiceBox } from '@/shared/appointments/CallChoiceBox';
import type { SliderItem } from '@/shared/appointments/SelectAvailableSlider';

export interface BookAppointmentCardProps {
  data?: {
    /** Two lines above the box. */
    consultation_title?: string;
    availability?: string;
    title?: string;
    /** The kinds of call, then the languages. */
    sections?: readonly { title?: string; items?: readonly SliderItem[] }[];
    /** Two lines below the box. */
    subtitle?: string;
    subtext?: string;
    onCallClick?: (typeOfCall: string) => void;
    onLanguageClick?: (language: string) => void;
  };
}

/** Asks for the kind of call and the language, and keeps the choice itself. */
export function BookAppointmentCard({ data = {} }: BookAppointmentCardProps) {
  const [chosen, setChosen] = useState<AppointmentDetailsType>({ typeOfCall: 'audio', language: '' });
  const { SIZE } = useTheme().DLS;
  const [calls, languages] = data.sections ?? [];

  function chooseCall(typeOfCall: string): void {
    data.onCallClick?.(typeOfCall);
    setChosen({ ...chosen, typeOfCall });
  }
  function chooseLanguage(language: string): void {
    data.onLanguageClick?.(language);
    setChosen({ ...chosen, language });
  }

  return (
    <View style={{ gap: SIZE[1] }}>
      <Typography variant="body-base-light">{data.consultation_title}</Typography>
      <Typography variant="body-base-regular">{data.availability}</Typography>
      <CallChoiceBox
        title={data.title}
        chosen={chosen}
        call={{ title: calls?.title, data: calls?.items, onChange: chooseCall }}
        language={{ title: languages?.title, data: languages?.items, onChange: chooseLanguage }}
      />
      {!!data.subtitle && <Typography variant="subheading-bold">{data.subtitle}</Typography>}
      {!!data.subtext && <Typography variant="x-small">{data.subtext}</Typography>}
    </View>
  );
}
