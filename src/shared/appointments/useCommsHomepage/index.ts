export { useCommsHomepage } from './useCommsHomepage';
