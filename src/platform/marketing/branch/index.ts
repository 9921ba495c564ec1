import { createBranchStandIn } from './standIn';

export const branch = createBranchStandIn();
export { BRANCH_REFERRER, BRANCH_STANDARD_EVENTS, type BranchParams, type IBranch, type IBranchEvent } from './types';
