/*
 * Answers for the experts: the list, whole or for one category, a single profile, and the
 * questions that an expert has answered. The routes read one list of experts, fetched when the
 * feature is set up, and hand each expert to the views for its final form. Answered questions are
 * looked up in the community on each request, so a profile's count and the list of questions come
 * from the same source.
 */
import type { Sent } from '@/core/shape';
import type { expertAnswer, expertsPage } from '@/packages/second-opinion/shell/data/expertShapes';
import type { answeredPage } from '@/packages/second-opinion/shell/data/questionLists';

import { ok, refuse } from '../../../answers.ts';
import { type Expert, newExperts } from '../../../data/experts.ts';
import { communityTiles } from '../../../data/home/communityTiles.ts';
import type { Feature } from '../../../site.ts';
import { communityOf } from '../community/questionRecords.ts';
import { listedQuestion, pageOf, readerOf } from '../community/questionViews.ts';
import { EXPERT_CATEGORIES } from './expertCategories.ts';
import { listedExpert, profileOf, toProfile } from './expertViews.ts';

/**
 * `as const` keeps `type` a literal rather than any string, for the check against the page's shape
 * in `wholeList`.
 */
const heading = (label: string) => ({ type: 'heading', heading: { label } }) as const;

/**
 * The order of the experts decides their place: of five, the first three stand under "Our experts"
 * and two under "More experts". With three or fewer, the second heading has no cards below it.
 */
function wholeList(all: readonly Expert[], origin: string) {
  // File names are made from a category's name or an expert's id, so a new one of either needs a
  // picture of that name.
  const picture = (file: string) => `${origin}/so/images/${file}.svg`;
  const cards = all.map((expert) => listedExpert(expert, origin));
  // The name sent along as `category` is the one that the list's route looks up in its query.
  const grid = EXPERT_CATEGORIES.map(({ name, label }) => ({
    label,
    imageLink: picture(`category-${name}`),
    action: 'APP_NAV',
    actionData: { path: 'SODoctorCategoryList', category: name },
  }));
  // The same three experts whose cards come first.
  const carousel = all.slice(0, 3).map((expert) => ({
    label: `Meet ${expert.name}`,
    imageLink: picture(`meet-${expert.id}`),
    ...toProfile(expert),
  }));
  const banner = {
    label: 'Ask a doctor for free',
    imageLink: picture('ask-banner'),
    action: 'APP_AUTH_NAV',
    actionData: { path: 'SOAskAQuestion' },
  };
  const promise = {
    text: '<b>Private and safe.</b> Only you and your doctor can read your chat.',
    style: { margin: 16, padding: 12, borderRadius: 8, backgroundColor: '#F3F5F7' },
  };
  // The first community tile is left out by `slice(1)`.
  return {
    doctors: [
      { type: 'grid', grid },
      heading('Our experts'),
      ...cards.slice(0, 3),
      { type: 'htmlText', htmlTextData: promise },
      { type: 'banner', banner },
      heading('More experts'),
      ...cards.slice(3),
      heading('Most loved'),
      { type: 'carousel', carousel },
      heading('In the community'),
      { type: 'hybridLayout', hybridLayout: { columns: 2, items: communityTiles(origin).slice(1) } },
    ],
  } satisfies Sent<typeof expertsPage>;
}

/** Who answers the community's questions and takes consultations. */
export const experts: Feature = (site) => {
  const { pages, shared } = site;
  const all = shared(newExperts);
  // A path's parameter is text, so the id is compared as text. "07" doesn't find the expert "7".
  const find = (id: string) => all.find((expert) => String(expert.id) === id);
  // A question without an answer has no author to compare, and so belongs to nobody.
  const answeredBy = ({ id }: Expert) => communityOf(site).questions.filter(({ answer }) => answer?.author.id === id);

  pages.get('/so/experts', (c) => {
    const { origin } = new URL(c.req.url);
    // Links to the home carry the shop's categories too, which say nothing about experts.
    const category = EXPERT_CATEGORIES.find(({ name }) => name === c.req.query('category'));
    // A missing or unknown category isn't an error: it brings the whole list.
    if (!category) return ok(c, wholeList(all, origin));
    // Experts fit by their title, so one whose title stands in two categories is listed in both.
    // If nobody fits, the list is empty but the header is still sent.
    const fitting = all.filter(({ title }) => category.titles.includes(title));
    return ok(c, {
      doctors: fitting.map((expert) => listedExpert(expert, origin)),
      categoryData: { header: `${category.label} experts` },
    } satisfies Sent<typeof expertsPage>);
  });

  pages.get('/so/experts/:id', (c) => {
    const expert = find(c.req.param('id'));
    if (!expert) return refuse(c, 404, 'There is no such expert.');
    // The count takes in all the answered questions, not one page of them.
    const transformedDoctor = profileOf(expert, answeredBy(expert).length, new URL(c.req.url).origin);
    return ok(c, { transformedDoctor } satisfies Sent<typeof expertAnswer>);
  });

  pages.get('/so/experts/:id/questions', (c) => {
    const expert = find(c.req.param('id'));
    if (!expert) return refuse(c, 404, 'There is no such expert.');
    const reader = readerOf(site, c);
    // The page is cut before the mapping, so only the questions that are sent get turned into
    // views.
    const qa = pageOf(answeredBy(expert), c.req.query('page')).map((it) => listedQuestion(it, reader));
    return ok(c, { qa } satisfies Sent<typeof answeredPage>);
  });
};
