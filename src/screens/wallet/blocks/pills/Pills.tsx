/*
 * Lays pills out in a sideways scrolling row and passes the caller's actions to each. One config
 * serves the row and its pills: container and itemStyles are read here, the text and pill styles
 * by RenderItem.
 */
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';

import { edgeSpacing } from '../edgeSpacing';
import { type IPill, type IPillItemProps, RenderItem } from './RenderItem';

export interface IPillsProps extends Pick<IPillItemProps, 'actions'> {
  data?: readonly IPill[];
  config?: IPillItemProps['config'] & {
    container?: StyleProp<ViewStyle>;
    itemStyles?: { marginStart?: number; marginEnd?: number };
  };
}

/** Amounts to add with one tap. */
export function Pills({ data = [], config, actions }: IPillsProps) {
  // With the defaults, both ends and the gaps between pills are 10 wide.
  const { marginStart = 10, marginEnd = 10 } = config?.itemStyles ?? {};
  if (data.length === 0) return null;
  // With "handled", a pill reacts to the first tap while the keyboard is open, rather than that
  // tap just closing it.
  return (
    <View style={config?.container}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} keyboardShouldPersistTaps="handled">
        {data.map((item, index) => (
          <View key={index} style={edgeSpacing(index, data.length, marginStart, marginEnd)}>
            <RenderItem item={item} config={config} actions={actions} />
          </View>
        ))}
      </ScrollView>
    </View>
  );
}
