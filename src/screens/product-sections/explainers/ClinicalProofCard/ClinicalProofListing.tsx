import { FlatList } from 'react-native';

import { ROW_ENDS } from '../../cardLooks';
import { ClinicalProofCard, type IClinicalProof, type IClinicalProofCardProps } from './ClinicalProofCard';

interface IClinicalProofListingProps extends Pick<IClinicalProofCardProps, 'actions'> {
  clinicalProofs?: readonly IClinicalProof[];
  dynamicState?: { category?: string };
}

export function ClinicalProofListing({ clinicalProofs, dynamicState, actions }: IClinicalProofListingProps) {
  if (!clinicalProofs?.length) return null;
  return (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={ROW_ENDS}
      data={clinicalProofs}
      renderItem={({ item }) => <ClinicalProofCard {...item} category={dynamicState?.category} actions={actions} />}
    />
  );
}

ClinicalProofListing.actions = ['onClinicalProofClick'];
ClinicalProofListing.context = ['category'];
