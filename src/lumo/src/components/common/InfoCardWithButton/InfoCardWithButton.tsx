import { noop } from 'es-toolkit';
import { ActivityIndicator, View } from 'react-native';

import { useUntilNextAnswer } from '@/core/answers';
import { color } from '@/core/shape';

import { useThemedStyleSheet } from '../../../hooks';
import { useTheme } from '../../../theme';
import type { ICardAction } from '../../../utils/cardClick';
import Button from '../Button';
import ImageContainerV2 from '../ImageContainerV2';
import { CardText, type ICardText } from '../InfoCard';
import { generateStyles, type ICardLook } from './InfoCardWithButton.styles';

/** What the page is told to run; it calls back when that succeeded. */
interface IActionRequest {
  onClickEventData: ICardAction;
  callBack?: (answer?: { action?: string; status?: boolean; message?: string; data?: unknown }) => void;
  type?: string;
}

interface IPageActions {
  onInfoCardCtaClick?: (request: IActionRequest) => unknown;
  /** With these two the page's modal is filled and shown. */
  setModalData?: (data: unknown) => void;
  setIsDisplayed?: (isDisplayed: boolean) => void;
}

/** Runs a card's actions one after the other and knows whether the card waits for one. */
export type UseActionsHook = (chain: {
  state: { isEndPointCalled: boolean; firstAction?: ICardAction; secondAction?: ICardAction };
  actions: {
    onTaskCompleted: (request: IActionRequest) => unknown;
    setModalData: (data: unknown) => void;
    setIsDisplayed: (isDisplayed: boolean) => void;
    handleOnSuccess: (answer: { action?: string }) => void;
    handleOnSetTimerAgain: () => void;
  };
}) => { state: { isLoading?: boolean }; actions: { handleOnClick: () => void } };

export interface IInfoCardWithButtonProps {
  /** Address of the icon. */
  image?: string;
  title?: ICardText;
  subTitle?: ICardText;
  button?: ICardText & {
    isEnabled?: boolean;
    /** Takes the place of the text once the actions succeeded. */
    successText?: string;
    bgColor?: string;
    firstAction?: ICardAction;
    secondAction?: ICardAction;
  };
  actions?: IPageActions;
  dynamicState?: { isEndPointCalled?: boolean };
  stylesConfig?: { container?: ICardLook };
  /** The same one for as long as the card shows. */
  useActionsHook: UseActionsHook;
}

/** An info card whose button runs what the page says, once. */
export function InfoCardWithButton({
  image,
  title,
  subTitle,
  button,
  actions,
  dynamicState,
  stylesConfig,
  useActionsHook,
}: IInfoCardWithButtonProps) {
  // The compiler refuses a hook that comes as a property, as it could change.
  'use no memo';
  const { COLOR } = useTheme().DLS;
  const styles = useThemedStyleSheet(generateStyles, stylesConfig?.container);
  const { text, isEnabled = true, successText, firstAction, secondAction } = button ?? {};
  // After its success, or while it has to wait, the button rests.
  const [phase, setPhase] = useUntilNextAnswer<'ready' | 'waiting' | 'done'>('ready');
  const chain = useActionsHook({
    state: { isEndPointCalled: dynamicState?.isEndPointCalled ?? false, firstAction, secondAction },
    actions: {
      onTaskCompleted: actions?.onInfoCardCtaClick ?? noop,
      setModalData: actions?.setModalData ?? noop,
      setIsDisplayed: actions?.setIsDisplayed ?? noop,
      handleOnSuccess: ({ action }) => action === 'ENDPOINT' && setPhase('done'),
      handleOnSetTimerAgain: () => setPhase('waiting'),
    },
  });
  const { isLoading } = chain.state;
  const label = { ...button, text: phase === 'done' ? successText : text };

  return (
    <View style={styles.container}>
      <ImageContainerV2 image={image} stylesConfig={{ width: 6, height: 6, marginEnd: 2 }} />
      <View style={styles.texts}>
        <CardText content={title} variant="subheading-bold" color={COLOR.TEXT.PRIMARY_TEXT} />
        <CardText content={subTitle} variant="tag-bold" color={COLOR.SUCCESS[500]} />
      </View>
      <Button
        size="sm"
        disabled={!isEnabled || isLoading || phase !== 'ready'}
        aria-busy={isLoading}
        style={[styles.button, { backgroundColor: color(button?.bgColor) ?? COLOR.PRIMARY[500] }]}
        onPress={chain.actions.handleOnClick}
      >
        <View style={styles.buttonContent}>
          <View style={isLoading && styles.hidden}>
            <CardText content={label} variant="cta-label-sm" color={COLOR.NEUTRALS.WHITE} />
          </View>
          {isLoading && <ActivityIndicator size="small" color={COLOR.NEUTRALS.WHITE} style={styles.spinner} />}
        </View>
      </Button>
    </View>
  );
}

InfoCardWithButton.context = ['isEndPointCalled'];
InfoCardWithButton.actions = ['onInfoCardCtaClick', 'setModalData', 'setIsDisplayed'];
