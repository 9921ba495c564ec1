import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { IBaseProduct } from '@/utils/product';

import { generateStyles } from './ProductCard.styles';

/** What the product helps with, in one line. */
export function Concerns({ concerns }: Pick<IBaseProduct, 'concerns'>) {
  const styles = useThemedStyleSheet(generateStyles);
  const concern = concerns?.find(({ label }) => label === 'For');
  if (!concern?.text) return null;
  return (
    <Typography variant="x-small" numberOfLines={1} style={styles.forWhom}>
      {`For ${concern.text}`}
    </Typography>
  );
}
