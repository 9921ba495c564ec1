export { useAuthNav } from './useAuthNav';
export { useCarouselCardAction } from './useCarouselCardAction';
export { type IExit, useExit } from './useExit';
export { useForceLogin } from './useForceLogin';
export { useGoBack } from './useGoBack';
export { useHeaderActions } from './useHeaderActions';
export { useProductCardClick } from './useProductCardClick';
export { useReadMore } from './useReadMore';
export { useReelsTestimonial } from './useReelsTestimonial';
