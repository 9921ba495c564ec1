/*
 * Shows cards whose presses lead to an action. Four of the samples describe their cards as plain
 * property objects and give them to Page, which wraps each in a widget node and lets
 * WidgetTreeUsingMap draw it with the context and handler of one useEventSwitchActionsHook. The
 * doctor's card skips that path: it is rendered directly and answers its press with a toast. The
 * shared objects are built once at import, but the brand in a product's sku is read at each
 * render.
 */
import { View } from 'react-native';

import { getCurrentBrand } from '@/config/brand';
import { imageUrl } from '@/config/origins';
import { toast } from '@/core/toast';
import { useTheme } from '@/lumo/src/theme';
import { useEventSwitchActionsHook } from '@/widgets/actions';
import DoctorPrescriptionCard from '@/widgets/common/DoctorPrescriptionCard';
import { WidgetTreeUsingMap } from '@/widgets/runtime';
import type { IWidgetNode } from '@/widgets/types';

import { productImage } from '../../productImage';
import type { IChapter } from '../../types';

/**
 * One type applies to the whole page, so a Page can't mix kinds of widgets; each entry of widgets
 * becomes one node of that type.
 */
interface IPageProps {
  type: string;
  /** The properties of each widget. */
  widgets: readonly NonNullable<IWidgetNode['data']>['props'][];
}

/** As wide as the screen, on a page that runs what its widgets ask for. */
function Page({ type, widgets }: IPageProps) {
  // The negative margin cancels the padding around the sample, so the view meets the screen's
  // edges as long as that padding is SIZE[4], too.
  const { COLOR, SIZE } = useTheme().DLS;
  // disableFetch comes after the spread of context, so false wins over a value that the hook may
  // have set. Both extra action names lead to the same onCtaClick.
  const [{ context }, { onCtaClick }] = useEventSwitchActionsHook();
  return (
    <View style={{ marginHorizontal: -SIZE[4], backgroundColor: COLOR.BACKGROUND[200] }}>
      <WidgetTreeUsingMap
        pageData={widgets.map((props) => ({ type, data: { props } }))}
        context={{ ...context, disableFetch: false }}
        additionalActions={{ restockClicked: onCtaClick, onProgressTrackerCardClick: onCtaClick }}
      />
    </View>
  );
}

/**
 * Swaps the first "logo" in the logo's address and keeps the rest, so an address ending in
 * logo.png would give icons/late.png for "late". It needs an address in which "logo" doesn't occur
 * earlier.
 */
const icon = (name: string) => imageUrl('logo').replace('logo', `icons/${name}`);

/** The stand-in answers with what it is sent. */
const ask = (endpointBody: object) => ({
  action: 'ENDPOINT',
  actionData: { endpointType: 'POST', endpointUrl: 'page/card-action', endpointBody },
});

/**
 * The base that each tracker card spreads. The stages come out as complete, complete, open, open,
 * because index < 2 holds for 0 and 1. A spread is shallow: a card that sets titleSection or
 * footerSection replaces that whole section, so a new title without a subTitle has none.
 */
const ORDER = {
  titleSection: { title: 'Order <b>100245</b>', subTitle: 'Your parcel is near you' },
  progressStages: ['Placed', 'Packed', 'On its way', 'Delivered'].map((title, index) => ({
    title,
    isComplete: index < 2,
  })),
  styleColors: { bgColor: { delayed: '#FFF6E5', complete: '#EEF9F1' } },
  progressIcon: { default: icon('parcel'), delayed: icon('late'), complete: icon('arrived') },
  footerSection: {
    title: 'Expected on',
    subTitle: 'Monday, 28 December',
    button: { label: 'Text me', isEnable: true },
  },
  firstAction: ask({ message: 'We will' }),
};

/**
 * Four states of one card: under way, delayed, arrived, and with a null footer. The arrived card
 * maps the stages to new objects, which leaves those in ORDER as they are. The last map puts each
 * card under a data key, so its values sit at data.props.data in the node.
 */
const Orders = () => (
  <Page
    type="PROGRESS_TRACKER"
    widgets={[
      ORDER,
      {
        ...ORDER,
        isDelayed: true,
        titleSection: { title: 'Late, and nothing to press' },
        footerSection: { title: 'We are sorry. The rain has washed a road away between Nagpur and Hyderabad.' },
      },
      {
        ...ORDER,
        titleSection: { title: 'There' },
        progressStages: ORDER.progressStages.map((stage) => ({ ...stage, isComplete: true })),
        footerSection: {
          button: { label: 'Order again', isEnable: true, color: '#22548A', bgColor: '#FFFFFF' },
        },
        firstAction: { action: 'ADD_TO_CART', actionData: { product: { sku: `${getCurrentBrand()}1001` } } },
      },
      { ...ORDER, titleSection: { title: 'Without a footer' }, footerSection: null },
    ].map((data) => ({ data }))}
  />
);

/**
 * Spread first into both products, so a product could still override one of these values.
 */
const bottle = {
  category: 'Hair care',
  image: productImage('nutrition/onion-hair-oil'),
  buttonIcon: icon('basket-line'),
};
/**
 * timeContext carries its own leading space, for a reading such as "6 days left". The second
 * product leaves out the progress bar, timeLeft, description and successText, which shows the card
 * without them.
 */
const Restock = () => (
  <Page
    type="RESTOCK"
    widgets={[
      {
        title: 'Running low',
        list: [
          {
            ...bottle,
            title: 'Onion Hair Oil',
            progressBar: { type: 'static', value: 80, barColor: '#D9822B', icon: icon('late') },
            timeLeft: 6,
            timeContext: ' days left',
            description: 'Going by your last order, the bottle will be empty on the weekend.',
            buttonText: 'Add to cart',
            successText: 'Added',
            action: 'ADD_TO_CART',
            actionData: { product: { sku: `${getCurrentBrand()}1001` } },
          },
          {
            ...bottle,
            title: 'One that isn’t sold any more',
            timeContext: 'Empty',
            buttonText: 'Add to cart',
            action: 'ADD_TO_CART',
            actionData: { product: { sku: 'unknown' } },
          },
        ],
      },
    ]}
  />
);

/**
 * Passes no cards, just an identifier and the endpoint to load them from, which is where Page's
 * disableFetch: false matters.
 */
const Coaches = () => (
  <Page type="COACH_CARD_CAROUSEL" widgets={[{ data: { apiConfig: { identifier: 'coaches', url: 'coach/cards' } } }]} />
);

const ICONS = ['chat', 'gift', 'basket', 'test', 'tips'].map((name) => ({
  icon: icon(name),
  actions: [{ action: 'OPEN_WHATSAPP_CHAT', actionData: {} }],
}));
/**
 * The first slider has as many items as slides, 3 and 3. The second has 5 items for 2 slides, so
 * some lie outside the view. slice copies, so ICONS keeps its five entries.
 */
const Icons = () => (
  <Page
    type="CARD_SLIDER"
    widgets={[
      {
        header: { title: 'How can we help?', subtitle: 'Three that fit' },
        widgetData: { noOfSlides: 3, items: ICONS.slice(0, 3) },
      },
      {
        header: { subtitle: 'More than fit, in a low row from edge to edge' },
        layout: { type: 'FLUID' },
        widgetData: { noOfSlides: 2, items: ICONS, containerAspectRatio: 2, cardsAlign: 'bottom' },
      },
    ]}
  />
);

/**
 * The number of consultations is a string that is already formatted, while the rating is a number.
 */
const Doctor = () => (
  <DoctorPrescriptionCard
    state={{
      name: 'Dr. Ananya Rao',
      qualification: 'MBBS, MD (Dermatology)',
      doctorRating: 4.8,
      noOfConsults: '12,400',
      diagnosis: 'Androgenetic alopecia, second stage',
    }}
    actions={{ onViewPrescriptionClick: () => toast('success', 'Prescription') }}
  />
);

/**
 * Component takes the function itself, not an element, so whoever renders the sample mounts it and
 * its hooks run there.
 */
export const actionCards: IChapter = {
  title: 'Action cards',
  samples: [
    { title: 'ProgressTrackerCard', Component: Orders },
    { title: 'RestockProductList', Component: Restock },
    { title: 'CoachCardCarousel', Component: Coaches },
    { title: 'CardSlider', Component: Icons },
    { title: 'DoctorPrescriptionCard', Component: Doctor },
  ],
};
