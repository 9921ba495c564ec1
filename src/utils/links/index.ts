export { checkForBranchParamInLaunchLink, checkIfLinkIsBranchDeepLink } from './branchLinks';
