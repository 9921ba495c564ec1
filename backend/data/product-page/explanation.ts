import { upperFirst } from 'es-toolkit';

import type { Sent } from '@/core/shape';
import type { howDoesItDoItCard } from '@/screens/product-sections/explainers/HowDoesItDoItCard/shape';
import type { howItsUsed } from '@/screens/product-sections/explainers/HowItsUsed/shape';
import type { howWeCompare } from '@/screens/product-sections/explainers/HowWeCompare/shape';
import type { safeAndEffective } from '@/screens/product-sections/explainers/SafeAndEffective/shape';
import type { timelineCard } from '@/screens/product-sections/explainers/WhatDoesProductDo/shape';
import type { textBlock } from '@/screens/product-sections/StringComponent/shape';

import { mix } from '../../pictures/picture.ts';
import { BRANDS } from '../brands.ts';
import { mediumOf } from './media.ts';
import { isShowpiece, type PagePart, type PageVisit, type PageWidget } from './pagePart.ts';

const iconOf = ({ origin }: PageVisit, name: string) => `${origin}/images/icons/${name}.svg`;

const STAGES = [
  ['Week 1', 'Getting used to it', 'Nothing shows yet. Keep going.', 'farah-khan'],
  ['Week 8', 'First signs', 'Most customers notice <b>a difference</b> by now.', 'arjun-desai'],
  ['Month 3', 'Results that last', 'Others begin to notice, too.', 'priya-menon'],
] as const;

const timeline = (visit: PageVisit): PageWidget => ({
  type: 'WHAT_DOES_PRODUCT_DO_SLIDER',
  sectionData: { title: 'What to expect' },
  data: {
    isFullWidth: true,
    noOfSlidesInView: 2,
    sliderData: STAGES.map(
      ([duration, title, text, person], index) =>
        ({
          id: duration,
          duration,
          title,
          text,
          image: `${visit.origin}/images/people/${person}.svg`,
          isDisplayLeftDashedView: index > 0,
          isDisplayRightDashedView: index < STAGES.length - 1,
        }) satisfies Sent<typeof timelineCard>,
    ),
  },
});

const ROLES = [
  ['leaf', 'Does <b>most of the work</b>, from the first use on.'],
  ['drop', 'Adds what <b>everyday life</b> takes away.'],
  ['tips', 'Helps the result to <b>last</b> until the next use.'],
] as const;

function workings(visit: PageVisit): PageWidget {
  const { brand, product } = visit;
  const colour = BRANDS[brand].categories[product.category]!;
  return {
    type: 'HOW_DOES_IT_DO_IT_CARD_SLIDER',
    sectionData: { title: 'How it works' },
    data: {
      isFullWidth: true,
      sliderData: product.ingredients.slice(0, ROLES.length).map((ingredient, index) => {
        const [icon, text] = ROLES[index]!;
        return {
          id: ingredient,
          background: {
            color: mix(colour, '#10203A', 0.75 - index * 0.15),
            overlayImage: iconOf(visit, `${icon}-faint`),
          },
          topImage: { image: iconOf(visit, icon) },
          title: { text: upperFirst(ingredient) },
          description: { text },
        } satisfies Sent<typeof howDoesItDoItCard>;
      }),
    },
  };
}

const steps = (visit: PageVisit): PageWidget => ({
  type: 'HOW_ITS_USED',
  sectionData: { title: 'Step by step' },
  data: {
    list: [
      { id: 1, text: 'Read the label.<br/>Begin with a small amount.', image: mediumOf(visit, 'pack') },
      { id: 2, text: visit.product.usage, image: iconOf(visit, 'drop') },
      { id: 3, text: 'Keep at it for three months.', image: iconOf(visit, 'arrived') },
    ],
    note: 'Stop and ask a doctor if it does not agree with you.',
  } satisfies Sent<typeof howItsUsed>,
});

const CLAIMS = [
  ['Doctor approved', 'chat'],
  ['Lab tested', 'test'],
  ['No parabens', 'leaf'],
  ['No mineral oil', 'drop'],
  ['Recyclable pack', 'parcel'],
] as const;

const claims = (visit: PageVisit): PageWidget => ({
  type: 'SAFE_AND_EFFECTIVE',
  sectionData: { title: 'Safe and effective' },
  data: {
    list: CLAIMS.map(([label, id]) => ({ id, label, image: iconOf(visit, id) })),
  } satisfies Sent<typeof safeAndEffective>,
});

const COMPARISON: PageWidget = {
  type: 'HOW_WE_COMPARE',
  sectionData: { title: 'How we compare' },
  data: {
    advantageHeaderText: 'Us',
    disadvantageHeaderText: 'Others',
    compareText: 'VS',
    comparison: [
      { pros: 'Every ingredient on the label', cons: 'Secret blends' },
      { pros: 'A doctor to ask, free of charge', cons: 'You are on your own' },
      { pros: 'Honest about how long it takes', cons: 'Results overnight' },
    ],
  } satisfies Sent<typeof howWeCompare>,
};

/** What a product does, how it does it and how it is used. */
export const explanation: PagePart = (visit) => ({
  widgets: [
    ...(isShowpiece(visit) ? [timeline(visit), workings(visit), steps(visit), COMPARISON] : []),
    !visit.product.isRx && claims(visit),
    {
      type: 'TEXT_COMPONENT',
      sectionData: { title: 'Keeping it' },
      data: {
        label: 'Store it <b>cool and dry</b>, out of the reach of children.<br/>Best within a year of opening.',
      } satisfies Sent<typeof textBlock>,
    },
  ],
});
