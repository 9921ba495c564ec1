/*
 * Shows the basic components in the states that a screen may need: sizes, disabled, failing,
 * loading and overlong. The samples are components without properties, and two of the library's
 * app shells are listed directly as samples. Buttons crosses the two constant lists below to cover
 * the combinations. Sheets alone holds state here, through the bottom sheet controller, and the
 * toast buttons act through the app's toast functions.
 */
import { View } from 'react-native';

import { imageUrl } from '@/config/origins';
import { showToast, toast } from '@/core/toast';
import BaseBottomSheet from '@/lumo/src/components/common/BaseBottomSheet';
import Button from '@/lumo/src/components/common/Button';
import FeedAppShell from '@/lumo/src/components/common/FeedAppShell';
import HabitInternalAppShell from '@/lumo/src/components/common/HabitInternalAppShell';
import ImageContainerV2 from '@/lumo/src/components/common/ImageContainerV2';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import SkeletonBone from '@/lumo/src/components/common/SkeletonBone';
import { Toast } from '@/lumo/src/components/common/Toast';
import Typography from '@/lumo/src/components/common/Typography';
import { useBottomSheetController } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';

import { Row } from '../../Row';
import type { IChapter } from '../../types';

/**
 * as const keeps the names as literal types, which Button's properties can check. A name added
 * here appears in each row that maps over the list.
 */
const VARIANTS = ['primary', 'secondary', 'tertiary'] as const;
const SIZES = ['lg', 'md', 'sm'] as const;

/**
 * The first block crosses 3 variants with 3 sizes into 9 buttons; the disabled and category rows
 * keep to "md". The last button sits in a centring View on purpose: a column normally stretches
 * its children, and alignItems: 'center' takes that away, so fullWidth has to produce the width by
 * itself.
 */
const Buttons = () => (
  <>
    {VARIANTS.map((variant) => (
      <Row key={variant}>
        {SIZES.map((size) => (
          <Button key={size} variant={variant} size={size}>
            {`${variant} ${size}`}
          </Button>
        ))}
      </Row>
    ))}
    <Row>
      {VARIANTS.map((variant) => (
        <Button key={variant} variant={variant} size="md" disabled>
          Disabled
        </Button>
      ))}
    </Row>
    <Row>
      {VARIANTS.map((variant) => (
        <Button key={variant} variant={variant} size="md" pickTheme="CATEGORY" category="skin">
          Skin
        </Button>
      ))}
    </Row>
    <Button fullWidth>Full width, with a label that is too long for one line of a small phone</Button>
    <View style={{ alignItems: 'center' }}>
      <Button fullWidth>In the middle of a card</Button>
    </View>
  </>
);

/**
 * The third picture asks for an address in which "logo" became "broken", to show the state after a
 * failed load. ImageContainerV2 takes the address as a plain string, whereas OptimizedImage takes
 * a source object.
 */
function Images() {
  const { SIZE } = useTheme().DLS;
  const square = { width: SIZE[10], height: SIZE[10] };
  return (
    <Row>
      <OptimizedImage source={{ uri: imageUrl('update') }} viewWidth="SMALL" style={square} />
      <OptimizedImage source={{ uri: imageUrl('logo') }} viewWidth="SMALL" resizeMode="contain" style={square} />
      <OptimizedImage
        source={{ uri: imageUrl('logo').replace('logo', 'broken') }}
        viewWidth="SMALL"
        accessibilityLabel="A picture that fails"
        style={square}
      />
      <ImageContainerV2 image={imageUrl('gokwik')} stylesConfig={{ width: 8, height: 8, marginStart: 2 }} />
    </Row>
  );
}

/**
 * The markup is passed as a string in braces, since bare tags would be read as JSX elements. The
 * first string ends in a space to keep it apart from the link that follows in the same Typography.
 * The second block sets isFromCustomer and contains an anchor as well, so the two treatments of a
 * link can be compared.
 */
const Markup = () => (
  <>
    <Typography variant="body-base-regular">
      <RenderHtml>{'Save <b>20%</b> on <i>all</i> <u>hair</u> care,<br>not <strike>₹ 499</strike>. '}</RenderHtml>
      <RenderHtml>{'<a href="a.example">A link</a>'}</RenderHtml>
    </Typography>
    <Typography variant="body-base-regular">
      <RenderHtml isFromCustomer>
        {'A customer wrote <b>this</b>, and <a href="a.example">this is no link</a>.'}
      </RenderHtml>
    </Typography>
  </>
);

/**
 * The first two toasts are drawn in place, as part of the page. The buttons go through the two
 * functions instead: toast takes a kind and a message, showToast a whole object. Their words
 * differ, too: "success" for the one, "good" or "bad" for the other.
 */
const Toasts = () => (
  <>
    <Toast type="good" text1="Added to cart" />
    <Toast type="bad" text1="Something went wrong, and this message takes more than one line to say so" />
    <Row>
      <Button size="md" onPress={() => toast('success', 'Saved')}>
        Show a toast
      </Button>
      <Button size="md" variant="secondary" onPress={() => showToast({ type: 'bad', text1: 'Please login again.' })}>
        Show a bad one
      </Button>
    </Row>
  </>
);

/**
 * A radius of 32 on a bone of 64 by 64 makes a circle. flex: 1 gives the column the width that the
 * circle leaves, and 60% is measured against that column: 120 of 200, for example.
 */
const Skeleton = () => (
  <Row>
    <SkeletonBone width={64} height={64} style={{ borderRadius: 32 }} />
    <View style={{ flex: 1, gap: 8 }}>
      <SkeletonBone height={16} />
      <SkeletonBone width="60%" height={16} />
    </View>
  </Row>
);

function Sheets() {
  const { SIZE } = useTheme().DLS;
  // Visibility is owned here, not by the sheet, so both ways of leaving it, the tap beside it and
  // the back button, must be wired to close. The button inside doesn't close the sheet; its toast
  // has to show above it.
  const [isVisible, open, close] = useBottomSheetController();
  return (
    <>
      <Button size="md" onPress={open}>
        Open a sheet
      </Button>
      <BaseBottomSheet visible={isVisible} onBackdropPress={close} onBackButtonPress={close}>
        <View style={{ padding: SIZE[2], gap: SIZE[2] }}>
          <Typography variant="heading-sm-bold">A sheet</Typography>
          <Typography variant="body-base-regular">It closes at a tap beside it and by the back button.</Typography>
          <Button fullWidth onPress={() => toast('success', 'Above the sheet')}>
            Show a toast
          </Button>
        </View>
      </BaseBottomSheet>
    </>
  );
}

/**
 * The two app shells need no wrapper because they are shown without properties.
 */
export const basics: IChapter = {
  title: 'Basics',
  samples: [
    { title: 'Button', Component: Buttons },
    { title: 'OptimizedImage, ImageContainerV2', Component: Images },
    { title: 'RenderHtml', Component: Markup },
    { title: 'Toast', Component: Toasts },
    { title: 'SkeletonBone', Component: Skeleton },
    { title: 'FeedAppShell', Component: FeedAppShell },
    { title: 'HabitInternalAppShell', Component: HabitInternalAppShell },
    { title: 'BaseBottomSheet', Component: Sheets },
  ],
};
