export { BoostButton } from './BoostButton';
export { CTAAction } from './CTAAction';
export { BOOST_ACTIONS, BOOST_CONTEXT, type IBoostActions, type IBoostContext } from './page';
export { swipeSettings, swipeStyles, taskCta } from './shape';
export { STBAction } from './STBAction';
