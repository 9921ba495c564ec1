/*
 * Gathers the small display parts of the library: prices, tags, ratings, pills, check boxes,
 * progress rings, countdowns, accordions and buttons. Most samples put several variants next to
 * each other, from bare defaults to full configuration, with colours taken from the theme. Icons
 * are drawn here as inline SVG addresses, while product pictures come from productImage. Samples
 * that react to presses keep local state, and the chapter at the end lists all components by
 * title.
 */
import { useState } from 'react';
import { ActivityIndicator, View } from 'react-native';

import { showToast } from '@/core/toast';
import Box from '@/lumo/src/components/base/Box';
import ConfigurableButton from '@/lumo/src/components/base/Button';
import FilledCheckBox from '@/lumo/src/components/base/CheckBox';
import IANext from '@/lumo/src/components/base/IANext';
import ImageAndTextList from '@/lumo/src/components/base/ImageAndTextList';
import RadioButton from '@/lumo/src/components/base/RadioButton';
import RightChevron from '@/lumo/src/components/base/RightChevron';
import { AccordianV2 } from '@/lumo/src/components/common/AccordianV2';
import Banner from '@/lumo/src/components/common/Banner';
import CheckBox from '@/lumo/src/components/common/CheckBox';
import CircularProgressBar from '@/lumo/src/components/common/CircularProgressBar';
import ConditionComponent from '@/lumo/src/components/common/ConditionComponent';
import CountDownTimmer from '@/lumo/src/components/common/CountDownTimmer';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Pill from '@/lumo/src/components/common/Pill';
import { PillsV2 } from '@/lumo/src/components/common/PillsV2';
import PricingSummary from '@/lumo/src/components/common/PricingSummary';
import Ratings from '@/lumo/src/components/common/Ratings';
import Star from '@/lumo/src/components/common/Star';
import Tag from '@/lumo/src/components/common/Tag';
import Typography from '@/lumo/src/components/common/Typography';
import { useTheme } from '@/lumo/src/theme';

import { productImage } from '../../productImage';
import { Row } from '../../Row';
import type { IChapter } from '../../types';

/**
 * The discount text is passed in and not worked out from the prices, so the two have to be kept in
 * step by hand: 1499 less 1199 is the 300 of 'Save ₹ 300', and 20% off 599 is 479.2, given as 479.
 * The view 120 wide squeezes the last summary to show how it behaves in a narrow place.
 */
const Prices = () => (
  <>
    <PricingSummary actualPrice={599} discountedPrice={479} discountText="20% OFF" />
    <PricingSummary actualPrice={349} />
    <PricingSummary actualPrice={199} isFree pricingVariantConfig={{ discountPriceVariant: 'body-base-bold' }} />
    <PricingSummary
      actualPrice={1499}
      discountedPrice={1199}
      discountText="Save ₹ 300"
      pricingVariantConfig={{ discountPriceVariant: 'body-base-bold', actualPriceVariant: 'tag-regular' }}
    />
    <PricingSummary actualPrice={2499} discountedPrice={1999} discountText="20% OFF" config={{ size: 'LARGE' }} />
    <View style={{ width: 120 }}>
      <PricingSummary actualPrice={2499} discountedPrice={1999} discountText="Members save 20%" />
    </View>
  </>
);

function Tags() {
  const { CATEGORY, SUCCESS } = useTheme().DLS.COLOR;
  return (
    <Row>
      <Tag label="Bestseller" />
      <Tag label="Save ₹ 120" textColor={SUCCESS[500]} backgroundColor={SUCCESS[100]} />
      <Tag label="Hair" textColor={CATEGORY('hair')[500]} backgroundColor={CATEGORY('hair')[100]} />
      <Tag label="A label longer than a tag may be" />
    </Row>
  );
}

/**
 * A rating may be a number or a string. The string form keeps a trailing zero: the number 4.0
 * would print as 4, while "4.0" stays as written.
 */
function Badges() {
  const { SUCCESS } = useTheme().DLS.COLOR;
  return (
    <Row>
      <Ratings rating={4.5} />
      <Ratings rating="4.0" backgroundColor={SUCCESS[500]} />
    </Row>
  );
}

function Stars() {
  const { COLOR, SIZE } = useTheme().DLS;
  return (
    <Row>
      <Star />
      <Star width={SIZE[4]} height={SIZE[4]} />
      <Star width={SIZE[4]} height={SIZE[4]} color={COLOR.NEUTRALS.WHITE} backGroundColor={COLOR.PRIMARY[500]} />
    </Row>
  );
}

/** The address of a small drawing. */
const icon = (path: string, look: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><path d="${path}" ${look}/></svg>`)}`;
/**
 * Attributes for drawings made of strokes; fill="none" keeps the open paths from being filled as
 * areas. The '#' of the colour would start a fragment in a raw data address, but icon encodes the
 * whole drawing, which turns it into %23.
 */
const line = 'fill="none" stroke="#212121" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round"';

const STAR = icon('M12 2L15 9L22 9.6L16.7 14.3L18.3 21.5L12 17.7L5.7 21.5L7.3 14.3L2 9.6L9 9Z', 'fill="#FFEC6B"');
const TICK = icon('M5 12.5L10 17.5L19 7.5', line);
/**
 * Starts at the tip (12, 3), curves down to (18, 14), takes a half circle of radius 6 through the
 * bottom at y = 20 to (6, 14), and curves back to the tip.
 */
const DROP = icon('M12 3C16 8 18 11 18 14A6 6 0 0 1 6 14C6 11 8 8 12 3Z', line);
/**
 * In SVG y grows downwards, so the middle point at y = 9 between two at 15 points up, and the one
 * at 15 between two at 9 points down.
 */
const ARROWS = { arrowUp: icon('M6 15L12 9L18 15', line), arrowDown: icon('M6 9L12 15L18 9', line) };

function Pills() {
  const { PRIMARY, SUCCESS } = useTheme().DLS.COLOR;
  return (
    <Row>
      <Pill text="4.8" color={PRIMARY[500]} icon={STAR} />
      <Pill text="₹ 500" color={SUCCESS[500]} />
      <Pill text="10% cashback" color={SUCCESS[500]} pillStyles={{ width: 'auto', paddingHorizontal: 8 }} />
    </Row>
  );
}

/**
 * Only the first item has an icon, and the second carries bold markup in its title, so the list
 * covers pills with and without a picture as well as formatted text.
 */
const CONCERNS = [
  { id: 'hair', title: 'Hair fall', icon: DROP },
  { id: 'skin', title: 'Acne <b>and</b> marks' },
  { id: 'sleep', title: 'Sleep' },
  { id: 'weight', title: 'Weight management' },
];

function Concerns() {
  // Keeps the whole item and not just its id. The setter is passed directly as onPillClicked, so
  // the clicked item arrives as its argument and becomes the active one.
  const [activeItem, setActiveItem] = useState(CONCERNS[0]);
  return <PillsV2 data={CONCERNS} activeItem={activeItem} actions={{ onPillClicked: setActiveItem }} />;
}

function CheckBoxes() {
  const { COLOR } = useTheme().DLS;
  // One flag drives the first five boxes, while the last is fixed as unchecked and takes no
  // config, to show the defaults. The boxes get no handler; the pressable around them does the
  // toggling and reports the state to screen readers. The row's minimum height of 44 keeps the
  // press area large enough for a finger.
  const [isChecked, setIsChecked] = useState(true);
  const config = {
    outerSquareCheckedColor: COLOR.PRIMARY[500],
    outerSquareUncheckedColor: COLOR.TEXT.SECONDARY_TEXT,
    innerSquareCheckedColor: COLOR.PRIMARY[500],
  };
  // When unchecked, the && yields false instead of a style object. React Native ignores false
  // among styles, so the fill is simply absent; the star inside this box appears under the same
  // condition.
  const filled = { ...config, outerSquareStyle: isChecked && { backgroundColor: COLOR.PRIMARY[500] } };
  // Rounds the outer and the inner square alike, which makes the check box look like a radio
  // button.
  const round = { ...config, outerSquareStyle: { borderRadius: 16 }, innerSquareStyle: { borderRadius: 8 } };
  return (
    <CustomPressable accessibilityRole="checkbox" aria-checked={isChecked} onPress={() => setIsChecked(!isChecked)}>
      <Box direction="row" gap={2} style={{ alignItems: 'center', minHeight: 44 }}>
        <CheckBox state={{ isChecked }} config={config} image={TICK} />
        <CheckBox state={{ isChecked }} config={filled}>
          {isChecked && <Star width={10} height={10} color={COLOR.NEUTRALS.WHITE} />}
        </CheckBox>
        <FilledCheckBox state={{ isChecked }} config={config} />
        <FilledCheckBox state={{ isChecked }} config={round} />
        <FilledCheckBox state={{ isChecked }} config={config} image={TICK} />
        <CheckBox state={{ isChecked: false }} />
        <Typography variant="body-base-regular">Press to change</Typography>
      </Box>
    </CustomPressable>
  );
}

/**
 * Each text is at once key, value and label of its radio item, so no two may be equal. The isLast
 * test also compares texts: a repeat of 'Other' further up would be marked as last too.
 */
const REASONS = [
  'Ordered by mistake',
  'Found a better price',
  'The delivery takes longer than I can wait for it',
  'Other',
];

function Reasons() {
  const { COLOR } = useTheme().DLS;
  const [reason, setReason] = useState(REASONS[0]);
  return (
    <RadioButton.Group value={reason} onValueChange={setReason}>
      {REASONS.map((text) => (
        <RadioButton.Item key={text} value={text} color={COLOR.SUCCESS[500]} isLast={text === REASONS.at(-1)}>
          <Typography variant="body-base-regular">{text}</Typography>
        </RadioButton.Item>
      ))}
    </RadioButton.Group>
  );
}

function Rings() {
  const { COLOR, SIZE } = useTheme().DLS;
  // Drives the first ring only. The remainder by 9 walks through 0 to 8 and then starts over, so 7
  // goes to 8, 8 goes to 0, and the value never exceeds the ring's maxValue of 8. The last ring
  // has 0 for both value and maxValue, the case where a plain division of the two would give NaN.
  const [done, setDone] = useState(3);
  return (
    <CustomPressable onPress={() => setDone((done + 1) % 9)}>
      <Row>
        <CircularProgressBar value={done} maxValue={8} valueSuffix="/8" />
        <CircularProgressBar value={80} valueSuffix="%" duration={1500} radius={SIZE[5]} activeStrokeWidth={11} />
        <CircularProgressBar
          value={60}
          valueSuffix="%"
          radius={SIZE[6]}
          activeStrokeColor={COLOR.NEUTRALS.WHITE}
          inActiveStrokeColor={COLOR.PRIMARY[500]}
          inActiveStrokeOpacity={1}
          inActiveStrokeWidth={SIZE[3]}
          circleBackgroundColor={COLOR.PRIMARY[400]}
          progressValueColor={COLOR.NEUTRALS.WHITE}
        />
        <CircularProgressBar
          value={75}
          radius={SIZE[5]}
          activeStrokeColor={COLOR.PRIMARY[500]}
          activeStrokeSecondaryColor={COLOR.WARNING[400]}
          showProgressValue={false}
          title="Week 3"
          titleColor={COLOR.PRIMARY[500]}
        />
        <CircularProgressBar value={100} radius={20} inActiveStrokeWidth={14} activeStrokeColor={COLOR.ERROR[500]}>
          <Star width={12} height={12} />
        </CircularProgressBar>
        <CircularProgressBar value={0} maxValue={0} radius={20} inActiveStrokeWidth={14} showProgressValue={false} />
      </Row>
    </CustomPressable>
  );
}

/**
 * Lengths in milliseconds, to be added to Date.now(): 60 × 1000 for a minute and 24 × 60 minutes
 * for a day.
 */
const [MINUTE, DAY] = [60_000, 86_400_000];

function CountDowns() {
  const { COLOR } = useTheme().DLS;
  // Read once, on the first render, through the initialiser function. Calling Date.now() in the
  // body would move all end times forward at each render, for instance when isOver changes.
  const [now] = useState(() => Date.now());
  const [isOver, setIsOver] = useState(false);
  // As 250 minutes are 4 hours and 10 minutes, the first timer starts at 2 days, 4 hours and 10
  // minutes, and the second at 4 hours and 10 minutes. The last runs for MINUTE / 4, which is 15
  // seconds, so its end can be watched. It hands its result straight to setIsOver, and the two
  // opposite conditions then swap the timer for the text.
  return (
    <>
      <CountDownTimmer timestamp={now + 2 * DAY + 250 * MINUTE} />
      <CountDownTimmer timestamp={now + 250 * MINUTE} hideSeconds text={{ hour: ' hours', min: ' minutes' }} />
      <Box padding={1} style={{ alignSelf: 'flex-start', backgroundColor: COLOR.PRIMARY[500] }}>
        <CountDownTimmer
          timestamp={now + 10 * MINUTE}
          icon={DROP}
          timerText="Offer ends in"
          config={{ color: COLOR.TEXT.YELLOW_TEXT }}
        />
      </Box>
      <ConditionComponent value={!isOver}>
        <CountDownTimmer timestamp={now + MINUTE / 4} actions={{ onFinishCountDown: setIsOver }} />
      </ConditionComponent>
      <ConditionComponent value={isOver}>
        <Typography variant="tag-bold">Time is up</Typography>
      </ConditionComponent>
    </>
  );
}

/**
 * The first two take a title object and the pair of arrows. The third uses hasReportPage with a
 * name and an icon instead, and gets neither title nor images.
 */
function Accordions() {
  const { TEXT } = useTheme().DLS.COLOR;
  return (
    <View>
      <AccordianV2 title={{ text: 'How do I <b>use</b> it?' }} images={ARROWS}>
        <Typography variant="body-base-regular">Massage a few drops into the scalp, twice a week.</Typography>
      </AccordianV2>
      <AccordianV2
        title={{ text: 'A question that is longer than one line of a small phone can hold', color: TEXT.BRAND_TEXT }}
        images={ARROWS}
        stylesConfig={{ container: { marginTop: 0, borderRadius: 2 }, content: { paddingTop: 0 } }}
      >
        <Typography variant="body-base-regular">Its answer.</Typography>
      </AccordianV2>
      <AccordianV2 hasReportPage name="Scalp health" icon={productImage('nutrition/scalp-serum')}>
        <Typography variant="body-base-regular">Dry, with some flakes. It gets better within six weeks.</Typography>
      </AccordianV2>
    </View>
  );
}

const Picture = () => <Banner media={{ url: productImage('nutrition/daily-vitamins') }} />;

function Buttons() {
  const { COLOR } = useTheme().DLS;
  // One handler object serves the buttons, but IANext expects the name onButtonPress, so the
  // function is handed over under that key there. The button with the spinner is disabled and has
  // no actions; its label is an element, which shows that a label need not be a string.
  const actions = { onButtonClicked: () => showToast({ type: 'good', text1: 'Pressed' }) };
  const filled = { buttonBackgroundColor: COLOR.PRIMARY[500], fontColor: COLOR.NEUTRALS.WHITE };
  return (
    <>
      <ConfigurableButton actions={actions} />
      <ConfigurableButton label="Submit" config={{ ...filled, buttonBorderRadius: '24px' }} actions={actions} />
      <ConfigurableButton
        label="Half as wide, small"
        config={{ ...filled, buttonWidth: 50, buttonPaddingTop: 8, buttonPaddingBottom: 8, variant: 'cta-label-sm' }}
        actions={actions}
      />
      <ConfigurableButton
        label={<ActivityIndicator color={COLOR.NEUTRALS.WHITE} />}
        config={{ ...filled, isDisabled: true }}
      />
      <Row>
        <IANext state={{}} actions={{ onButtonPress: actions.onButtonClicked }} />
        <IANext state={{ isDisabled: true }} actions={{}} />
        <RightChevron />
        <RightChevron size={16} color={COLOR.PRIMARY[500]} />
      </Row>
    </>
  );
}

/**
 * The picture name comes from the first word of the label in lower case: 'Curry leaf' gives
 * 'nutrition/curry-oil'. Cutting at the first space also keeps the markup of 'Vitamin <b>E</b>'
 * out of the name, which becomes 'nutrition/vitamin-oil'. The array index serves as id, so ids run
 * from 0 to 3.
 */
const INGREDIENTS = ['Onion', 'Bhringraj', 'Vitamin <b>E</b>', 'Curry leaf'].map((label, id) => ({
  id,
  label,
  image: productImage(`nutrition/${label.split(' ')[0]!.toLowerCase()}-oil`),
}));

const Ingredients = () => <ImageAndTextList data={INGREDIENTS} />;

export const labels: IChapter = {
  title: 'Labels',
  samples: [
    { title: 'PricingSummary', Component: Prices },
    { title: 'Tag', Component: Tags },
    { title: 'Ratings', Component: Badges },
    { title: 'Star', Component: Stars },
    { title: 'Pill', Component: Pills },
    { title: 'PillsV2', Component: Concerns },
    { title: 'CheckBox, CheckBox of the second set, Box', Component: CheckBoxes },
    { title: 'RadioButton.Group', Component: Reasons },
    { title: 'CircularProgressBar', Component: Rings },
    { title: 'CountDownTimmer, ConditionComponent', Component: CountDowns },
    { title: 'AccordianV2', Component: Accordions },
    { title: 'Banner', Component: Picture },
    { title: 'Button of the second set, IANext, RightChevron', Component: Buttons },
    { title: 'ImageAndTextList', Component: Ingredients },
  ],
};
