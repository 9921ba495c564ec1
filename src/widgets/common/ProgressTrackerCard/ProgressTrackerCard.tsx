import { View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import { recordsOf, textOf } from '@/lumo/src/utils/serverData';

import { RenderText } from '../CoachCard';
import { Footer } from './Footer';
import { type CardState, cardStateOf, type IStage, stepsOf } from './progress';
import { ProgressBar } from './ProgressBar';
import { generateStyles, type IStyleColors } from './ProgressTrackerCard.styles';
import { type ICardWithButton, type IProgressTrackerActions, useProgressTrackerCard } from './useProgressTrackerCard';

interface IProgressTrackerCard extends ICardWithButton {
  titleSection?: { title?: string; subTitle?: string } | null;
  progressStages?: readonly (IStage | null)[] | null;
  isDelayed?: boolean;
  styleColors?: IStyleColors | null;
  progressIcon?: Partial<Record<CardState, string>> | null;
}

export interface IProgressTrackerCardProps {
  data?: IProgressTrackerCard | null;
  actions?: IProgressTrackerActions;
}

/** How far an order has come. */
export function ProgressTrackerCard({ data, actions }: IProgressTrackerCardProps) {
  const card = data ?? {};
  const { title, subTitle } = card.titleSection ?? {};
  const stages = recordsOf(card.progressStages);
  const isDelayed = card.isDelayed === true;
  const state = cardStateOf(stages, isDelayed);
  const styles = useThemedStyleSheet(generateStyles, { colors: card.styleColors, state });
  const { BLACK } = useTheme().DLS.COLOR.NEUTRALS;
  const { onClick, ...button } = useProgressTrackerCard(card, actions);
  if (stages.length === 0 && !textOf(title)) return null;
  return (
    <View style={styles.card}>
      <RenderText text={title} variant="subheading-bold" color={BLACK} testID="orderID" />
      <RenderText text={subTitle} color={BLACK} testID="orderStatusDetails" />
      <ProgressBar steps={stepsOf(stages)} isDelayed={isDelayed} icon={card.progressIcon?.[state]} styles={styles} />
      <View style={styles.labels}>
        {stages.map((stage, position) => (
          <Typography key={position} variant="tag-regular" style={styles.label}>
            {textOf(stage.title)}
          </Typography>
        ))}
      </View>
      <View style={styles.footerRoom}>
        <Footer footerSection={card.footerSection} actions={{ onClick }} {...button} />
      </View>
    </View>
  );
}

ProgressTrackerCard.actions = ['onProgressTrackerCardClick'];
