export { change, type ChangeOutcome, type IChange } from './change';
export { inTurn } from './inTurn';
export {
  refetchOnNewDay,
  refetchPageInFront,
  replaceLateAnswer,
  useNextTry,
  usePageInFront,
  whenPagesRefetch,
} from './pageInFront';
export { areChangesHeld, holdChanges, whenChangesMayRun } from './standstill';
export { isChanging, useIsChanging } from './underWay';
