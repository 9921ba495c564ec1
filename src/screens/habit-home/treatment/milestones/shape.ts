/*
 * Describes the params of the milestones page: the stages of a plan and the events to run on
 * mounting.
 */
import { appAction } from '@/core/actions';
import { address, anyRecord, filledText, flag, list, needed, openRecord, record, text } from '@/core/shape';

/**
 * A stage's cta needs a filled action, the one field that handling a press can't do without.
 */
const planStage = record({
  name: text,
  stepTitle: text,
  stepText: text,
  icon: address,
  isCurrent: flag,
  eachStage: list(record({ title: text, steps: list(text) })),
  cta: openRecord({ action: needed(filledText), actionData: anyRecord, label: text, variant: text, size: text }),
});

export const milestonesParams = record({
  data: record({ title: text, stepsIcon: address, selectedStageText: text, planStages: list(planStage) }),
  onMountEvents: list(appAction),
});
