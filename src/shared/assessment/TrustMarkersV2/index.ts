export { TrustMarker, TrustMarkersV2 } from './TrustMarkersV2';
