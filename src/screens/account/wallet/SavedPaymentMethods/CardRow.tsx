import { View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { SavedCard } from '@/stores/checkout';

import { generateStyles } from './SavedPaymentMethods.styles';

interface ICardRowProps {
  card: SavedCard;
  brand: { image: string; name?: string };
  deleteText: string;
  onDelete: () => void;
}

export function CardRow({ card, brand, deleteText, onDelete }: ICardRowProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const brandAndNumber = [brand.name ?? card.card_brand, card.card_number].filter(Boolean).join(' ');
  return (
    <View style={styles.row}>
      <View style={styles.brandFrame}>
        <OptimizedImage source={{ uri: brand.image }} viewWidth="SMALL" resizeMode="contain" style={styles.brand} />
      </View>
      <View style={styles.texts}>
        <Typography variant="body-base-regular">{card.nickname || card.name_on_card}</Typography>
        <Typography variant="tag-regular" style={styles.secondary}>
          {brandAndNumber}
        </Typography>
        <CustomPressable accessibilityLabel={`${deleteText} ${brandAndNumber}`} hitSlop={12} onPress={() => onDelete()}>
          <Typography variant="body-base-bold" style={styles.delete}>
            {deleteText}
          </Typography>
        </CustomPressable>
      </View>
    </View>
  );
}
