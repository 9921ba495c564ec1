export { Certificate } from './Certificate';
export { Certifications } from './Certifications';
export { certifications } from './shape';
