export {
  CLEAR,
  forgetTalkToDoctor,
  startTalkToDoctor,
  useCartTalkToDoctorNudgeSelection,
} from './useCartTalkToDoctorNudgeSelection';
