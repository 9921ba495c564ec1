/** Room between the menu and the window's edge. */
const MARGIN = 8;

interface Size {
  width: number;
  height: number;
}
export interface Frame extends Size {
  x: number;
  y: number;
}

/**
 * A menu opens below its anchor, where it covers nothing that belongs to the one before, or above it when only there is
 * room for its `height`. It leans towards the middle.
 */
export function placeMenu(anchor: Frame, window: Size, height: number) {
  const top = anchor.y + anchor.height;
  const bottom = window.height - anchor.y;
  const [roomBelow, roomAbove] = [window.height - top - MARGIN, anchor.y - MARGIN];
  const left = Math.max(anchor.x, MARGIN);
  const right = Math.max(window.width - anchor.x - anchor.width, MARGIN);
  return {
    ...(height > roomBelow && roomAbove > roomBelow ? { bottom, maxHeight: roomAbove } : { top, maxHeight: roomBelow }),
    ...(anchor.x > window.width - anchor.x - anchor.width
      ? { right, maxWidth: window.width - right - MARGIN }
      : { left, maxWidth: window.width - left - MARGIN }),
  };
}
