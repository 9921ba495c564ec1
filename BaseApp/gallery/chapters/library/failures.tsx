/*
 * Shows the library's error and empty screens as gallery samples, each wrapped in a component that
 * needs no props. Texts and pictures are fixed here, and the handlers only raise a toast or set
 * local state. The chapter exported at the end pairs each component with the title it is listed
 * under.
 */
import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';

import { imageUrl } from '@/config/origins';
import { CONSTANTS } from '@/config/texts';
import { toast } from '@/core/toast';
import Button from '@/lumo/src/components/common/Button';
import ErrorModal from '@/lumo/src/components/common/ErrorModal';
import FallBackScreen from '@/lumo/src/components/common/FallBackScreen';
import ForceUpdate from '@/lumo/src/components/common/ForceUpdate';
import { LoadFailure } from '@/lumo/src/components/common/LoadFailure';
import { useTheme } from '@/lumo/src/theme';

import { Row } from '../../Row';
import type { IChapter } from '../../types';

/**
 * Each key is both the caption of a button and the name by which its props are looked up. The last
 * entry passes no props of its own, so the modal has to show its own defaults.
 */
const ERRORS: Record<string, ComponentProps<typeof ErrorModal>> = {
  Short: { errorText: 'This task is already done.' },
  'With a picture': {
    image: imageUrl('page-error'),
    errorText: 'We could not save your steps of today, as your phone has lost its connection. Please try again later.',
    buttonText: 'Try again',
  },
  'Without a message': {},
};

function Errors() {
  // Holds the key of the chosen entry, not its props. The condition below tests this name, so
  // 'Without a message' still opens the modal although its entry is an empty object.
  const [shown, setShown] = useState('');
  return (
    <Row>
      {Object.keys(ERRORS).map((name) => (
        <Button key={name} size="md" variant="secondary" onPress={() => setShown(name)}>
          {name}
        </Button>
      ))}
      {!!shown && <ErrorModal {...ERRORS[shown]} handleCloseErrorModal={() => setShown('')} />}
    </Row>
  );
}

/**
 * The second screen gets neither an image nor actions, so the pair covers both the full and the
 * sparse use.
 */
const EmptyStates = () => (
  <>
    <FallBackScreen
      image={imageUrl('page-error')}
      title={CONSTANTS.EMPTY_CART_TITLE}
      text={CONSTANTS.EMPTY_CART_TEXT}
      CTAlabel={CONSTANTS.EMPTY_CART_CTA_LABEL}
      actions={{ onClick: () => toast('success', 'To the shop') }}
    />
    <FallBackScreen
      title="No orders placed yet!"
      text="Your orders of hair, skin and nutrition products show here, with their invoices and delivery dates."
      CTAlabel="Browse"
      isWhiteBg
      stylesConfig={{ paddingVertical: 0 }}
    />
  </>
);

function Update() {
  const { SIZE } = useTheme().DLS;
  return (
    <View style={{ height: SIZE[67] + SIZE[13] }}>
      <ForceUpdate
        image={imageUrl('update')}
        title="We are better than ever!"
        description="Update the app to go on with your treatment plan, and to see what is new in the shop."
        label="Update App"
        actions={{ onUpdateApp: () => toast('success', 'To the store') }}
      />
    </View>
  );
}

/**
 * The arrow for LoadFailure is created once with this object, so React sees the same component
 * type on each render and does not remount it.
 */
export const failures: IChapter = {
  title: 'Failures',
  samples: [
    { title: 'ErrorModal', Component: Errors },
    { title: 'FallBackScreen', Component: EmptyStates },
    { title: 'LoadFailure', Component: () => <LoadFailure onRetry={() => toast('success', 'Once more')} /> },
    { title: 'ForceUpdate', Component: Update },
  ],
};
