import { zip } from 'es-toolkit';

import { type Brand, BRANDS } from '../../../data/brands.ts';
import { EXPERTS } from '../../../data/experts.ts';
import type { Site } from '../../../site.ts';
import { type Topic, TOPICS } from './topics.ts';

export interface Post {
  id: number;
  author: { id: number; name: string };
  body: string;
  daysAgo: number;
  /** Of people who are no customers of this back end. */
  likes: number;
  /** The ids of the customers who like it. */
  likedBy: Set<string>;
}

export interface Question extends Post {
  title: string;
  category: string;
  /** Its author is an expert. */
  answer?: Post & { replies: Post[] };
}

const QUESTIONS_OF_A_BRAND = 45;

/** Ways to ask about a trouble, and how the doctor begins the answer. */
const ANGLES = [
  {
    title: (it: string) => `What can I do about ${it}?`,
    more: 'It has been like this for three months, and nothing from the chemist has made a difference so far.',
    opening: 'This is very common.',
  },
  {
    title: (it: string) => `Should I see a doctor about ${it}?`,
    more: 'My family says it will pass.',
    opening: 'Yes, if it lasts another month.',
  },
  {
    title: (it: string) => `Do home remedies help with ${it}?`,
    more: 'I would rather not take medicines.',
    opening: 'Simple habits help more than kitchen recipes.',
  },
  {
    title: (it: string) => `How long until I see a change in ${it}, once I start a routine?`,
    more: 'I began two weeks ago.',
    opening: 'Give it eight to twelve weeks.',
  },
];

const ASKERS = ['Aarav S.', 'Nisha', 'Farah Khan', 'Venkatalakshmi Subramanian', 'Anonymous', 'Kabir', 'Pooja M.'];

/** Every concern has its turn before any comes again. */
function topicsOf(brand: Brand): { category: string; topic: Topic }[] {
  const byCategory = Object.keys(BRANDS[brand].categories).map((category) =>
    TOPICS[category]!.map((topic) => ({ category, topic })),
  );
  return zip(...byCategory).flat();
}

function newCommunity(brand: Brand) {
  // Questions, answers, replies and banners: the app keeps its likes of them by id alone.
  let lastId = 100;
  const newId = () => ++lastId;

  function newPost(author: Post['author'], body: string, daysAgo = 0, likes = 0): Post {
    return { id: newId(), author, body, daysAgo, likes, likedBy: new Set() };
  }

  const asker = (place: number) => ({ id: 500 + (place % ASKERS.length), name: ASKERS[place % ASKERS.length]! });

  function sampleAnswer(place: number, body: string): Question['answer'] {
    if (place % 7 === 4) return undefined;
    const { id, name } = place % 3 === 1 ? EXPERTS[1 + (((place - 1) / 3) % 5)]! : EXPERTS[0]!;
    const answer = newPost({ id, name }, body, place, (place * 5 + 3) % 17);
    if (place % 4 !== 0) return { ...answer, replies: [] };
    const replies = [
      newPost(asker(place), 'Thank you, doctor. Can I start right away?', place, 2),
      newPost({ id, name }, 'Yes. Write again in a month and tell me how it went.', place, 1),
    ];
    return { ...answer, replies };
  }

  const questions = ANGLES.flatMap((angle) => topicsOf(brand).map((it) => ({ ...it, angle })))
    .slice(0, QUESTIONS_OF_A_BRAND)
    .map(({ category, topic: [trouble, story, advice], angle }, place): Question => ({
      ...newPost(asker(place), `${story} ${angle.more}`, place + 1, (place * 7 + 4) % 23),
      title: angle.title(trouble),
      category,
      answer: sampleAnswer(place, `${angle.opening} ${advice}`),
    }));

  return {
    /** The latest first. */
    questions,
    bannerId: newId(),
    newPost,
    find: (id: unknown) => questions.find((question) => String(question.id) === String(id)),
  };
}

export type Community = ReturnType<typeof newCommunity>;

const newPlace = (): { community?: Community } => ({});

/** The questions of one back end, for every part of it that shows them. */
export const communityOf = ({ brand, shared }: Site): Community => (shared(newPlace).community ??= newCommunity(brand));
