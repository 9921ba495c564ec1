import { create } from 'zustand';

import { AUTHENTICATION_STEPS } from '@/session/user';

import type { IStepAction } from '../step';
import type { IAuthStepsData } from './shape';

export type AuthenticationStep = keyof typeof AUTHENTICATION_STEPS;

export interface IDetails {
  firstName: string;
  lastName: string;
  email: string;
}

interface IAuthState extends IDetails {
  /** The steps walked so far; the last one shows. */
  steps: readonly AuthenticationStep[];
  /** Empty until all ten digits are there. */
  phoneNumber: string;
  fullName: string;
  otp: string;
  authType?: 'LOGIN' | 'SIGN_UP';
  stepsData?: IAuthStepsData;
  encryptionData?: { a: string; p: string };
  /** Held back by earlier steps, also those of an earlier flow, until somebody has logged in. */
  actionsPostLogin?: readonly IStepAction[];
}

interface IAuthStore extends IAuthState {
  setAuthType: (authType: IAuthState['authType']) => void;
  setStepsData: (stepsData: IAuthStepsData) => void;
  setCurrentStep: (step: AuthenticationStep) => void;
  setPhoneData: (phoneNumber: string) => void;
  setDetailsData: (details: IDetails) => void;
  setOtpData: (otp: string) => void;
  setEncryptionData: (encryptionData: { a: string; p: string }) => void;
  /** Adds to those that are held already. */
  setActionsPostLogin: (actions?: readonly IStepAction[]) => void;
  resetActionsPostLogin: () => void;
  /** Forgets the way and what was typed on it. */
  reset: () => void;
  back: (count?: number) => void;
}

const UNTOUCHED = { steps: ['PHONE'], phoneNumber: '', firstName: '', lastName: '', email: '', otp: '' } as const;

/** The login inside an onboarding flow. */
export const useAuthStore = create<IAuthStore>((set) => ({
  ...UNTOUCHED,
  fullName: '',
  setAuthType: (authType) => set({ authType }),
  setStepsData: (stepsData) => set({ stepsData }),
  setCurrentStep: (step) => set(({ steps }) => ({ steps: [...steps, step] })),
  setPhoneData: (phoneNumber) => set({ phoneNumber }),
  setDetailsData: ({ firstName, lastName, email }) => set({ firstName, lastName, email }),
  setOtpData: (otp) => set({ otp }),
  setEncryptionData: (encryptionData) => set({ encryptionData }),
  setActionsPostLogin: (actions = []) =>
    set(({ actionsPostLogin = [] }) => ({ actionsPostLogin: [...actionsPostLogin, ...actions] })),
  resetActionsPostLogin: () => set({ actionsPostLogin: [] }),
  reset: () => set(UNTOUCHED),
  back: (count = 1) => set(({ steps }) => ({ steps: steps.slice(0, Math.max(1, steps.length - count)) })),
}));

export function useAuthStoreCurrentStepsData() {
  const currentStep = useAuthStore(({ steps }) => steps.at(-1) ?? AUTHENTICATION_STEPS.PHONE);
  const stepsData = useAuthStore((state) => state.stepsData);
  return { currentStep, currentStepData: stepsData?.[currentStep], source: stepsData?.source };
}
