import { createBranchStandIn } from './standIn';

export const branch = createBranchStandIn();
export { BRANCH_REFERRER, type BranchParams, type IBranchEvent } from './types';
