import { upperFirst } from 'es-toolkit';

import type { Sent } from '@/core/shape';
import type { alertMessage } from '@/screens/product/content/AlertMessageBox';
import type { certifications } from '@/screens/product/content/Certifications';
import type { howToUse } from '@/screens/product/content/HowToUse';
import type { ingredients } from '@/screens/product/content/Ingredients';
import type { tabsWidget } from '@/screens/product/content/TabsWidget';
import type { walletNudge } from '@/screens/product/content/WalletNudge';
import type { faq } from '@/shared/account/FAQAccordioun';

import { productRecord } from '../../productRecord.ts';
import { BRANDS, categoryName } from '../brands.ts';
import { isShowpiece, type PagePart, type PageVisit } from './pagePart.ts';

const icon = ({ origin }: PageVisit, name: string) => `${origin}/images/icons/${name}.svg`;

function notice(visit: PageVisit): Sent<typeof alertMessage> | undefined {
  const { isRx, isDoctorAdvised } = visit.product;
  if (isRx) {
    const subtitle = 'You have none? One of our doctors calls you after your order, free of charge.';
    return { icon: icon(visit, 'prescription'), title: 'Sold on prescription', subtitle };
  }
  if (isDoctorAdvised) {
    return { icon: icon(visit, 'chat'), title: 'Ask a doctor first', subtitle: 'It doesn’t suit everybody.' };
  }
  return isShowpiece(visit)
    ? { icon: icon(visit, 'parcel'), title: 'Comes in a plain parcel', subtitle: 'Nothing on it tells what is inside.' }
    : undefined;
}

const ROLES = ['Does most of the work', 'Helps it along', 'Keeps it gentle'];

function ingredientsOf(visit: PageVisit): Sent<typeof ingredients> {
  const { ingredients: names, title, subcategory } = visit.product;
  return {
    cards: names.map((name, position) => ({
      title: upperFirst(name),
      description: `${ROLES[position] ?? 'Rounds it off'}, in the amount that was studied.`,
      iconUrl: icon(visit, position % 2 ? 'drop' : 'leaf'),
      largeDescription: `Our doctors chose <b>${name}</b> for ${title} with ${categoryName(subcategory).toLowerCase()} in mind. A laboratory tests each batch before we use it.`,
    })),
    accordion: [
      { title: 'All ingredients', contents: [`${upperFirst(names.join(', '))}.`] },
      {
        title: 'What we leave out',
        items: [
          { title: 'Parabens:', content: 'the pack keeps it fresh instead.' },
          { title: 'Dyes:', content: 'its colour is that of its ingredients.' },
        ],
      },
    ],
  };
}

const tabsOf = ({ brand, product }: PageVisit): Sent<typeof tabsWidget> => ({
  tabs: [
    {
      key: 'suits',
      label: 'Who it suits',
      content: `Adults who want help with <b>${categoryName(product.subcategory).toLowerCase()}</b>.`,
    },
    {
      key: 'storage',
      label: 'Storage',
      content: 'Keep it cool, dry and away from children.<br/>It keeps for two years.',
    },
    {
      key: 'maker',
      label: 'Maker',
      content: `Made in India for ${BRANDS[brand].name}. One pack holds ${product.size}.`,
    },
  ],
});

const certificatesOf = (visit: PageVisit): Sent<typeof certifications> => ({
  header: { title: { text: 'Tested and certified', variant: 'heading-sm-bold' } },
  layout: { marginTop: 24, marginBottom: 16 },
  list: [
    { id: 'laboratory', image: icon(visit, 'test'), text: 'Tested by an independent lab' },
    { id: 'animals', image: icon(visit, 'leaf'), text: 'Never tried on animals' },
    { id: 'factory', image: icon(visit, 'arrived'), text: 'Made in a certified factory' },
  ],
});

function faqsOf(visit: PageVisit): Sent<typeof faq>[] {
  const { title, usage, isRx } = visit.product;
  const faqs = [
    { title: `How do I use ${title}?`, text: usage },
    {
      title: 'Do I need a prescription?',
      text: isRx ? 'Yes. If you have none, one of our doctors calls you after your order.' : 'No, you need none.',
    },
    {
      title: 'When will I notice a change?',
      text: 'Most customers do after <b>six to eight weeks</b> of regular use.',
    },
    { title: 'Can I use it beside other products?', text: 'Yes. If you take medicines, ask one of our doctors first.' },
    { title: 'Can I send it back?', text: 'Unopened, within 14 days of its arrival.' },
  ];
  return isShowpiece(visit) ? faqs : faqs.slice(0, 2);
}

/** What a product is, what is in it and what customers ask about it. */
export const content: PagePart = (visit) => {
  const { product, origin } = visit;
  const alert = notice(visit);
  const isFull = isShowpiece(visit);
  return {
    fields: { faqs: faqsOf(visit) },
    widgets: [
      alert && { type: 'ALERT_MESSAGE_BOX', data: alert },
      isFull && {
        type: 'WALLET_NUDGE',
        data: {
          icon: icon(visit, 'wallet'),
          title: 'Pay from your wallet and',
          offerText: 'save on every order',
        } satisfies Sent<typeof walletNudge>,
      },
      { type: 'PRODUCT_SUMMARY', sectionData: { title: 'About this product' }, data: { data: [product.details] } },
      product.ingredients.length > 0 && {
        type: 'INGREDIENTS_COMPONENT',
        sectionData: { title: 'Key ingredients' },
        data: ingredientsOf(visit),
      },
      // The fullest page tells it in steps.
      !isFull && {
        type: 'HOW_TO_USE',
        sectionData: { title: 'How to use it' },
        data: {
          text: product.usage,
          image: product.contents.length > 0 ? productRecord(product, origin).image : undefined,
        } satisfies Sent<typeof howToUse>,
      },
      isFull && { type: 'TABS_COMPONENT', sectionData: { title: 'Good to know' }, data: tabsOf(visit) },
      isFull && { type: 'CERTIFICATIONS', data: certificatesOf(visit) },
      { type: 'FAQ_ACCORDIOUN', data: { title: 'We’ve got answers' } },
    ],
  };
};
