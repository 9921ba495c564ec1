export { GenericCTACard as default, type ICtaCardState, type IGenericCTACardProps } from './GenericCTACard';
export { RightArrowButton } from './RightArrowButton';
