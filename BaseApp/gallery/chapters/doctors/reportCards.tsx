/*
 * Shows the cards of the health report, fed from constants at the top of the module. Cards take
 * their content through a state prop and their callbacks through actions, apart from the three
 * health score components, which use props of their own. The appointment details are worked out
 * once by the report's own helper and then shared by the appointment cards and the modal. Presses
 * end in a toast.
 */
import { View } from 'react-native';

import { iconUrl, imageUrl } from '@/config/origins';
import { toast } from '@/core/toast';
import HealthCategoryScoreCardsGrid from '@/lumo/src/components/common/HealthCategoryScoreCardsGrid';
import HealthScoreBottomCard from '@/lumo/src/components/common/HealthScoreBottomCard';
import HealthScoreCard from '@/lumo/src/components/common/HealthScoreCard';
import { AppointmentCard } from '@/screens/report/cards/AppointmentCard';
import { AppointmentCardModal } from '@/screens/report/cards/AppointmentCardModal';
import { DiagnosisCard } from '@/screens/report/cards/DiagnosisCard';
import { ReportPageButton } from '@/screens/report/cards/ReportPageButton';
import { ReviewCardV2 } from '@/screens/report/cards/ReviewCardV2';
import { RootCauseCardList } from '@/screens/report/cards/RootCauseCard';
import { ScoreCard } from '@/screens/report/cards/ScoreCard';
import { appointmentDetailsOf, getColorBasedOnScore } from '@/screens/report/cards/scoreCardState';

import type { IChapter } from '../../types';

/**
 * Gives back a handler, so tell(variant) can be called while rendering without showing a toast at
 * that moment.
 */
const tell = (message: string) => () => toast('success', message);

/**
 * The progress values 18, 55 and 86 are spread over the scale, so the grid can be seen with a low,
 * a middle and a high score.
 */
const CATEGORIES = [
  { id: 1, icon: iconUrl('gift'), category: 'Hair', progressValue: 18 },
  { id: 2, icon: iconUrl('tag'), category: 'Sleep', progressValue: 55 },
  { id: 3, icon: iconUrl('arrived'), category: 'Nutrition', progressValue: 86 },
];
/**
 * Holds no colour. The ScoreCard sample passes getColorBasedOnScore as an action beside it, so the
 * colour rule stays in scoreCardState.
 */
const SCORE = {
  score: 62,
  scoreCardTitle: 'Your hair health is',
  condition: 'fair',
  scoreCardSubtitle: 'It can be good again in three months.',
};
const DIAGNOSIS = {
  heading: 'Diagnosis',
  text: 'Your answers point to',
  diagnosis: 'hair fall',
  details: 'It is at an early stage, when care helps most.',
};
/**
 * The first text contains bold tags and comes with an icon; the second is plain text without one.
 * Keep one of each so that both forms stay on show.
 */
const ADVICES = [
  { icon: iconUrl('prescription'), title: 'Family history', text: 'Hair loss <b>runs in your family</b>.' },
  { title: 'Short nights', text: 'Roots recover while you sleep.' },
];
const REVIEW = {
  imageUrl: imageUrl('sample-product'),
  productName: 'Daily Care',
  msg: 'Worth the wait',
  comments: 'Nothing for six weeks, and then my barber asked what I had changed.',
  customerName: 'Arjun',
  verifiedIcon: iconUrl('arrived'),
  rating: 4.5,
};
/**
 * The keys are the variant names that Appointments goes through. Each card receives the whole
 * table together with its own variant, so a variant added there needs its texts here. IA has no
 * button text.
 */
const scoreCardCta = {
  BOOK: { scoreCardCTAText: 'Go through your report with a doctor', scoreCardCTAButtonText: 'Book a call' },
  SCHEDULED: { scoreCardCTAText: 'Your doctor calls on', scoreCardCTAButtonText: 'See details' },
  IA: { scoreCardCTAText: 'A doctor calls you <i>shortly</i>' },
};
/**
 * Runs once, when the module loads. Appointments and the AppointmentCardModal sample are given
 * this same result, so both work from appointment A1042 on 12 March at 10:00 AM.
 */
const appointmentDetails = appointmentDetailsOf({
  scheduledAppointAvailable: true,
  appointmentId: 'A1042',
  appointmentDetails: { date: '12 March', time: '10:00 AM' },
});

/**
 * The const assertion keeps the three names as literal types; without it they would widen to
 * string. The variant also serves as the React key and as the toast text, so the names must stay
 * distinct.
 */
const Appointments = () => (
  <View style={{ gap: 8 }}>
    {(['BOOK', 'SCHEDULED', 'IA'] as const).map((variant) => (
      <AppointmentCard
        key={variant}
        state={{ scoreCardCta, variant, appointmentDetails }}
        actions={{ onScoreCardCTAClick: tell(variant) }}
      />
    ))}
  </View>
);

export const reportCards: IChapter = {
  title: 'Report cards',
  samples: [
    {
      title: 'HealthScoreCard',
      // Inline components like this one are created once with the chapter object. Building them
      // during a render would give React a new component type each time and remount the sample.
      Component: () => (
        <HealthScoreCard healthScoreValue={72} title="Your health score" subTitle="Better than last month" />
      ),
    },
    {
      title: 'HealthCategoryScoreCardsGrid',
      Component: () => (
        <HealthCategoryScoreCardsGrid data={CATEGORIES} actions={{ onViewDetailsClicked: tell('Details') }} />
      ),
    },
    {
      title: 'HealthScoreBottomCard',
      // Both sides use the same picture, so the sample shows the layout and not a difference
      // between before and after.
      Component: () => <HealthScoreBottomCard beforeImage={imageUrl('doctor')} afterImage={imageUrl('doctor')} />,
    },
    { title: 'ScoreCard', Component: () => <ScoreCard state={SCORE} actions={{ getColorBasedOnScore }} /> },
    { title: 'DiagnosisCard', Component: () => <DiagnosisCard state={DIAGNOSIS} /> },
    { title: 'RootCauseCardList', Component: () => <RootCauseCardList state={{ advices: ADVICES }} /> },
    { title: 'ReviewCardV2', Component: () => <ReviewCardV2 state={REVIEW} /> },
    { title: 'AppointmentCard, IACountDownTimer', Component: Appointments },
    {
      title: 'AppointmentCardModal',
      Component: () => (
        <AppointmentCardModal
          state={{ appointmentDetails, category: 'hair' }}
          actions={{ onUploadImageClick: tell('Upload') }}
        />
      ),
    },
    {
      title: 'ReportPageButton',
      Component: () => (
        <ReportPageButton state={{ footerCtaText: 'View your plan' }} actions={{ onFooterClicked: tell('Plan') }} />
      ),
    },
  ],
};
