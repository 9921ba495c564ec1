import type { Sent } from '@/core/shape';
import type { docConsultCard as shape } from '@/screens/appointments/cards/DocConsultCard/shape';

export const docConsultCard = (origin: string) => ({
  type: 'DOC_CONSULT_CARD',
  identifier: 'talk-to-doctor',
  data: {
    props: {
      image: `${origin}/images/doctor-cut-out.svg`,
      title: 'Not sure yet?',
      highlightedTitle: 'Ask a doctor',
      highLightedText: 'Private, ',
      text: 'and in your language',
      config: { newUser: { isVisible: true }, repeatUser: { isVisible: true }, marginTop: 3 },
    } satisfies Sent<typeof shape>,
  },
});
