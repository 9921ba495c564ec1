export { TrustMarkerV2 } from './TrustMarkerV2';
