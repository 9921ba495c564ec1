export { generateHabitWebViewUrl } from './generateHabitWebViewUrl';
export { isOwnWebAddress, isTrustedWithLogin, originsWithLogin } from './ownAddresses';
