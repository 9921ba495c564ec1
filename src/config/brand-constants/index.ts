export { GLOBAL_CONSTANT, useGlobalConstant } from './brandConstants';
