export { ClinicalProofCard as default, type IClinicalProofCardProps } from './ClinicalProofCard';
export { ClinicalProofListing } from './ClinicalProofListing';
