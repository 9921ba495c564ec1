import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export interface IConditionComponentProps {
  /** The children show while this holds something; an empty list doesn't. */
  value?: unknown;
  /** Given, the children stand in a box of this style. */
  style?: StyleProp<ViewStyle>;
  /** Names that box to the platform. */
  nativeId?: string;
  children?: ReactNode;
}

export function ConditionComponent({ value, style, nativeId, children }: IConditionComponentProps) {
  if (!value || (Array.isArray(value) && value.length === 0)) return null;
  if (!style && !nativeId) return children;
  return (
    <View style={style} nativeID={nativeId}>
      {children}
    </View>
  );
}
