export { DiagnosisReport } from './DiagnosisReport';
