import { View, type ViewProps } from 'react-native';

/** A list's cell for slides of one height: browsers put each into one more box, which it has to fill. */
export const SlideCell = ({ style, children, onLayout, onFocusCapture }: ViewProps) => (
  <View style={[style, { flexGrow: 1 }]} onLayout={onLayout} onFocusCapture={onFocusCapture}>
    {children}
  </View>
);
