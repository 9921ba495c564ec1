export { createContainer, type ISectionInput } from './createContainer';
