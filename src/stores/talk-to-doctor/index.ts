export { CLEAR, startTalkToDoctor, useCartTalkToDoctorNudgeSelection } from './useCartTalkToDoctorNudgeSelection';
