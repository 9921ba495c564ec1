export { ConsultCallout, consultCallout, type IConsultCallout } from './ConsultCallout';
