export { nativeExceptions } from './nativeExceptions';
export { onScriptException } from './scriptExceptions';
