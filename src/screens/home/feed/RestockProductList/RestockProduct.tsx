import { View } from 'react-native';

import { useUntilNextAnswer } from '@/core/answers';
import ProgressAnimation from '@/lumo/src/components/common/ProgressAnimation';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ICtaPress, type IPageProgress, PAGE_PROGRESS, useActionsHook } from '@/widgets/actions';
import ActionButton from '@/widgets/common/ActionButton';
import { RenderImage, RenderText } from '@/widgets/common/CoachCard';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { generateStyles } from './RestockProduct.styles';
import { restockProduct } from './shape';

export interface IRestockActions {
  restockClicked: (press: ICtaPress) => unknown;
}

/** A product that is running out, and the button that brings more. */
export const RestockProduct = behindShape(restockProduct, RestockProductView);

type Props = WidgetProps<typeof restockProduct, IRestockActions, IPageProgress>;

export function RestockProductView({ config, actions, dynamicState, index, ...card }: Props) {
  const styles = useThemedStyleSheet(generateStyles);
  const [isDone, setIsDone] = useUntilNextAnswer(false);
  const { action, actionData, analyticsData, progressBar, timeLeft } = card;
  const engine = useActionsHook({
    state: { isCartUpdating: false, ...dynamicState, index, firstAction: { action, actionData, analyticsData } },
    actions: {
      onTaskCompleted: (press) =>
        actions.restockClicked?.({
          ...press,
          callBack(outcome) {
            press.callBack?.(outcome);
            setIsDone(true);
          },
        }),
    },
  });
  const hasMarker = Boolean(progressBar?.icon || progressBar?.textOnIcon);
  return (
    <View style={[styles.card, config?.restockContainer]}>
      <RenderImage image={card.image} viewWidth="SMALL" styles={[styles.picture, config?.productImage]} />
      <View style={styles.content}>
        <RenderText text={card.category} variant="tag-bold" styles={config?.categoryStyles} />
        <RenderText text={card.title} variant="body-base-bold" styles={config?.cardTitle} />
        <View style={[styles.time, hasMarker && styles.markerRoom, config?.timmerContainer]}>
          {progressBar && (
            <View style={styles.bar}>
              <ProgressAnimation {...progressBar} measures={card.title} config={config} />
            </View>
          )}
          <RenderText text={`${timeLeft ?? ''}${card.timeContext ?? ''}`} styles={[styles.timeText, config?.timmer]} />
        </View>
        <RenderText text={card.description} styles={config?.descriptionStyles} />
        <ActionButton
          fullWidth
          textVariant="cta-label-lg"
          label={isDone ? card.successText : card.buttonText}
          labelStyle={config?.buttonTextStyles}
          icon={
            <RenderImage image={card.buttonIcon} viewWidth="SMALL" styles={[styles.buttonIcon, config?.buttonImage]} />
          }
          isLoading={engine.state.isLoading}
          disabled={isDone}
          style={[styles.button, config?.buttonStyles]}
          onPress={engine.actions.handleOnClick}
        />
      </View>
    </View>
  );
}

RestockProductView.actions = ['restockClicked'];
RestockProductView.context = PAGE_PROGRESS;
