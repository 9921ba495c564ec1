export { CartTrustMarkers } from './CartTrustMarkers';
