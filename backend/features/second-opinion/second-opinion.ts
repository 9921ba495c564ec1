/*
 * Joins the parts of the second opinion into a single feature. Each part gets the same site and
 * adds its own routes to it, so a part that isn't in the list serves nothing. The list's order is
 * the order in which routes are added, which matters where a path with a parameter could also take
 * another part's fixed path.
 */
import type { Feature } from '../../site.ts';
import { categoryLanguage } from './booking/categoryLanguage.ts';
import { consultationBooking } from './booking/consultationBooking.ts';
import { offer } from './booking/offer.ts';
import { patients } from './booking/patients.ts';
import { likes } from './community/likes.ts';
import { questionPictures } from './community/questionPictures.ts';
import { questions } from './community/questions.ts';
import { config } from './config.ts';
import { chatService } from './consultations/chatService.ts';
import { consultationList } from './consultations/consultationList.ts';
import { consultationMenu } from './consultations/consultationMenu.ts';
import { consultations } from './consultations/consultations.ts';
import { consultationSummary } from './consultations/consultationSummary.ts';
import { pastConsultations } from './consultations/pastConsultations.ts';
import { prescriptions } from './consultations/prescriptions.ts';
import { summaryPage } from './consultations/summaryPage.ts';
import { expertPictures } from './experts/expertPictures.ts';
import { experts } from './experts/experts.ts';
import { notifyMe } from './experts/notifyMe.ts';
import { me } from './me.ts';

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

/**
 * Setting up is a single pass: if a part throws, those after it are never added. A new part with a
 * fixed path belongs before any part whose parameter would match it, as `patients` shows.
 */
export const secondOpinion: Feature = (site) => {
  for (const part of PARTS) part(site);
};
