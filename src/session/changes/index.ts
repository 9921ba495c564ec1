export { change, LOOK_UP } from './change';
export type { IChange } from './changeCalls';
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
