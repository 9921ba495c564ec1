export { GenericCTAGrid as default, type IGenericCTAGridProps } from './GenericCTAGrid';
