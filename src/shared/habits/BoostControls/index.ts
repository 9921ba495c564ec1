export { BoostButton } from './BoostButton';
export { CTAAction } from './CTAAction';
export { BOOST_ACTIONS, type IBoostActions } from './page';
export { swipeSettings, swipeStyles, taskCta } from './shape';
export { STBAction } from './STBAction';
