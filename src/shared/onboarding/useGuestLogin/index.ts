export { useGuestLogin } from './useGuestLogin';
