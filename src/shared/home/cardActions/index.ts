export { createCardActions } from './createCardActions';
export { useConsultCardClicked } from './useConsultCardClicked';
