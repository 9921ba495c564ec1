import { useState } from 'react';
import { View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import { formatPrice } from '@/utils/prices';

import { generateStyles } from './cards.styles';
import { FoldButton } from './ChevronV2';

interface IBuyNowFreeGiftProps {
  /** The gift's price takes the place of "#{PRODUCT_PRICE}". */
  title?: string;
  titleColor?: string;
  backgroundColor?: string;
  productImage?: string;
  productTitle?: string;
  productPrice?: number;
  freeImage?: string;
}

export function BuyNowFreeGift(props: IBuyNowFreeGiftProps) {
  const { title = '', titleColor, backgroundColor, productImage, productTitle, productPrice, freeImage } = props;
  const styles = useThemedStyleSheet(generateStyles);
  const { PRIMARY, TEXT } = useTheme().DLS.COLOR;
  const [expanded, setExpanded] = useState(false);
  const price = productPrice === undefined ? '' : formatPrice(productPrice);
  const heading = price ? title.replace('#{PRODUCT_PRICE}', price) : title.replace(/ ?₹?#\{PRODUCT_PRICE\}/, '');
  return (
    <View style={[styles.card, styles.gift, { backgroundColor: backgroundColor ?? PRIMARY[100] }]}>
      <View style={styles.row}>
        <Typography variant="body-base-bold" color={titleColor ?? TEXT.BRAND_TEXT} style={styles.texts}>
          {heading}
        </Typography>
        <FoldButton
          label="Your gift"
          isOpen={expanded}
          onChange={setExpanded}
          color={titleColor ?? TEXT.PRIMARY_TEXT}
        />
      </View>
      {expanded && (
        <View style={styles.row}>
          {!!productImage && <OptimizedImage source={{ uri: productImage }} viewWidth="SMALL" style={styles.picture} />}
          <View style={styles.texts}>
            <Typography variant="body-base-regular">{productTitle}</Typography>
            {!!price && <Typography variant="body-base-regular" style={styles.struck}>{`₹${price}`}</Typography>}
          </View>
          {!!freeImage && <OptimizedImage source={{ uri: freeImage }} viewWidth="SMALL" style={styles.icon} />}
        </View>
      )}
    </View>
  );
}
