import { StyleSheet, View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

export interface ICartTextProps {
  title?: string;
  description?: string;
  dynamicState?: { cartTotalItemCount?: number };
}

/** A heading that counts the cart's items. */
export function CartText({ title, description, dynamicState }: ICartTextProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const count = dynamicState?.cartTotalItemCount ?? 0;
  return (
    <View style={styles.block}>
      <Typography variant="subheading-bold" role="heading">
        {title}
        <Typography variant="body-base-regular">{`  - ${count} ${count === 1 ? 'item' : 'items'}`}</Typography>
      </Typography>
      {!!description && (
        <Typography variant="tag-regular" style={styles.description}>
          {description}
        </Typography>
      )}
    </View>
  );
}
CartText.context = ['cartTotalItemCount'];

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    block: { gap: SIZE[0.5], paddingHorizontal: SIZE[2], paddingVertical: SIZE[1] },
    description: { color: COLOR.TEXT.SECONDARY_TEXT },
  });
