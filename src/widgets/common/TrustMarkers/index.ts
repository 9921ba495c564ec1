export { TrustMarkers as default } from './TrustMarkers';
