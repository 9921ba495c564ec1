import { fireEvent, screen } from '@testing-library/react-native';
import { noop } from 'es-toolkit';

/** Tells the grids and sliders on the screen how wide they are. Until then they are empty. A navigator wants a height too. */
export async function layOut(width = 328, height?: number): Promise<void> {
  const measured = screen.container.queryAll(({ props }) => typeof props.onLayout === 'function');
  const event = { nativeEvent: { layout: { width, height } }, persist: noop };
  for (const view of measured) await fireEvent(view, 'layout', event);
}

/** Tells a list of pages as wide as the screen how long it is. Until then it has only its first page. */
export async function layOutPages(width: number, count: number): Promise<void> {
  await layOut(width, width);
  const [list] = screen.container.queryAll(({ props }) => props.pagingEnabled === true);
  await fireEvent(list!, 'contentSizeChange', width * count, width);
}
