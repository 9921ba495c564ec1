import { fireEvent, screen } from '@testing-library/react-native';
import { noop } from 'es-toolkit';

/** Tells the grids and sliders on the screen how wide they are. Until then they are empty. A navigator wants a height too. */
export async function layOut(width = 328, height?: number): Promise<void> {
  const measured = screen.container.queryAll(({ props }) => typeof props.onLayout === 'function');
  const event = { nativeEvent: { layout: { width, height } }, persist: noop };
  for (const view of measured) await fireEvent(view, 'layout', event);
}
