/*
 * Shows cards, lists, sections, banners and small icons with fixed content, often once in full and
 * once with parts left out or too long. Where a component reports a press, the sample shows the
 * value it got back as a toast. Two samples have behaviour of their own: the cards with buttons
 * receive useOneCall, a hook that imitates a request, and Answers holds the selection that
 * CheckBoxList and AnswerRow display and change. The data at the top level is shared between
 * renders and isn't modified.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';

import { imageUrl } from '@/config/origins';
import { toast } from '@/core/toast';
import Accordion from '@/lumo/src/components/common/Accordion';
import Arrow from '@/lumo/src/components/common/Arrow';
import BlogCard from '@/lumo/src/components/common/BlogCard';
import Button from '@/lumo/src/components/common/Button';
import CheckBox from '@/lumo/src/components/common/CheckBox';
import CheckBoxList from '@/lumo/src/components/common/CheckBoxList';
import Chevron from '@/lumo/src/components/common/Chevron';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import DashedChip from '@/lumo/src/components/common/DashedChip';
import GenericBanner from '@/lumo/src/components/common/GenericBanner';
import { RightArrowButton } from '@/lumo/src/components/common/GenericCTACard';
import GenericCTAGrid from '@/lumo/src/components/common/GenericCTAGrid';
import ImageBanner from '@/lumo/src/components/common/ImageBanner';
import { InfoCard } from '@/lumo/src/components/common/InfoCard';
import { InfoCardList } from '@/lumo/src/components/common/InfoCardList';
import { InfoCardWithButton, type UseActionsHook } from '@/lumo/src/components/common/InfoCardWithButton';
import Section from '@/lumo/src/components/common/Section';
import { StringComponent } from '@/lumo/src/components/common/StringComponentV2';
import Typography from '@/lumo/src/components/common/Typography';
import { useTheme } from '@/lumo/src/theme';

import { productImage } from '../../productImage';
import { Row } from '../../Row';
import type { IChapter } from '../../types';

/**
 * The same card with an icon, without one, and with a container style that draws a box. Texts are
 * objects, so each can bring its own colour or variant.
 */
const InfoCards = () => (
  <>
    <InfoCard
      image={productImage('nutrition/onion-hair-oil')}
      title={{ text: 'Apply <b>twice a week</b>' }}
      subTitle={{ text: 'Leave the oil on for an hour, then wash it out with a mild shampoo and lukewarm water.' }}
    />
    <InfoCard title={{ text: 'Without an icon' }} subTitle={{ text: 'The texts take its place.', color: '#616161' }} />
    <InfoCard
      image={productImage('nutrition/vitamin-c-serum')}
      title={{ text: 'In a box', variant: 'subheading-bold' }}
      stylesConfig={{
        container: {
          paddingTop: 2,
          paddingBottom: 2,
          paddingStart: 2,
          paddingEnd: 2,
          borderWidth: 0.12,
          borderRadius: 2,
          borderColor: '#BDBDBD',
          backgroundColor: '#FFFFFF',
        },
      }}
    />
  </>
);

/**
 * The index pairs each text with a picture: 0 with the kit, 1 with the tablets, 2 with the
 * shampoo. A fourth text needs a fourth name, or "undefined" ends up in the address. The text
 * doubles as the id, so no two may be equal.
 */
const InfoCardsInAList = () => (
  <InfoCardList
    data={['Free delivery above ₹ 499', 'Doctors on call', 'Easy returns'].map((text, index) => ({
      id: text,
      image: productImage(`nutrition/${['kit', 'tablets', 'shampoo'][index]}`),
      title: { text },
      subTitle: { text: 'On every order in India' },
    }))}
  />
);

/** A page whose calls take a second and then succeed. */
const useOneCall: UseActionsHook = ({ state, actions }) => {
  // The state belongs to the component that calls the hook, so each card has a loading state of
  // its own.
  const [isLoading, setIsLoading] = useState(false);
  const handleOnClick = () => {
    // Leaves before the loading state is set, so a card without a firstAction doesn't start to
    // load.
    if (!state.firstAction) return;
    setIsLoading(true);
    // The loading state goes on before the timer starts and off again before success is reported,
    // so the card isn't loading any more when it handles the success.
    setTimeout(() => {
      setIsLoading(false);
      // Reports a fixed action instead of state.firstAction. The two agree here because the one
      // card with a firstAction uses "ENDPOINT" as well; a card with another action would need
      // that one passed on.
      actions.handleOnSuccess({ action: 'ENDPOINT' });
    }, 1000);
  };
  return { state: { isLoading }, actions: { handleOnClick } };
};

/**
 * The hook is passed as a property and must be the same function at each render, which useOneCall
 * is, being defined at the top level; swapping it could change the order of hooks inside the card.
 * The second card is disabled and has no firstAction either, so a call of its handler would do
 * nothing.
 */
const InfoCardsWithButtons = () => (
  <>
    <InfoCardWithButton
      useActionsHook={useOneCall}
      image={productImage('nutrition/growth-tablets')}
      title={{ text: 'Running low on tablets?' }}
      subTitle={{ text: 'Save 10% on a refill' }}
      button={{ text: 'Remind me', successText: 'We will', firstAction: { action: 'ENDPOINT' } }}
      stylesConfig={{ container: { marginTop: 0 } }}
    />
    <InfoCardWithButton
      useActionsHook={useOneCall}
      title={{ text: 'A button that can’t be pressed' }}
      button={{ text: 'Claimed', isEnabled: false }}
      stylesConfig={{ container: { marginTop: 0 } }}
    />
  </>
);

/**
 * Goes from plain markup through an icon and the plain look to overridden styles. The last one
 * gets no properties at all, to cover a caller that has no text yet.
 */
function Strings() {
  const { COLOR, SIZE } = useTheme().DLS;
  return (
    <>
      <StringComponent text="For <b>hair fall</b> and dandruff" />
      <StringComponent image={productImage('nutrition/onion-hair-oil')} text="With an icon" />
      <StringComponent hasSingleTreatmentProp image={productImage('nutrition/onion-hair-oil')} text="The plain look" />
      <StringComponent
        text="Your concerns"
        variant="subheading-bold"
        otherStylesConfig={{
          container: { backgroundColor: COLOR.NEUTRALS.WHITE, marginHorizontal: SIZE[2] },
          text: { color: COLOR.NEUTRALS.BLACK },
        }}
      />
      <StringComponent />
    </>
  );
}

interface IAnswer {
  id: string;
  text: string;
}

/**
 * The text is also the id, so the answers must differ from each other.
 */
const ANSWERS: IAnswer[] = ['Dandruff', 'Hair fall', 'All of the above', 'None of the above'].map((text) => ({
  id: text,
  text,
}));

/**
 * What a row gets from CheckBoxList: the fields of the answer itself, whether it is selected, and
 * a callback that takes the whole answer rather than its id.
 */
interface IAnswerRowProps extends IAnswer {
  isSelected: boolean;
  onPress: (answer: IAnswer) => void;
}

/**
 * The whole row is the target of a press, so the role and the checked state sit on it, and
 * CheckBox merely draws the box. The row passes on a new object with id and text alone, which
 * keeps isSelected and onPress out of the selected values. Compare answers by id, then, not by
 * reference.
 */
function AnswerRow({ id, text, isSelected, onPress }: IAnswerRowProps) {
  const { COLOR, SIZE } = useTheme().DLS;
  return (
    <CustomPressable
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      style={{ flexDirection: 'row', alignItems: 'center', gap: SIZE[1], width: '100%', minHeight: SIZE[6] }}
      onPress={() => onPress({ id, text })}
    >
      <CheckBox
        state={{ isChecked: isSelected }}
        config={{
          outerSquareCheckedColor: COLOR.PRIMARY[500],
          innerSquareCheckedColor: COLOR.PRIMARY[500],
          innerSquareStyle: { width: SIZE[1], height: SIZE[1] },
        }}
      />
      <Typography variant="body-base-regular">{text}</Typography>
    </CustomPressable>
  );
}

function Answers() {
  // The selection starts empty and is controlled from here: CheckBoxList works out the next array
  // and hands it to setValues, and the new values come back to it as a property. What a press does
  // to the other answers is decided in the list, not here.
  const [values, setValues] = useState<readonly IAnswer[]>([]);
  return (
    <CheckBoxList
      multipleSelect
      data={ANSWERS}
      values={values}
      onValueChange={setValues}
      CheckBoxItemRender={AnswerRow}
    />
  );
}

/**
 * Chosen for their differences: an answer with markup, a question that needs several lines, and an
 * answer of a single word.
 */
const QUESTIONS = [
  {
    title: 'How long until I see a result?',
    text: 'Most customers see <strong>less hair fall</strong> after 8 weeks of daily use.',
  },
  {
    title: 'Can I take the tablets together with the medicine that my own doctor prescribed for my blood pressure?',
    text: 'Ask one of our doctors first. A call is free.',
  },
  { title: 'Is it safe during pregnancy?', text: 'No.' },
];

/**
 * defaultOpen is given once as a number and twice as a string, so both forms have to work. The
 * third accordion passes a list of contents where the others pass a text.
 */
function Accordions() {
  const { PRIMARY } = useTheme().DLS.COLOR;
  return (
    <>
      <Accordion items={QUESTIONS} defaultOpen={1} activeBackgroundColor={PRIMARY[100]} />
      <Accordion items={QUESTIONS} pageType="product" multipleOpen defaultOpen="0" />
      <Accordion
        items={[{ title: 'On a report', contents: ['Sleep 8 hours.', 'Drink 3 litres of water.'] }]}
        defaultOpen="0"
        hasReportPageProp
      />
    </>
  );
}

/**
 * The first section uses nearly every part, and its toast shows the argument that onViewAll
 * receives. The second has a long title beside a button, and no actions. The third passes both a
 * title and a greeting; the greeting contains a line break as markup.
 */
const Sections = () => (
  <>
    <Section
      title="Best sellers"
      subtext="Picked by our doctors for what you told them"
      leadingImage={productImage('nutrition/onion-hair-oil')}
      trailingLabel="12"
      ctaButtonText="View All"
      config={{ topMargin: 0 }}
      actions={{ onViewAll: (from) => toast('success', from) }}
    >
      <DashedChip label="The section’s own content" />
    </Section>
    <Section
      title="A title that is too long for its line"
      ctaButtonText="View All"
      dynamicState={{ category: 'hair' }}
      config={{ title: 'SMALL', topMargin: 0, topPadding: 8, backgroundColor: '#FFFFFF' }}
    />
    <Section
      title="Welcome"
      willGreetingApply
      dynamicState={{ greetingMessage: 'Good morning,<br/>Asha' }}
      config={{ topMargin: 0 }}
    />
  </>
);

function Blog() {
  const { SIZE } = useTheme().DLS;
  // Both cards share this callback. The first argument isn't needed, so the toast shows the
  // second, the address of the article.
  const actions = { onReadMore: (_: unknown, url: string) => toast('success', url) };
  return (
    <ScrollView horizontal contentContainerStyle={{ gap: SIZE[2] }}>
      <BlogCard
        id={1}
        image={productImage('nutrition/onion-hair-oil')}
        tag="Hair care"
        title="Oil"
        thumbnailTextContent="Why a head massage helps, and how often to have one."
        blogKey="oil"
        actions={actions}
      />
      <BlogCard
        id={2}
        title="Seven things that your skin would tell you about the monsoon if only it could talk to you"
        thumbnailTextContent={'Humid days, dry offices and rain in between. '.repeat(6)}
        ctaButtonText=""
        actions={actions}
      />
    </ScrollView>
  );
}

/**
 * The two forms take different fields: subtext and image for the plain banner, iconUrl with
 * lineOne and lineTwo for rxCart. In the first, the index pairs each text with a picture, so the
 * two lists must have the same length.
 */
const Banners = () => (
  <>
    <ImageBanner
      bannerData={['Free delivery', 'Made in India', 'Easy returns'].map((subtext, index) => ({
        subtext,
        image: productImage(`nutrition/${['kit', 'cream', 'soap'][index]}`),
      }))}
    />
    <ImageBanner
      rxCart
      bannerData={[
        { iconUrl: productImage('nutrition/tablets'), lineOne: 'Prescribed', lineTwo: 'by doctors' },
        { iconUrl: productImage('nutrition/kit'), lineOne: 'Free refills', lineTwo: 'for a year' },
      ]}
    />
  </>
);

/**
 * config takes width and height as strings with a unit, "55%" and "46px", whereas letterSpacing
 * and textColorOpacity are numbers.
 */
function Chips() {
  const { COLOR } = useTheme().DLS;
  return (
    <>
      <Row>
        <DashedChip label="Sulphate free" />
        <DashedChip label="Free comb" leadingImage={productImage('nutrition/kit')} config={{ textColorOpacity: 0.7 }} />
      </Row>
      <DashedChip
        label="HAIR20"
        config={{
          textColor: COLOR.SUCCESS[500],
          backgroundColor: COLOR.NEUTRALS.WHITE,
          width: '55%',
          height: '46px',
          letterSpacing: 2,
        }}
      />
    </>
  );
}

/**
 * The grid hands the pressed card's state to its callback, from which ctaText is taken: "Talk to a
 * doctor" for the first. GenericBanner returns just its cta string, "REFER", and accepts any
 * content as children.
 */
const CallsToAction = () => (
  <>
    <GenericCTAGrid
      ctaCardData={[
        { state: { ctaText: 'Talk to a doctor', ctaImageUrl: imageUrl('update') } },
        { state: { ctaText: 'Take the hair test', ctaImageUrl: imageUrl('page-error') } },
      ]}
      actions={{ onConsultCardClicked: ({ ctaText }) => toast('success', ctaText) }}
    />
    <GenericBanner cta="REFER" actions={{ onGenericCtaClick: (cta) => toast('success', cta) }}>
      <InfoCard
        image={productImage('nutrition/kit')}
        title={{ text: 'GenericBanner' }}
        subTitle={{ text: 'Any content, to press' }}
      />
    </GenericBanner>
  </>
);

/**
 * Arrow is passed to the button as an element, ready made, so the button decides where it goes.
 * Chevron is given its colour from the theme here.
 */
function Icons() {
  const { COLOR } = useTheme().DLS;
  return (
    <Row>
      <Chevron color={COLOR.PRIMARY[500]} />
      <Button size="sm" icon={<Arrow />}>
        Arrow
      </Button>
      <RightArrowButton />
    </Row>
  );
}

/**
 * The titles name the library's components, not the functions above; where a sample shows several,
 * its title lists them.
 */
export const cards: IChapter = {
  title: 'Cards',
  samples: [
    { title: 'InfoCard', Component: InfoCards },
    { title: 'InfoCardList', Component: InfoCardsInAList },
    { title: 'InfoCardWithButton', Component: InfoCardsWithButtons },
    { title: 'StringComponentV2', Component: Strings },
    { title: 'CheckBoxList', Component: Answers },
    { title: 'Accordion', Component: Accordions },
    { title: 'Section', Component: Sections },
    { title: 'BlogCard', Component: Blog },
    { title: 'ImageBanner', Component: Banners },
    { title: 'DashedChip', Component: Chips },
    { title: 'GenericCTAGrid, GenericCTACard, GenericBanner', Component: CallsToAction },
    { title: 'Chevron, Arrow, RightArrowButton', Component: Icons },
  ],
};
