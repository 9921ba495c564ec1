export { ReportAppShell } from './ReportAppShell';
export { ReportPage } from './ReportPage';
