export { generateHabitWebViewUrl } from './generateHabitWebViewUrl';
export { isOwnWebAddress, isTrustedWithLogin } from './ownAddresses';
