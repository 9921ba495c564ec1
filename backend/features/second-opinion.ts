import type { Feature } from '../site.ts';
import { config } from './second-opinion/config.ts';
import { likes } from './second-opinion/likes.ts';
import { me } from './second-opinion/me.ts';
import { questionPictures } from './second-opinion/questionPictures.ts';
import { questions } from './second-opinion/questions.ts';

/** Their paths lie outside "/portal", so they are the site's `pages`. */
const PARTS: readonly Feature[] = [config, me, questions, likes, questionPictures];

export const secondOpinion: Feature = (site) => {
  for (const part of PARTS) part(site);
};
