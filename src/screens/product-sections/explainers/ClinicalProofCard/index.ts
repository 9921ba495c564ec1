export { ClinicalProofListing } from './ClinicalProofListing';
