import { ScrollView } from 'react-native';

import Accordion from '@/lumo/src/components/common/Accordion';
import { useTheme } from '@/lumo/src/theme';
import type { IFaq } from '@/shared/account/FAQAccordioun';

export interface IFAQListingProps {
  activeQuestions: readonly IFaq[];
}

/** A longer list gets room at its end, so that the last answers open in sight. */
const FITS_THE_SCREEN = 7;

export function FAQListing({ activeQuestions }: IFAQListingProps) {
  const { COLOR, SIZE } = useTheme().DLS;
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      contentContainerStyle={{ paddingBottom: activeQuestions.length > FITS_THE_SCREEN ? SIZE[31] : 0 }}
    >
      <Accordion items={activeQuestions} activeBackgroundColor={COLOR.PRIMARY[100]} />
    </ScrollView>
  );
}
