import { create } from 'zustand';

type ServerRecord = Readonly<Record<string, unknown>>;

/** A flow by its id, or with what shall happen when it ends. */
export type OnBoardingFlowId =
  | string
  | ({
      type?: string;
      activityType?: string;
      deepLink?: { actionName: string; actionData: ServerRecord };
    } & ServerRecord);

interface IOnBoardingFlow extends ServerRecord {
  /** Step keys in the order in which the steps show. */
  widgetOrder?: readonly string[];
  widgets?: Readonly<Record<string, ServerRecord>>;
  onCompleteCallbackAction?: readonly unknown[];
}

interface ISkip {
  enableSkip: boolean;
  skipEntireFlow: boolean;
}

interface IOnBoardingFlowState {
  flowId?: OnBoardingFlowId;
  /** Goes into the data of the actions that run at the end. */
  flowContext: ServerRecord | null;
  /** Index into the flow's `widgetOrder`. */
  currentStep: number;
  flowData: IOnBoardingFlow | null;
  /** The skip that ended the flow. */
  skipOnboardingData: ISkip | null;
}

interface IOnBoardingFlowStore extends IOnBoardingFlowState {
  setFlowId: (flowId: OnBoardingFlowId, flowContext?: ServerRecord) => void;
  moveToNextStep: () => void;
  setFlowData: (flowData: IOnBoardingFlow) => void;
  resetFlowData: () => void;
  /** Ends the flow at once: what is left of it is one step, and that one is behind. */
  skipOnboarding: (flowData: IOnBoardingFlow, skipOnboardingData: ISkip) => void;
}

const NO_FLOW = { flowId: undefined, flowData: null, currentStep: 0 };

/** The onboarding flow that runs over the current screen. */
export const useOnBoardingFlowStore = create<IOnBoardingFlowStore>((set) => ({
  ...NO_FLOW,
  flowContext: null,
  skipOnboardingData: null,
  // The skip of an earlier flow says nothing about this one.
  setFlowId: (flowId, flowContext = {}) => set({ flowId, flowContext, skipOnboardingData: null }),
  moveToNextStep: () => set(({ currentStep }) => ({ currentStep: currentStep + 1 })),
  setFlowData: (flowData) => set({ flowData, currentStep: 0 }),
  resetFlowData: () => set(NO_FLOW),
  skipOnboarding: (flowData, skipOnboardingData) =>
    set({
      flowData: { ...flowData, widgetOrder: ['SKIP'], widgets: {} },
      flowId: '',
      flowContext: {},
      currentStep: 1,
      skipOnboardingData,
    }),
}));
