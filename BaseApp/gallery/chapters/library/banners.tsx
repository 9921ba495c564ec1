/*
 * Shows banners, carousels and bottom sheets with fixed data. OFFER and QUESTION feed both the
 * inline banners and the contact sheet, and the shop action is reused by QUESTION and the picture
 * carousels. Wide removes the side padding for the samples that run from edge to edge. Islands
 * keeps its own list of closed entries, while Sheets opens its sheets by sending app actions
 * instead of rendering them.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useAppActions } from '@/actions';
import { imageUrl } from '@/config/origins';
import { toast } from '@/core/toast';
import Button from '@/lumo/src/components/common/Button';
import { useLocalisationContext } from '@/lumo/src/localisation';
import { useTheme } from '@/lumo/src/theme';
import { ImageCarousel } from '@/screens/home/feed/ImageCarousel';
import { ContactLazyListShell } from '@/shared/home/ContactSyncLazyList';
import { HeaderBanner } from '@/shared/home/HeaderBanner';
import { InfoBannerContainer } from '@/shared/home/InfoBannerContainer';
import { BottomIslandV2Carousel } from '@/widgets/common/BottomIslandV2';

import { productImage } from '../../productImage';
import type { IChapter } from '../../types';

/**
 * Builds an address from the logo's by replacing the first "logo"; the name may contain a folder,
 * as in people/farah-khan.
 */
const picture = (name: string) => imageUrl('logo').replace('logo', name);
const shop = { action: 'APP_NAV', actionData: { path: 'Shop' } };

function Wide({ children }: { children: React.ReactNode }) {
  // The margin has to mirror the padding of the surrounding page: a larger one would push the
  // children off the screen, a smaller one would leave a gap.
  const { SIZE } = useTheme().DLS;
  return <View style={{ marginHorizontal: -SIZE[4] }}>{children}</View>;
}

const OFFER = {
  header: { title: 'See who else <b>trusts us</b>', image: { url: picture('people/farah-khan') } },
  body: { text: 'Find the friends and family who are on the same journey as you.' },
  cta: { label: 'Find my contacts', actions: [{ action: 'SYNC_CONTACTS' }], fullWidth: true, showShimmer: true },
};
/**
 * as const keeps "secondary" and "sm" as literal types. Without it they would widen to string and
 * no longer fit a property that accepts a fixed set of names.
 */
const QUESTION = {
  header: { title: 'Rather ask a doctor?' },
  body: { text: 'They answer from 8 in the morning to 10 at night, on Sundays, too.' },
  cta: { label: 'Ask', variant: 'secondary', size: 'sm', actions: [shop] } as const,
};

/**
 * One card alone, then three together, the last of them with a null cta.
 */
const Offers = () => (
  <Wide>
    <InfoBannerContainer data={{ infoCards: [OFFER] }} />
    <InfoBannerContainer data={{ infoCards: [OFFER, QUESTION, { ...QUESTION, cta: null }] }} />
  </Wide>
);

/**
 * The title starts in mid-sentence because the number is passed separately: "12 of your contacts
 * trust us".
 */
const Headers = () => (
  <Wide>
    <HeaderBanner
      widgetData={{
        title: 'of your contacts <b>trust us</b>',
        subTitle: 'Ask them how they like it.',
        image: { url: picture('friends') },
        numberOfContacts: 12,
      }}
    />
    <ContactLazyListShell />
  </Wide>
);

const Pictures = () => (
  <Wide>
    <ImageCarousel widgetData={{ imageList: [picture('friends')], actions: [shop] }} />
    <ImageCarousel widgetData={{ imageList: [picture('friends'), picture('update')], actions: [shop] }} />
  </Wide>
);

/**
 * The id decides which entry a press or a close refers to, so it must be unique. The news entry
 * hides its close icon.
 */
const ISLANDS = [
  {
    id: 'cart',
    widget: {
      title: 'Your cart is waiting',
      subtitle: '2 products, and the coupon ends tonight at midnight',
      image: productImage('nutrition/onion-hair-oil'),
      button: { text: 'View cart' },
    },
  },
  {
    id: 'doctor',
    widget: {
      title: 'Your doctor has answered',
      bgColor: '#FFF6E5',
      titleColor: '#7A4B00',
      button: { text: 'Read what she says', bgColor: '#D9822B', textColor: '#FFFFFF' },
    },
  },
  { id: 'news', widget: { subtitle: 'Without a button, and nothing to close', closeIcon: { show: false } } },
];

function Islands() {
  // Holds the ids of closed islands; the visible list is filtered anew at each render and ISLANDS
  // stays unchanged. Closing "cart" leaves "doctor" and "news". Mounting the sample again brings
  // them all back.
  const [closed, setClosed] = useState<string[]>([]);
  return (
    <Wide>
      <BottomIslandV2Carousel
        list={ISLANDS.filter(({ id }) => !closed.includes(id))}
        onCtaClick={({ id }) => toast('success', `Pressed ${id}`)}
        onCloseClick={({ id }) => setClosed([...closed, id])}
      />
    </Wide>
  );
}

function Sheets() {
  const { handleAppAction } = useAppActions();
  // Returns a press handler instead of opening at once, so it can be called while rendering. data
  // is spread after type, so a type key in data would win. void drops the promise, and the handler
  // returns nothing.
  const open = (type: string, data: object) => () =>
    void handleAppAction({ action: 'OPEN_BOTTOM_SHEET', actionData: { type, ...data } });
  // The permission sheet gets the whole set of localised texts as its data.
  const texts = useLocalisationContext();
  const crossIcon = picture('icons/late');
  return (
    <View style={{ gap: 8 }}>
      <Button
        onPress={open('APP_LAUNCH_CONTACT_SYNC_BOTTOMSHEET', { crossIcon, data: { infoCards: [OFFER, QUESTION] } })}
      >
        Offer
      </Button>
      <Button onPress={open('REQUEST_PERMISSION', { data: texts })}>Permission</Button>
    </View>
  );
}

export const banners: IChapter = {
  title: 'Banners',
  samples: [
    { title: 'InfoBannerContainer', Component: Offers },
    { title: 'HeaderBanner, ContactLazyListShell', Component: Headers },
    { title: 'ImageCarousel', Component: Pictures },
    { title: 'BottomIslandV2Carousel', Component: Islands },
    { title: 'GenericBottomSheet', Component: Sheets },
  ],
};
