import { useOnBoardingFlowStore } from '.';

const flow = () => useOnBoardingFlowStore.getState();
const data = { widgetOrder: ['name', 'goal'], widgets: { name: {}, goal: {} }, onCompleteCallbackAction: [1] };

test('a flow begins at its first step, and a skip leaves only its end', () => {
  flow().setFlowId('f1', { source: 'Home' });
  flow().moveToNextStep();
  flow().setFlowData(data);
  expect(flow()).toMatchObject({ currentStep: 0, flowData: data });

  const skip = { enableSkip: true, skipEntireFlow: true };
  flow().skipOnboarding(data, skip);
  expect(flow()).toMatchObject({
    flowId: '',
    flowContext: {},
    currentStep: 1,
    flowData: { widgetOrder: ['SKIP'], widgets: {}, onCompleteCallbackAction: [1] },
    skipOnboardingData: skip,
  });

  // The next flow was not skipped.
  flow().resetFlowData();
  flow().setFlowId({ type: 'f2' });
  expect(flow().skipOnboardingData).toBeNull();
});
