export { userAttributes } from './userAttributes';
export { watchCrashIdentity } from './watchCrashIdentity';
export { watchUserAttributes } from './watchUserAttributes';
