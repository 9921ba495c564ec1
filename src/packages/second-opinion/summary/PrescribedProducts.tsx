import { ScrollView, View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import Button from '@/lumo/src/components/core/Button';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import type { ConsultSummaryData } from '../shell/data/consultationSummaries';
import { SO_STRINGS } from '../shell/strings';
import { PrescribeProductCard } from './PrescribeProductCard';
import { generateStyles } from './summary.styles';

export interface IPrescribedProductsProps {
  prescribedProducts?: ConsultSummaryData['products'];
  prescribedProductsAction?: ConsultSummaryData['action'];
  onViewPrescribedProducts: () => void;
}

export function PrescribedProducts(props: IPrescribedProductsProps) {
  const { prescribedProducts, prescribedProductsAction: action, onViewPrescribedProducts } = props;
  const styles = useThemedStyleSheet(generateStyles);
  if (!prescribedProducts?.length) return null;
  return (
    <View style={styles.products}>
      <Typography role="heading" variant="body-base-bold" style={styles.inset}>
        {action?.headerText ?? SO_STRINGS.prescribedProducts}
      </Typography>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.productList}>
        {prescribedProducts.map((product) => (
          <PrescribeProductCard key={`${product.name}/${product.instructions}`} {...product} />
        ))}
      </ScrollView>
      <View style={styles.inset}>
        <Button
          fullWidth
          label={action?.buttonText ?? SO_STRINGS.viewPrescribedProducts}
          onPress={onViewPrescribedProducts}
        />
      </View>
    </View>
  );
}
