/*
 * Gathers samples of text inputs, drop-downs, marks, buttons, tabs, clamped texts and loading
 * placeholders. Each sample is a component without props that keeps what the user enters or
 * presses in its own state, so samples do not affect one another. Within a sample, one state often
 * drives several widgets at once, which lets their looks be compared side by side. The exported
 * chapter lists the components with their titles.
 */
import { useState } from 'react';
import { Controller, useForm } from 'react-hook-form';
import { View } from 'react-native';

import { imageUrl } from '@/config/origins';
import { toast } from '@/core/toast';
import CloseIcon from '@/lumo/src/components/common/CloseIcon';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import ThemedTextInput from '@/lumo/src/components/common/ThemedTextInput';
import Button from '@/lumo/src/components/core/Button';
import CheckBoxIcon from '@/lumo/src/components/core/CheckBoxIcon';
import ClampedText from '@/lumo/src/components/core/ClampedText';
import CustomTextInput from '@/lumo/src/components/core/CustomTextInput';
import DropDown from '@/lumo/src/components/core/DropDown';
import EmptyLoading from '@/lumo/src/components/core/EmptyLoading';
import IconButton from '@/lumo/src/components/core/IconButton';
import OptimizedImage, { IMAGE_SIZES } from '@/lumo/src/components/core/OptimizedImage';
import RadioIcon from '@/lumo/src/components/core/RadioIcon';
import Shimmer from '@/lumo/src/components/core/Shimmer';
import TabView from '@/lumo/src/components/core/TabView';
import Typography, { TypographyVariants } from '@/lumo/src/components/core/Typography';
import useThemedStyles, { type ICoreTheme } from '@/lumo/src/components/core/useThemedStyles';
import VariantTextInput from '@/lumo/src/components/core/VariantTextInput';
import { useTheme } from '@/lumo/src/theme';
import { EMAIL_REGEX } from '@/lumo/src/utils/validation';

import { Row } from '../../Row';
import type { IChapter } from '../../types';

function TextInputs() {
  // With mode 'onChange' the pattern rule runs at each keystroke. The default mode checks on
  // submit, and as nothing here submits, the error would then never show. An empty value skips the
  // pattern, so clearing the field also clears the message. In render, onChange is split from the
  // other field props because the input reports its text through onChangeText.
  const { control } = useForm({ mode: 'onChange', defaultValues: { email: '' } });
  return (
    <>
      <Controller
        control={control}
        name="email"
        rules={{ pattern: { value: EMAIL_REGEX, message: 'Please enter a valid email' } }}
        render={({ field: { onChange, ...field }, fieldState: { error } }) => (
          <View>
            <ThemedTextInput
              label="Email"
              hint="We send the invoice to it"
              placeholder="asha@example.com"
              keyboardType="email-address"
              autoCapitalize="none"
              {...field}
              onChangeText={onChange}
              error={error?.message}
            />
          </View>
        )}
      />
      <View>
        <ThemedTextInput label="Pincode" defaultValue="5600" error="Enter your 6 digit Pincode" />
      </View>
      <View>
        <ThemedTextInput
          label="Address"
          defaultValue="Flat 402, Lakeview Residency, 14th Cross Road, Indiranagar 2nd Stage"
        />
      </View>
      <View>
        <ThemedTextInput label="Phone Number" defaultValue="98765 43210" editable={false} />
      </View>
      <View>
        <ThemedTextInput label="Your Message" placeholder="How can we help?" multiline numberOfLines={4} />
      </View>
    </>
  );
}

/**
 * A style factory: useThemedStyles calls it with the theme and hands back the result as the first
 * item of a tuple. BRAND is a function that takes a palette name and returns the shades, so it
 * must be called before a shade is picked.
 */
const box = ({ COLORS, SIZE }: ICoreTheme) => ({
  borderRadius: SIZE[1],
  backgroundColor: COLORS.BRAND('primary')[100],
});

function OtherTextInputs() {
  const [styles] = useThemedStyles(box);
  return (
    <>
      <View style={styles}>
        <VariantTextInput
          variant={TypographyVariants.SUBHEADING_BOLD}
          accessibilityLabel="Search"
          placeholder="In a box of its caller"
        />
      </View>
      <CustomTextInput placeholder="Set a Custom Reminder" />
    </>
  );
}

/**
 * Label and value are the same string, so the selected value can be read as it stands. The last
 * option is long on purpose of layout, to show how a wide entry fits.
 */
const CONCERNS = {
  label: 'Concern',
  options: ['Hair fall', 'Dandruff', 'Grey hair', 'A dry and itchy scalp that comes back every winter'].map(
    (label) => ({ label, value: label }),
  ),
};

function DropDowns() {
  // Both drop-downs with options share this value, so a choice in one shows in the other: pick
  // 'Dandruff' in the first, and the filter below changes too. The third has an empty option list
  // and neither value nor onSelect, so it stands apart from this state.
  const [concern, setConcern] = useState('');
  return (
    <>
      <DropDown config={CONCERNS} value={concern} onSelect={setConcern} />
      <Row>
        <DropDown config={CONCERNS} dropdownType="FILTER" value={concern} onSelect={setConcern} />
        <DropDown config={{ label: 'Language', options: [] }} dropdownType="FILTER" />
      </Row>
    </>
  );
}

function Marks() {
  const { SUCCESS } = useTheme().DLS.COLOR;
  // One flag feeds all five icons, some of them inverted. At the start the first radio and the
  // first and third check boxes are on; a press turns these off and the other two on. The icons
  // receive no press handler, so the surrounding pressable carries both the press and the state
  // told to screen readers.
  const [isOn, setIsOn] = useState(true);
  return (
    <CustomPressable accessibilityRole="switch" aria-checked={isOn} onPress={() => setIsOn(!isOn)}>
      <Row>
        <RadioIcon isChecked={isOn} />
        <RadioIcon isChecked={!isOn} />
        <CheckBoxIcon isChecked={isOn} />
        <CheckBoxIcon isChecked={!isOn} />
        <CheckBoxIcon isChecked={isOn} fill={SUCCESS[500]} />
        <Typography variant={TypographyVariants.BODY_BASE_REGULAR}>Press to change</Typography>
      </Row>
    </CustomPressable>
  );
}

/**
 * Without 'as const' the items would widen to string and no longer fit a size prop that takes only
 * certain names. The same names are shown as button labels.
 */
const SIZES = ['large', 'medium', 'small'] as const;

function Buttons() {
  // Starts as true so that the loading look is seen at once. Any of the six buttons above, two
  // variants in three sizes, toggles it, and the two Submit buttons that take isLoading follow.
  // The disabled Submit does not depend on it.
  const [isLoading, setIsLoading] = useState(true);
  return (
    <>
      {(['primary', 'secondary'] as const).map((variant) => (
        <Row key={variant}>
          {SIZES.map((size) => (
            <Button key={size} label={size} variant={variant} size={size} onPress={() => setIsLoading(!isLoading)} />
          ))}
        </Row>
      ))}
      <Row>
        <Button label="Submit" size="medium" isLoading={isLoading} />
        <Button label="Submit" size="medium" variant="secondary" isLoading={isLoading} />
        <Button label="Submit" size="medium" disabled />
        <IconButton accessibilityLabel="Clear" onPress={() => toast('success', 'Cleared')}>
          <CloseIcon size={24} />
        </IconButton>
      </Row>
    </>
  );
}

const ANSWER =
  'Hair fall after a fever is common, and it mostly stops by itself within three to six months. Eat enough protein, ' +
  'have your iron and vitamin D checked, and wash your hair with a mild shampoo. See a doctor when bald patches show.';

function Texts() {
  // The theme's COLORS comes back as the second tuple item and is needed below, where fadeColor
  // must be the same shade as this background so that the fade blends into the box. Inside the
  // factory it is renamed to colors, to keep it apart from the outer constant declared by this
  // very statement.
  const [styles, { COLORS }] = useThemedStyles(({ SIZE, COLORS: colors }) => ({
    padding: SIZE[2],
    backgroundColor: colors.BRAND('secondary')[500],
  }));
  return (
    <>
      <ClampedText variant={TypographyVariants.BODY_BASE_REGULAR} numberOfLines={3}>
        {ANSWER}
      </ClampedText>
      <View style={styles}>
        <ClampedText
          variant={TypographyVariants.BODY_BASE_REGULAR}
          numberOfLines={2}
          fadeColor={COLORS.BRAND('secondary')[500]}
        >
          {ANSWER}
        </ClampedText>
      </View>
      <ClampedText variant={TypographyVariants.BODY_BASE_REGULAR} numberOfLines={2}>
        A short text stays whole.
      </ClampedText>
    </>
  );
}

/**
 * Builds a new component type on each call, with the text held in its closure. It must therefore
 * be called outside of rendering, as TABS does: a call during render would give React a new type
 * each time, and the page would remount and lose its count. The count also reveals whether a page
 * keeps its state while another tab is open.
 */
const page = (text: string) =>
  function Page() {
    const [count, setCount] = useState(0);
    return (
      <View style={{ padding: 16, gap: 16 }}>
        <Typography variant={TypographyVariants.BODY_BASE_REGULAR}>{text}</Typography>
        <Button label={`Pressed ${count} times`} size="medium" onPress={() => setCount(count + 1)} />
      </View>
    );
  };

const TABS = [
  { key: 'questions', title: 'Questions', component: page('What others ask, and what doctors answer.') },
  { key: 'experts', title: 'Experts', component: page('Doctors for hair, skin and sleep.') },
  { key: 'chat', title: 'Chats', component: page('Your talks with doctors.') },
];

/**
 * The index 1 opens 'Experts' first. onTabChange reports a position in the same array, so
 * TABS[index] gives the title for the toast, for example 2 gives 'Chats'.
 */
const Tabs = () => (
  <View style={{ height: 180 }}>
    <TabView tabs={TABS} initialIndex={1} onTabChange={(index) => toast('success', TABS[index]!.title)} />
  </View>
);

const Loading = () => (
  <>
    <Row>
      <Shimmer width={48} height={48} />
      <Shimmer width="60%" height={24} />
    </Row>
    <EmptyLoading />
  </>
);

const Picture = () => (
  <OptimizedImage
    size={IMAGE_SIZES.FULL}
    source={{ uri: imageUrl('logo') }}
    resizeMode="contain"
    customStyles={{ height: 56 }}
  />
);

export const fields: IChapter = {
  title: 'Fields',
  samples: [
    { title: 'ThemedTextInput', Component: TextInputs },
    { title: 'VariantTextInput, CustomTextInput', Component: OtherTextInputs },
    { title: 'DropDown', Component: DropDowns },
    { title: 'RadioIcon, CheckBoxIcon', Component: Marks },
    { title: 'Button and IconButton of core', Component: Buttons },
    { title: 'TabView', Component: Tabs },
    { title: 'ClampedText', Component: Texts },
    { title: 'Shimmer, EmptyLoading', Component: Loading },
    { title: 'OptimizedImage of core', Component: Picture },
  ],
};
