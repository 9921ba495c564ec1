export { TrustMarkersV2 } from './TrustMarkersV2';
