import { pick } from 'es-toolkit';
import { useState } from 'react';
import { View } from 'react-native';

import ProgressAnimation, { type IProgressAnimationProps } from '@/lumo/src/components/common/ProgressAnimation';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { textOf } from '@/lumo/src/utils/serverData';
import { type ICtaPress, useActionsHook } from '@/widgets/actions';
import ActionButton from '@/widgets/common/ActionButton';
import { RenderImage, RenderText } from '@/widgets/common/CoachCard';
import type { CtaAction } from '@/widgets/ctaAction';

import type { IRestockConfig } from './restockConfig';
import { generateStyles } from './RestockProduct.styles';

export interface IRestockPage {
  config?: IRestockConfig | null;
  actions?: { restockClicked?: (press: ICtaPress) => unknown };
  /** What the page has under way. */
  dynamicState?: {
    isCartUpdating?: boolean;
    updatingMultipleItemIds?: readonly string[];
    isEndPointCalled?: boolean;
  };
}

export interface IRestockCard extends CtaAction {
  id?: string | number;
  category?: string;
  title?: string;
  image?: string;
  progressBar?: IProgressAnimationProps | null;
  /** A number, whose unit is the first word of `timeContext`. */
  timeLeft?: string | number;
  timeContext?: string;
  description?: string;
  buttonText?: string;
  buttonIcon?: string;
  /** Takes the place of the button's text once the action is done. */
  successText?: string;
}

interface IRestockProductProps extends IRestockCard, IRestockPage {
  /** The card's place in its list. */
  index?: number;
}

const BAR_STYLES = [
  'progressBarContainer',
  'backOfBar',
  'frontOfBar',
  'ImageOfBar',
  'dotInBar',
  'barImageStyles',
] as const;

/** A product that is running out, and the button that brings more. */
export function RestockProduct({ config, actions, dynamicState, index, ...card }: IRestockProductProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const [isDone, setIsDone] = useState(false);
  const { action, actionData, analyticsData, progressBar, timeLeft } = card;
  const engine = useActionsHook({
    state: { ...dynamicState, index, firstAction: { action, actionData, analyticsData } },
    actions: {
      onTaskCompleted: (press) =>
        actions?.restockClicked?.({
          ...press,
          callBack(outcome) {
            press.callBack?.(outcome);
            setIsDone(true);
          },
        }),
    },
  });
  const hasButton = Boolean(textOf(card.buttonText) || textOf(card.buttonIcon));
  if (!hasButton && !textOf(card.title)) return null;
  const hasMarker = Boolean(textOf(progressBar?.icon) || textOf(progressBar?.textOnIcon));
  return (
    <View style={[styles.card, config?.restockContainer]}>
      <RenderImage image={card.image} viewWidth="SMALL" styles={[styles.picture, config?.productImage]} />
      <View style={styles.content}>
        <RenderText text={card.category} variant="tag-bold" styles={config?.categoryStyles} />
        <RenderText text={card.title} variant="body-base-bold" styles={config?.cardTitle} />
        <View style={[styles.time, hasMarker && styles.markerRoom, config?.timmerContainer]}>
          {!!textOf(progressBar?.type) && (
            <View style={styles.bar}>
              <ProgressAnimation {...progressBar} config={config && pick(config, BAR_STYLES)} />
            </View>
          )}
          <RenderText
            text={textOf(timeLeft || '') + textOf(card.timeContext)}
            styles={[styles.timeText, config?.timmer]}
          />
        </View>
        <RenderText text={card.description} styles={config?.descriptionStyles} />
        {hasButton && (
          <ActionButton
            fullWidth
            textVariant="cta-label-lg"
            label={isDone ? card.successText : card.buttonText}
            labelStyle={config?.buttonTextStyles}
            icon={
              <RenderImage
                image={card.buttonIcon}
                viewWidth="SMALL"
                styles={[styles.buttonIcon, config?.buttonImage]}
              />
            }
            isLoading={engine.state.isLoading}
            disabled={isDone}
            style={[styles.button, config?.buttonStyles]}
            onPress={engine.actions.handleOnClick}
          />
        )}
      </View>
    </View>
  );
}

RestockProduct.context = ['isCartUpdating', 'updatingItemId', 'isEndPointCalled', 'updatingMultipleItemIds'];
RestockProduct.actions = ['restockClicked'];
