import type { Feature } from '../site.ts';
import { chatService } from './second-opinion/chatService.ts';
import { config } from './second-opinion/config.ts';
import { consultationBooking } from './second-opinion/consultationBooking.ts';
import { consultationMenu } from './second-opinion/consultationMenu.ts';
import { consultations } from './second-opinion/consultations.ts';
import { likes } from './second-opinion/likes.ts';
import { me } from './second-opinion/me.ts';
import { questionPictures } from './second-opinion/questionPictures.ts';
import { questions } from './second-opinion/questions.ts';

/** Their paths lie outside "/portal", so they are the site's `pages`. */
const PARTS: readonly Feature[] = [
  config,
  me,
  questions,
  likes,
  questionPictures,
  consultationBooking,
  consultations,
  consultationMenu,
  chatService,
];

export const secondOpinion: Feature = (site) => {
  for (const part of PARTS) part(site);
};
