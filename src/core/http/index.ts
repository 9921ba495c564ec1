export { CallDroppedError, type INativeCoreOptions, LONGEST_CALL } from './createClient';
export { getHeadersForApp } from './getHeadersForApp';
export { isHeader } from './isHeader';
export {
  analytics,
  deleteResource,
  fetchResource,
  initializeNativeCore,
  patchResource,
  postResource,
  putResource,
} from './nativeCore';
export { isRefusal, isUnanswered, readFailure } from './readAnswer';
export type { IAnswer, ICallOptions, ICallRequest, ICallResponse } from './types';
export { usePost } from './usePost';
