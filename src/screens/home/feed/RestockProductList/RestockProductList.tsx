import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import type { IPageProgress } from '@/widgets/actions';
import { RenderText } from '@/widgets/common/CoachCard';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { type IRestockActions, RestockProductView } from './RestockProduct';
import { restockProductList } from './shape';

/** What the customer will soon have used up. */
export const RestockProductList = behindShape(restockProductList, RestockProductListView);

type Props = WidgetProps<typeof restockProductList, IRestockActions, IPageProgress>;

function RestockProductListView({ title, list, config, actions, dynamicState }: Props) {
  const styles = useThemedStyleSheet(generateStyles);
  const { BRAND_TEXT } = useTheme().DLS.COLOR.TEXT;
  return (
    <View style={[styles.frame, config?.listContainerStyles]}>
      <RenderText
        text={title}
        variant="heading-sm-bold"
        styles={[{ color: BRAND_TEXT }, styles.title, config?.titleStyles]}
      />
      <View style={styles.cards}>
        {list.map((card, index) => (
          <RestockProductView key={card.id ?? index} {...card} {...{ index, config, actions, dynamicState }} />
        ))}
      </View>
    </View>
  );
}

RestockProductListView.actions = RestockProductView.actions;
RestockProductListView.context = RestockProductView.context;

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    frame: { padding: SIZE[2] },
    title: { textAlign: 'left', marginBottom: SIZE[2] },
    cards: { gap: SIZE[4] },
  });
