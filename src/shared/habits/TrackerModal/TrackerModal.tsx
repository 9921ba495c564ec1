/*
 * Decides from the fields of one record which sheets to show, and stacks them in a single modal.
 * `layersOf` lists the sheets from the bottom up, `draw` renders each with the actions it needs,
 * and `dismiss` holds what leaving each one means. The host owns `isDisplayed`: closing a sheet
 * just asks for it to become false.
 */
import { flag, record } from '@/core/shape';
import AppModal from '@/lumo/src/components/common/AppModal';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { RadioButtonModal } from './RadioButtonModal';
import { ReminderModal } from './ReminderModal';
import { RewardModal } from './RewardModal';
import { type ITrackerModalProps, trackerModal } from './shape';
import type { ITrackerModalActions } from './types';
import { VideoModal } from './VideoModal';

/**
 * Adds what the host says to the fields of the record, so both are described by one shape.
 */
const hostedSheet = record({ ...trackerModal.fields, isDisplayed: flag });

/** Shows what a task asks or tells. `children` are for a modal that has to open above it. */
export const TrackerModal = behindShape(hostedSheet, TrackerModalView);

type Props = WidgetProps<typeof hostedSheet, ITrackerModalActions, { isEndPointCalled: boolean }>;

/** From the bottom up: a record may fill more than one. */
const layersOf = ({ options, image, videoUrl, picker, enableSettings, modalHeading }: ITrackerModalProps) =>
  [
    !!options?.list?.length && ('options' as const),
    !!image && ('reward' as const),
    !!videoUrl && ('video' as const),
    !!(picker ?? enableSettings ?? modalHeading) && ('reminder' as const),
  ].filter((layer) => layer !== false);

function TrackerModalView({ isDisplayed = false, actions, dynamicState, children, ...sheet }: Props) {
  const { onSubmiting, onRewardModalCtaClick, checkPermission, setShowBottomSheet, setPermission } = actions;
  const close = () => actions.setIsDisplayed?.(false);
  const dismiss = {
    options: close,
    video: close,
    // The back button, the close icon and the reward's own buttons all end here, so the page is
    // told however the sheet is left.
    reward: () => {
      close();
      actions.handleOnRewardEarned?.({ skipRefresh: sheet.skipRefresh ?? false });
    },
    // For leaving without an answer. Confirming a time uses plain `close` and so does not call
    // `onDismiss`.
    reminder: () => {
      close();
      sheet.onDismiss?.();
    },
  };

  function draw(layer: keyof typeof dismiss) {
    switch (layer) {
      case 'options':
        // The key contains the default because the sheet reads it at mount only; a new default
        // mounts it afresh.
        return (
          <RadioButtonModal
            key={`options ${sheet.options?.defaultSelected}`}
            {...sheet}
            actions={{ onSubmiting, close }}
          />
        );
      case 'reward':
        return (
          <RewardModal
            key={layer}
            {...sheet}
            isEndPointCalled={dynamicState.isEndPointCalled}
            actions={{ onRewardModalCtaClick, close: dismiss.reward }}
          />
        );
      case 'video':
        return <VideoModal key={layer} {...sheet} actions={{ close }} />;
      case 'reminder': {
        const permission = { checkPermission, setShowBottomSheet, setPermission };
        // A confirmed time goes out through `onSubmiting`, like a chosen option.
        const own = { updateRemainderTime: onSubmiting, close, dismiss: dismiss.reminder };
        return <ReminderModal key={layer} {...sheet} actions={{ ...permission, ...own }} />;
      }
    }
  }

  const layers = layersOf(sheet);
  // A record with options and an image gives 'options' and then 'reward', so the back button
  // follows `dismiss.reward`. With no layer at all nothing is drawn, `children` included.
  const top = layers.at(-1);
  if (!top) return null;
  return (
    <AppModal
      visible={isDisplayed}
      animationType="none"
      position="free"
      backdropColor="transparent"
      onBackButtonPress={dismiss[top]}
    >
      {layers.map(draw)}
      {children}
    </AppModal>
  );
}

TrackerModalView.actions = [
  'onSubmiting',
  'setIsDisplayed',
  'handleOnRewardEarned',
  'onValueConfirm',
  'updateRemainderTime',
];
