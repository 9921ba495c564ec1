export { CartTalkToDoctorNudge } from './CartTalkToDoctorNudge';
