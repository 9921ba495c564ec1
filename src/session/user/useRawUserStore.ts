import { create } from 'zustand';

export enum LoginStatus {
  LOADING,
  PHONENO,
  SIGNUP,
  OTP,
  BLOCKED,
  GUEST,
  LOGGEDIN,
  ERROR,
}

export const AUTH_TYPES = { LOGIN: 'LOGIN', SIGN_UP: 'SIGN_UP' } as const;

export const userInitialState = {
  email: '',
  isLoggedIn: false,
  firstName: '',
  lastName: '',
  phoneNumber: '',
  id: '',
  walletAmount: 0,
  walletPoints: 0,
  juspayCustomerId: '',
  emailRegistered: false,
  refreshToken: '',
  /** Has ordered before. */
  repeatUser: false,
};

/** With whatever else the back end sends along. */
export type UserRecord = typeof userInitialState & Readonly<Record<string, unknown>>;

interface IUserState {
  currentLoginStatus: LoginStatus;
  /** The user record is being fetched, or an account operation runs. */
  isUserHydration: boolean;
  /** The launch has fetched the user record. */
  initialHydrationDone: boolean;
  /** By the launch's answer or a login. Whoever leaves before that is the last run's customer. */
  isCustomerKnown: boolean;
  user: UserRecord;
}

type UserUpdate = Partial<Omit<IUserState, 'user'>> & { user?: Partial<UserRecord> };

interface IUserStore extends IUserState {
  /** Fields of `user` are written over the current record. */
  updateUserStore: (update?: UserUpdate, markInitialHydrationDone?: boolean) => void;
  resetUser: () => void;
}

export const useRawUserStore = create<IUserStore>((set) => ({
  currentLoginStatus: LoginStatus.GUEST,
  isUserHydration: true,
  initialHydrationDone: false,
  isCustomerKnown: false,
  user: userInitialState,
  updateUserStore: ({ user, ...update } = {}, markInitialHydrationDone = false) =>
    set((state) => ({
      ...update,
      ...(user && { user: { ...state.user, ...user } }),
      ...(markInitialHydrationDone && { initialHydrationDone: true }),
      ...((markInitialHydrationDone || user?.isLoggedIn) && { isCustomerKnown: true }),
    })),
  resetUser: () => set({ currentLoginStatus: LoginStatus.GUEST, isUserHydration: false, user: userInitialState }),
}));

/** For code outside the views. */
export const checkIsLoggedIn = (): boolean => useRawUserStore.getState().user.isLoggedIn;
