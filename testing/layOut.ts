import { fireEvent, screen } from '@testing-library/react-native';

/** Tells the grids and sliders on the screen how wide they are. Until then they are empty. */
export async function layOut(width = 328): Promise<void> {
  const measured = screen.container.queryAll(({ props }) => typeof props.onLayout === 'function');
  for (const view of measured) await fireEvent(view, 'layout', { nativeEvent: { layout: { width } } });
}
