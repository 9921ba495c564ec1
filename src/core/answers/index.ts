export { AskedAt, nextMoment } from './askedAt';
export { useUntilNextAnswer } from './useUntilNextAnswer';
