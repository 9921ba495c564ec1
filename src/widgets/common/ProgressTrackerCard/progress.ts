export interface IStage {
  id?: string | number;
  title?: string;
  isComplete?: boolean;
}

/** Cards have colours and an icon for each. */
export type CardState = 'default' | 'delayed' | 'complete';

export interface IStep {
  /** What leads to the stage from the one before: "current" is the step that the customer is waiting for. */
  connector: 'none' | 'done' | 'current' | 'pending';
  marker: 'icon' | 'done' | 'pending';
}

const isFinished = (stages: readonly IStage[]): boolean => stages.at(-1)?.isComplete === true;

export function cardStateOf(stages: readonly IStage[], isDelayed: boolean): CardState {
  if (isFinished(stages)) return 'complete';
  return isDelayed ? 'delayed' : 'default';
}

/** An order that has arrived was sent, too, whatever the stages before the last one say. */
export function stepsOf(stages: readonly IStage[]): readonly IStep[] {
  const hasArrived = isFinished(stages);
  const connectorTo = (position: number): IStep['connector'] => {
    if (position === 0) return 'none';
    if (hasArrived || stages[position]?.isComplete) return 'done';
    return stages[position - 1]?.isComplete ? 'current' : 'pending';
  };
  return stages.map(({ isComplete }, position) => ({
    connector: connectorTo(position),
    marker: isComplete ? (position === stages.length - 1 ? 'icon' : 'done') : 'pending',
  }));
}
