export { TrustMarkerV2 as default } from './TrustMarkerV2';
