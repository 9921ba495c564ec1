/*
 * Samples of bottom sheets, menus, radio buttons, icons, pickers and other small controls,
 * gathered into one chapter. Sheets are shown through a helper that owns the open flag and hands
 * the matching props to a render function, so the sheet samples need no state of their own.
 * Controls whose value is held outside them get a small component with local state. Text layout
 * and the input field are shared by several samples, and the chapter object at the end ties titles
 * to components.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, TextInput, View } from 'react-native';

import { toast } from '@/core/toast';
import BaseBottomSheet from '@/lumo/src/components/common/BaseBottomSheet';
import DelayedBottomSheet from '@/lumo/src/components/common/BottomSheet';
import Button from '@/lumo/src/components/common/Button';
import CloseIcon from '@/lumo/src/components/common/CloseIcon';
import CustomMaterialMenu from '@/lumo/src/components/common/CustomMaterialMenu';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import DownArrow from '@/lumo/src/components/common/DownArrow';
import InfoIcon from '@/lumo/src/components/common/InfoIcon';
import Loading from '@/lumo/src/components/common/Loading';
import PlainRadioButton from '@/lumo/src/components/common/PlainRadioButton';
import RadioButton from '@/lumo/src/components/common/RadioButton';
import TruckImage from '@/lumo/src/components/common/TruckImage';
import Typography from '@/lumo/src/components/common/Typography';
import {
  BottomSheet,
  CheckBox,
  CollapsibleCard,
  ColorPicker,
  type IconName,
  IconPicker,
  ModalInput,
  RadioGroup,
  Separator,
  Tag,
} from '@/lumo/src/components/kit';
import { useTheme } from '@/lumo/src/theme';

import { Row } from '../../Row';
import type { IChapter } from '../../types';

/**
 * Turns SVG shapes into a data address, so no image has to be fetched. The encoding is needed
 * because the markup contains characters with a meaning in an address: the # of a colour would
 * otherwise begin a fragment and cut the picture off, while encoded '#fff' becomes '%23fff'.
 * Shapes are drawn on a 24 by 24 grid.
 */
const picture = (shapes: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24">${shapes}</svg>`)}`;
/**
 * A filled circle with two crossing strokes, used as the crossIcon of the sheets that show a close
 * button.
 */
const CROSS = picture('<circle cx="12" cy="12" r="12" fill="#fff"/><path d="M8 8l8 8M16 8l-8 8" stroke="#212121"/>');
/**
 * Three dots in a column, used as the picture of the icon menu.
 */
const DOTS = picture('<circle cx="12" cy="5" r="2"/><circle cx="12" cy="12" r="2"/><circle cx="12" cy="19" r="2"/>');

/**
 * The props that the opener hands to a sheet. Their names match those of the sheet components, so
 * a sample can spread them as they are.
 */
interface SheetProps {
  visible: boolean;
  onBackdropPress: () => void;
  onBackButtonPress: () => void;
}

/**
 * Draws a button and keeps the open flag for whatever sheet the children function returns. The
 * function is called at every render, also while closed, so the sheet stays mounted and learns of
 * opening and closing through visible alone. Backdrop and back button share one close handler.
 */
function Opener({ label, children }: { label: string; children: (sheet: SheetProps) => ReactNode }) {
  const [visible, setVisible] = useState(false);
  const close = () => setVisible(false);
  return (
    <>
      <Button size="md" variant="secondary" onPress={() => setVisible(true)}>
        {label}
      </Button>
      {children({ visible, onBackdropPress: close, onBackButtonPress: close })}
    </>
  );
}

/**
 * Common inner layout of the sheets: a bold title with optional content below, spaced by the
 * theme. With no children it shows the title alone.
 */
function Padded({ title, children }: { title: string; children?: ReactNode }) {
  const { SIZE } = useTheme().DLS;
  return (
    <View style={{ padding: SIZE[2], gap: SIZE[2] }}>
      <Typography variant="heading-sm-bold">{title}</Typography>
      {children}
    </View>
  );
}

const STATES = ['Assam', 'Bihar', 'Goa', 'Gujarat', 'Haryana', 'Karnataka', 'Kerala', 'Odisha', 'Punjab', 'Sikkim'];
/**
 * Two names for each state, so the 10 states give 20 rows, from 'Assam North' to 'Sikkim South'.
 * The names are distinct, which lets the list use them as keys.
 */
const STATE_AND_DISTRICTS = STATES.flatMap((state) => [`${state} North`, `${state} South`]);

/**
 * Scrolls by itself, since 20 rows can be taller than the sheet that holds them. The title is
 * inside the scroll view and moves away with the rows.
 */
const DistrictList = () => (
  <ScrollView>
    <Padded title="Where do you live?">
      {STATE_AND_DISTRICTS.map((name) => (
        <Typography key={name} variant="subheading-regular">
          {name}
        </Typography>
      ))}
    </Padded>
  </ScrollView>
);

/**
 * The input is uncontrolled: no value or change handler is passed, so the typed text lives in the
 * field alone and is lost when it unmounts. The label is also given as aria-label, because a
 * placeholder is no longer visible once something is typed.
 */
function Field({ label }: { label: string }) {
  const { BORDER_RADIUS, COLOR, SIZE, STROKE } = useTheme().DLS;
  return (
    <TextInput
      aria-label={label}
      placeholder={label}
      placeholderTextColor={COLOR.TEXT.SECONDARY_TEXT}
      style={{
        padding: SIZE[1.5],
        borderWidth: STROKE[2],
        borderColor: COLOR.NEUTRALS.TEXT_FIELD_STROKE,
        borderRadius: BORDER_RADIUS[1],
      }}
    />
  );
}

/**
 * Two sheets driven by one number: 0 is closed, 1 shows the first and 2 the second. Continue moves
 * from 1 to 2, which hides the first sheet and shows the second in the same update, so both are
 * never asked to be visible together.
 */
function NextSheet() {
  const [step, setStep] = useState(0);
  // Either sheet closes to 0, not to the step before, so leaving the second does not bring back
  // the first.
  const close = () => setStep(0);
  return (
    <>
      <Button size="md" variant="secondary" onPress={() => setStep(1)}>
        One after the other
      </Button>
      <BaseBottomSheet visible={step === 1} onBackdropPress={close} onBackButtonPress={close}>
        <Padded title="Enter your number">
          <Button fullWidth onPress={() => setStep(2)}>
            Continue
          </Button>
        </Padded>
      </BaseBottomSheet>
      <BaseBottomSheet visible={step === 2} onBackdropPress={close} onBackButtonPress={close}>
        <Padded title="Enter the code" />
      </BaseBottomSheet>
    </>
  );
}

/**
 * In the nested sample the Delete opener sits in the content of the outer sheet and has a flag of
 * its own. Closing the inner sheet therefore leaves the outer one open. The sheet props are spread
 * first in these samples, and what differs, such as the close icon or the hidden dash, is added
 * after them.
 */
const BaseBottomSheets = () => (
  <Row>
    <Opener label="With a close button">
      {(sheet) => (
        <BaseBottomSheet {...sheet} crossIcon={CROSS} showDash={false}>
          <Padded title="Price details">
            <Typography variant="body-base-regular">Free delivery on orders above ₹ 499</Typography>
          </Padded>
        </BaseBottomSheet>
      )}
    </Opener>
    <Opener label="Long">
      {(sheet) => (
        <BaseBottomSheet {...sheet} crossIcon={CROSS}>
          <DistrictList />
        </BaseBottomSheet>
      )}
    </Opener>
    <Opener label="With a field">
      {(sheet) => (
        <BaseBottomSheet {...sheet}>
          <Padded title="Login to continue">
            <Field label="Mobile number" />
            <Button fullWidth onPress={() => toast('success', 'Code sent')}>
              Send the code
            </Button>
          </Padded>
        </BaseBottomSheet>
      )}
    </Opener>
    <Opener label="One inside the other">
      {(sheet) => (
        <BaseBottomSheet {...sheet}>
          <Padded title="Your addresses">
            <Opener label="Delete">
              {(inner) => (
                <BaseBottomSheet {...inner}>
                  <Padded title="Delete this address?" />
                </BaseBottomSheet>
              )}
            </Opener>
          </Padded>
        </BaseBottomSheet>
      )}
    </Opener>
    <NextSheet />
  </Row>
);

/**
 * Paints a theme background behind the padded title. The samples of the bare sheets use it, while
 * those of BaseBottomSheet put the padded content in directly.
 */
function WhitePanel({ title }: { title: string }) {
  const { COLOR } = useTheme().DLS;
  return (
    <View style={{ backgroundColor: COLOR.BACKGROUND[500] }}>
      <Padded title={title} />
    </View>
  );
}

/**
 * The same panel in two components that are both exported as a bottom sheet: one from the kit, the
 * other imported here under the name DelayedBottomSheet to keep them apart.
 */
const BareSheets = () => (
  <Row>
    <Opener label="BottomSheet">
      {(sheet) => (
        <BottomSheet {...sheet}>
          <WhitePanel title="At once" />
        </BottomSheet>
      )}
    </Opener>
    <Opener label="Delayed BottomSheet">
      {(sheet) => (
        <DelayedBottomSheet {...sheet}>
          <WhitePanel title="A moment later" />
        </DelayedBottomSheet>
      )}
    </Opener>
  </Row>
);

/**
 * Shared by both menus. The label doubles as the id, so labels must stay distinct.
 */
const MENU_ITEMS = ['Know More', 'Book Again'].map((label) => ({
  id: label,
  label,
  // Each action closes over its own label, so the toast names the item that was chosen.
  action: () => toast('success', label),
}));

/**
 * The same items behind two kinds of trigger: a coloured text and an icon.
 */
function Menus() {
  const { COLOR } = useTheme().DLS;
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }}>
      <CustomMaterialMenu
        menu={{ menuText: 'Sort by', textStyle: { color: COLOR.PRIMARY[500] } }}
        menuItems={MENU_ITEMS}
      />
      <CustomMaterialMenu menu={{ isIcon: true, iconUrl: DOTS }} menuItems={MENU_ITEMS} />
    </View>
  );
}

/**
 * One boolean stands for two exclusive choices: Home is checked when it is true and Office when it
 * is false, so exactly one of them is checked at any time. A third choice would need another kind
 * of state.
 */
function RadioButtons() {
  const { COLOR, SIZE } = useTheme().DLS;
  const [isHome, setIsHome] = useState(true);
  // Rebuilt at each render, so the checked flags follow the state. The round buttons and the
  // full-width rows below are both drawn from this list and therefore change together, whichever
  // is pressed.
  const choices = [
    { label: 'Home', isChecked: isHome, choose: () => setIsHome(true) },
    { label: 'Office', isChecked: !isHome, choose: () => setIsHome(false) },
  ];
  // PlainRadioButton gets no handler here, so the row around it takes the press and carries the
  // radio role and checked state for assistive technology. RadioButton receives its own onClick
  // instead, once with default looks and once with colour and sizes set.
  return (
    <>
      <Row>
        {choices.map(({ label, isChecked, choose }) => (
          <Row key={label}>
            <RadioButton state={{ isChecked }} actions={{ onClick: choose }} />
            <RadioButton
              state={{
                isChecked,
                checkedColor: COLOR.PRIMARY[500],
                innerCircleSize: 10,
                outerCircleSize: 20,
                opacity: 1,
              }}
              actions={{ onClick: choose }}
            />
            <Typography variant="body-base-regular">{label}</Typography>
          </Row>
        ))}
      </Row>
      {choices.map(({ label, isChecked, choose }) => (
        <CustomPressable
          key={label}
          accessibilityRole="radio"
          aria-checked={isChecked}
          style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: SIZE[5.5] }}
          onPress={choose}
        >
          <Typography variant="body-base-regular">{label}</Typography>
          <PlainRadioButton isChecked={isChecked} />
        </CustomPressable>
      ))}
    </>
  );
}

/**
 * The icons are shown with their defaults and with theme colours next to each other, so that the
 * effect of a colour prop can be compared.
 */
function Icons() {
  const { COLOR, SIZE } = useTheme().DLS;
  return (
    <Row>
      <CloseIcon size={SIZE[4]} />
      <CloseIcon size={SIZE[4]} strokeColor={COLOR.PRIMARY[500]} circleStrokeColor={COLOR.PRIMARY[500]} />
      <CloseIcon size={SIZE[4]} fill="transparent" strokeColor={COLOR.ERROR[500]} />
      <DownArrow />
      <DownArrow fill={COLOR.PRIMARY[500]} />
      <TruckImage />
      <InfoIcon />
      <InfoIcon fillColor={COLOR.PRIMARY[500]} />
    </Row>
  );
}

/**
 * The first card is given visible and some content; the second has neither, and its long title
 * tries the header's single line.
 */
const Cards = () => (
  <>
    <CollapsibleCard title="How do I take it?" visible>
      <Padded title="Twice a day">
        <Typography variant="body-base-regular">After a meal, with water.</Typography>
      </Padded>
    </CollapsibleCard>
    <CollapsibleCard title="A question that is far too long for the one line that the header of the card has for it" />
  </>
);

/**
 * Colour and icon are held here and passed back as the selected values, so a choice shows only
 * because the setter makes this component render again.
 */
function Pickers() {
  const [color, setColor] = useState('#F44336');
  // The type argument is needed: from 'spa' alone the state would be inferred as any string, not
  // as an icon name.
  const [icon, setIcon] = useState<IconName>('spa');
  return (
    <>
      <ColorPicker selectedColor={color} onSelect={setColor} />
      <IconPicker icons={['spa', 'favorite', 'opacity', 'wb-sunny']} selectedIcon={icon} onSelect={setIcon} />
    </>
  );
}

/**
 * Covers a preselected entry, one with a description and a disabled one. No change handler is
 * passed to the group, so this list stays as written whatever is chosen.
 */
const REMINDERS = [
  { id: 'morning', label: 'Morning', selected: true },
  { id: 'evening', label: 'Evening', description: 'Best for hair oil' },
  { id: 'night', label: 'Night', disabled: true },
];

/**
 * Without 'as const' the layout would widen to string and lose its literal type. This layout
 * belongs to each button, whereas the group that shows them is itself laid out as a row.
 */
const TIMES = ['8 am', '1 pm', '9 pm'].map((label) => ({ id: label, label, layout: 'column' as const }));

/**
 * Unlike the radio groups, the first check box is controlled: its state setter is passed as
 * onPress, so whatever value the box hands over becomes the new checked state.
 */
function Choices() {
  const [isChecked, setIsChecked] = useState(true);
  return (
    <>
      <RadioGroup radioButtons={REMINDERS} containerStyle={{ alignItems: 'flex-start' }} />
      <RadioGroup radioButtons={TIMES} layout="row" />
      <Separator />
      <CheckBox label="Remind me" checked={isChecked} onPress={setIsChecked} />
      <CheckBox label="Not for me" disabled />
    </>
  );
}

/**
 * A tag without props comes first, then one with an icon on either side, the last with its own
 * colours and radius.
 */
const Tags = () => (
  <Row>
    <Tag />
    <Tag name="Hair" iconLeft="spa" />
    <Tag name="Skin" iconRight="close" style={{ backgroundColor: '#fff', color: '#673AB7', borderRadius: 16 }} />
  </Row>
);

/**
 * The dialog has no visible flag, so it is mounted only while open. Closing by either button
 * unmounts it together with its field, and the next opening starts with an empty input.
 */
function Dialog() {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <Button size="md" variant="secondary" onPress={() => setIsOpen(true)}>
        Open a dialog
      </Button>
      {isOpen && (
        <ModalInput onCancel={close} onOk={close}>
          <Padded title="Name your routine">
            <Field label="Morning care" />
          </Padded>
        </ModalInput>
      )}
    </>
  );
}

/**
 * Shows the loading indicator for a limited time. The button sets the flag, and a timer clears it
 * 3000 ms later.
 */
function Work() {
  const [isLoading, setIsLoading] = useState(false);
  const work = () => {
    setIsLoading(true);
    setTimeout(() => setIsLoading(false), 3000);
  };
  return (
    <>
      <Button size="md" variant="secondary" onPress={work}>
        Work for a while
      </Button>
      <Loading isLoading={isLoading} />
    </>
  );
}

/**
 * Titles name the components on show, and a sample that covers several lists them all. The order
 * here is the order of the samples in the chapter.
 */
export const sheets: IChapter = {
  title: 'Sheets',
  samples: [
    { title: 'BaseBottomSheet', Component: BaseBottomSheets },
    { title: 'BottomSheet', Component: BareSheets },
    { title: 'CustomMaterialMenu', Component: Menus },
    { title: 'RadioButton, PlainRadioButton', Component: RadioButtons },
    { title: 'CloseIcon, DownArrow, TruckImage, InfoIcon', Component: Icons },
    { title: 'CollapsibleCard', Component: Cards },
    { title: 'ColorPicker, IconPicker', Component: Pickers },
    { title: 'RadioGroup, Separator, CheckBox', Component: Choices },
    { title: 'Tag', Component: Tags },
    { title: 'ModalInput', Component: Dialog },
    { title: 'Loading', Component: Work },
  ],
};
