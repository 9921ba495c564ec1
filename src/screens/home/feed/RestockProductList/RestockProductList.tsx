import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { recordsOf, textOf } from '@/lumo/src/utils/serverData';
import { RenderText } from '@/widgets/common/CoachCard';

import { type IRestockCard, type IRestockPage, RestockProduct } from './RestockProduct';

export interface IRestockProductListProps extends IRestockPage {
  title?: string;
  list?: readonly (IRestockCard | null)[] | null;
}

/** What the customer will soon have used up. */
export function RestockProductList({ title, list, config, actions, dynamicState }: IRestockProductListProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { BRAND_TEXT } = useTheme().DLS.COLOR.TEXT;
  const cards = recordsOf(list);
  if (cards.length === 0) return null;
  return (
    <View style={[styles.frame, config?.listContainerStyles]}>
      <RenderText
        text={title}
        variant="heading-sm-bold"
        styles={[{ color: BRAND_TEXT }, styles.title, config?.titleStyles]}
      />
      <View style={styles.cards}>
        {cards.map((card, index) => (
          <RestockProduct
            key={textOf(card.id) || index}
            {...card}
            index={index}
            config={config}
            actions={actions}
            dynamicState={dynamicState}
          />
        ))}
      </View>
    </View>
  );
}

RestockProductList.context = RestockProduct.context;
RestockProductList.actions = RestockProduct.actions;

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    frame: { padding: SIZE[2] },
    title: { textAlign: 'left', marginBottom: SIZE[2] },
    cards: { gap: SIZE[4] },
  });
