export { DiagnosisSummary as default } from './DiagnosisSummary';
