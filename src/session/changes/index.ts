export { change, type IChange, LOOK_UP } from './change';
export { inTurn } from './inTurn';
export {
  refetchOnNewDay,
  refetchPageInFront,
  replaceLateAnswer,
  useNextTry,
  usePageInFront,
  whenPagesRefetch,
} from './pageInFront';
export { type ChangeOutcome, isChanging, useIsChanging } from './underWay';
