export { alertMessage, AlertMessageBox } from './AlertMessageBox';
