export { Certifications } from './Certifications';
export { certifications } from './shape';
