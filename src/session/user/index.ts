export { checkIsLoggedIn, LoginStatus, userInitialState, type UserRecord, useRawUserStore } from './useRawUserStore';
