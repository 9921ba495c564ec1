export { deleteUser, fetchUser, hydrateUnknownUser, hydrateUser, logoutUser } from './account';
export { areTokensInForce, endLogin } from './customerInForce';
export { isScreenOfAnotherCustomer } from './leftScreens';
export { resendOtp, sendOtp, verifyOtp } from './otpLogin';
export { AUTHENTICATION_STEPS, checkOtp, readLoginFailure, requestOtp } from './otpRequests';
export {
  AUTH_TYPES,
  checkIsLoggedIn,
  LoginStatus,
  userInitialState,
  type UserRecord,
  useRawUserStore,
} from './useRawUserStore';
export { useUserStore } from './useUserStore';
