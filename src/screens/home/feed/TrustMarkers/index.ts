export { TrustMarkers } from './TrustMarkers';
