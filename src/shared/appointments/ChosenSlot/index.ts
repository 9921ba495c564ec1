export { ChosenSlot, type IShownSlot } from './ChosenSlot';
