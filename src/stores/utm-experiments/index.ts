export { getFirstTouchUTMExperiments, objectToQueryString } from './campaign';
export { EXPERIMENTS_FEATURE_FLAGS, getFlag, useExperimentEnabled, useFlagsStore } from './flags';
export { useUtmExperimentsBoot } from './useUtmExperimentsBoot';
