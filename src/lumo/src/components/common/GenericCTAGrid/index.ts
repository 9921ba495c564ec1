export { GenericCTAGrid as default } from './GenericCTAGrid';
