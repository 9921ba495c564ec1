export { noop } from 'es-toolkit';

export { mappedSizes, mappedSizesInNumber as getResponsiveSize } from '../theme/sizes';
export { convertHexToRGBA } from './convertHexToRGBA';
export { isDiscountAvailable } from './isDiscountAvailable';
export { getFormattedDate, padZero, replaceBr } from './text';
export { validateEmail, validatePhoneNumber } from './validation';
