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

/** A menu opens below its anchor, or above it in the lower half of the window, and leans towards the middle. */
export function placeMenu(anchor: Frame, window: Size) {
  const top = anchor.y + anchor.height;
  const bottom = window.height - anchor.y;
  const left = Math.max(anchor.x, MARGIN);
  const right = Math.max(window.width - anchor.x - anchor.width, MARGIN);
  return {
    ...(top + anchor.y > window.height
      ? { bottom, maxHeight: window.height - bottom - MARGIN }
      : { top, maxHeight: window.height - top - MARGIN }),
    ...(anchor.x > window.width - anchor.x - anchor.width
      ? { right, maxWidth: window.width - right - MARGIN }
      : { left, maxWidth: window.width - left - MARGIN }),
  };
}
