export { type IOnboardingScreensProps, OnboardingScreens as default } from './OnboardingScreens';
