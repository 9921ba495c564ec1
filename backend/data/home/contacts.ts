import type { Sent } from '@/core/shape';
import type { contactSyncPage } from '@/screens/home/contact-sync/contactRequests';
import type { contactsOrders } from '@/shared/product/Recommendations';

import { productRecord } from '../../productRecord.ts';
import type { Brand } from '../brands.ts';
import { BRANDS } from '../brands.ts';
import { PRODUCTS } from '../products.ts';

/** Since when somebody is a customer, by phone number. */
export const CUSTOMERS_SINCE: Readonly<Record<string, string>> = {
  9000000011: 'Customer since 2021',
  9000000012: 'Customer since March',
  9000000014: 'Customer since 2023',
  9000000015: 'Ordered last week',
  9000000017: 'Customer since 2022',
};

const openTab = (name: string) => ({ action: 'APP_NAV', actionData: { path: name } });

/** The offer to look for friends among the customers. */
export function contactOffer(brand: Brand, origin: string) {
  return {
    header: {
      title: `See who else trusts <b>${BRANDS[brand].name}</b>`,
      image: { url: `${origin}/images/people/farah-khan.svg` },
    },
    body: { text: 'Find the friends and family who are on the same journey as you.' },
    cta: {
      label: 'Find my contacts',
      actions: [{ action: 'SYNC_CONTACTS', actionData: { source: 'Home' } }],
      fullWidth: true,
      showShimmer: true,
    },
  };
}

/** Widgets of the home page that know the customer's friends, and banners. */
export function contacts(brand: Brand, origin: string) {
  const picture = (file: string) => `${origin}/images/${file}.svg`;
  const chat = {
    header: { title: 'Rather ask somebody yourself?', image: { url: picture('doctor') } },
    body: { text: 'Our doctors answer from 8 in the morning to 10 at night.' },
    cta: { label: 'Ask', variant: 'secondary', actions: [{ action: 'OPEN_WHATSAPP_CHAT', actionData: {} }] },
  };
  return [
    {
      type: 'INFO_BANNER',
      identifier: 'friends',
      data: { props: { data: { infoCards: [contactOffer(brand, origin), chat], source: 'Home' } } },
    },
    {
      type: 'IMAGE_CAROUSEL',
      identifier: 'shelves',
      data: {
        props: {
          widgetData: {
            imageList: PRODUCTS[brand].slice(5, 9).map((it) => picture(`products/${it.category}/${it.family}`)),
            actions: [openTab('Shop')],
          },
        },
      },
    },
    {
      type: 'CONTACT_LIST_LAZY',
      identifier: 'known-contacts',
      data: { props: { data: contactList(brand, origin) } },
    },
  ];
}

function contactList(brand: Brand, origin: string) {
  const icon = (name: string) => ({ uri: `${origin}/images/icons/${name}.svg` });
  return {
    headerBannerConfig: {
      title: `of your contacts trust <b>${BRANDS[brand].name}</b>`,
      subTitle: 'Ask them how they like it.',
      image: { url: `${origin}/images/friends.svg` },
    },
    contactListConfig: { maxVisibleContacts: 4, whatsAppIcon: icon('chat'), callIcon: icon('call') },
    data: { apiConfig: { identifier: 'synced-contacts', url: 'user/synced-contacts' } },
    dynamicState: { disableFetch: false },
  };
}

const orderedByContacts = (brand: Brand, origin: string) =>
  ({
    recommended: [
      {
        title: 'Popular with your contacts',
        products: PRODUCTS[brand].slice(0, 4).map((product) => productRecord(product, origin)),
      },
    ],
    actions: [{ action: 'APP_NAV', actionData: { path: 'ProductPage', source: 'ContactSyncList' } }],
  }) satisfies Sent<typeof contactsOrders>;

/** Shown once the contacts have been compared. */
export const contactsPage = (brand: Brand, origin: string) =>
  ({
    widgets: [
      { type: 'CONTACT_LIST_LAZY', id: 'contacts' },
      { type: 'PRODUCT_RECOMMENDATION', id: 'ordered' },
      { type: 'TRUST_MARKERS', id: 'reasons' },
    ],
    widgetData: {
      contacts: { data: { data: contactList(brand, origin) } },
      ordered: { data: orderedByContacts(brand, origin) },
      reasons: {
        data: {
          ifApplyMarginHorizontal: true,
          state: {
            cards: [
              { image: `${origin}/images/icons/test.svg`, label: 'Tested by independent labs' },
              { image: `${origin}/images/icons/parcel.svg`, label: 'Plain parcels' },
              { image: `${origin}/images/icons/chat.svg`, label: 'Doctors who answer' },
            ],
          },
        },
      },
    },
    footer: { label: 'See what they order', actions: [openTab('Shop')] },
  }) satisfies Sent<typeof contactSyncPage>;

/** A page inside a product's page: the customer's friends, or the offer to look for them. */
export const friendsWidgets = (brand: Brand, origin: string, isSynced: boolean) => ({
  widgets: [isSynced ? { type: 'CONTACT_LIST_LAZY', id: 'friends' } : { type: 'INFO_BANNER', id: 'offer' }],
  widgetData: {
    friends: { data: contactList(brand, origin) },
    offer: { data: { infoCards: [contactOffer(brand, origin)], source: 'PDP' } },
  },
});

export const BROKEN_CONTACTS = [
  {
    type: 'INFO_BANNER',
    data: {
      props: {
        data: {
          source: {},
          infoCards: [
            null,
            'card',
            {},
            {
              header: 'See who',
              body: ['text'],
              cta: { label: 5, size: 'huge', variant: {}, actions: 'SYNC_CONTACTS' },
            },
          ],
        },
      },
    },
  },
  { type: 'IMAGE_CAROUSEL', data: { props: { widgetData: { imageList: [null, {}, 'nowhere'], actions: 'Shop' } } } },
  {
    type: 'CONTACT_LIST_LAZY',
    data: {
      props: {
        data: {
          headerBannerConfig: 'Friends',
          contactListConfig: { maxVisibleContacts: 'all', callIcon: 'call' },
          data: { apiConfig: 'user/synced-contacts' },
          dynamicState: false,
        },
      },
    },
  },
];
