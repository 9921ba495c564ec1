export { MiniAssessmentAppShell } from './MiniAssessmentAppShell';
