export { DiagnosisSummary } from './DiagnosisSummary';
