export { deleteUser, fetchUser, hydrateUser, logoutUser } from './account';
export { acceptUser, areTokensInForce, endLogin } from './customerInForce';
export { isScreenOfAnotherCustomer } from './leftScreens';
export { resendOtp, sendOtp, verifyOtp } from './otpLogin';
export {
  AUTH_TYPES,
  checkIsLoggedIn,
  LoginStatus,
  userInitialState,
  type UserRecord,
  useRawUserStore,
} from './useRawUserStore';
export { useUserStore } from './useUserStore';
