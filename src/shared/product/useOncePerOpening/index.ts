export { useOncePerOpening } from './useOncePerOpening';
