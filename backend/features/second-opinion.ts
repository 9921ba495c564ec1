import type { Feature } from '../site.ts';
import { categoryLanguage } from './second-opinion/categoryLanguage.ts';
import { chatService } from './second-opinion/chatService.ts';
import { config } from './second-opinion/config.ts';
import { consultationBooking } from './second-opinion/consultationBooking.ts';
import { consultationList } from './second-opinion/consultationList.ts';
import { consultationMenu } from './second-opinion/consultationMenu.ts';
import { consultations } from './second-opinion/consultations.ts';
import { consultationSummary } from './second-opinion/consultationSummary.ts';
import { expertPictures } from './second-opinion/expertPictures.ts';
import { experts } from './second-opinion/experts.ts';
import { likes } from './second-opinion/likes.ts';
import { me } from './second-opinion/me.ts';
import { notifyMe } from './second-opinion/notifyMe.ts';
import { offer } from './second-opinion/offer.ts';
import { pastConsultations } from './second-opinion/pastConsultations.ts';
import { patients } from './second-opinion/patients.ts';
import { prescriptions } from './second-opinion/prescriptions.ts';
import { questionPictures } from './second-opinion/questionPictures.ts';
import { questions } from './second-opinion/questions.ts';
import { summaryPage } from './second-opinion/summaryPage.ts';

/** Their paths lie outside "/portal", so they are the site's `pages`. */
const PARTS: readonly Feature[] = [
  config,
  me,
  categoryLanguage,
  // Before the other forms, whose route takes any id.
  patients,
  offer,
  consultationList,
  pastConsultations,
  consultationSummary,
  prescriptions,
  summaryPage,
  questions,
  likes,
  questionPictures,
  experts,
  expertPictures,
  notifyMe,
  consultationBooking,
  consultations,
  consultationMenu,
  chatService,
];

export const secondOpinion: Feature = (site) => {
  for (const part of PARTS) part(site);
};
