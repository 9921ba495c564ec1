import { isValidElement, memo, type ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { shallow } from 'zustand/shallow';

import { pageItemId } from '../scrollToItem';

/** A list hands a cell its row, and beside it the place of a separator. */
const partsOf = ({ children }: ViewProps): ReactNode[] => (Array.isArray(children) ? children : [children]);

const isAlike = (a: ReactNode, b: ReactNode): boolean =>
  isValidElement(a) && isValidElement(b) ? a.type === b.type && a.key === b.key && shallow(a.props, b.props) : a === b;

/**
 * The view around each widget of a page that scrolls. A list would draw all its cells again whenever a scroll adds a
 * few; this one draws again only when its row is handed something new.
 */
export const PageCell = memo(
  function PageCell({ index, style, children, onLayout, onFocusCapture }: ViewProps & { index: number }) {
    return (
      <View testID={pageItemId(index)} style={style} onLayout={onLayout} onFocusCapture={onFocusCapture}>
        {children}
      </View>
    );
  },
  // A browser's list makes `onFocusCapture` anew each time, to do the same.
  (before, now) =>
    before.index === now.index &&
    before.style === now.style &&
    before.onLayout === now.onLayout &&
    partsOf(now).every((part, place) => isAlike(partsOf(before)[place], part)),
);
