const PICTURE = 64;
const SPACE = 20;
/** A product with the space under it. */
export const ROW = PICTURE + SPACE;

interface IGroupState {
  products: number;
  collapsed: boolean;
  isExpanded: boolean;
}

/** A group moves to `container` and `kit`; `spaceBelow` applies at once. */
export function groupHeights({ products, collapsed, isExpanded }: IGroupState) {
  const spaceBelow = isExpanded ? SPACE : 0;
  if (!collapsed) return { container: ROW * products, kit: 0, spaceBelow };
  return { container: isExpanded ? ROW * (products + 1) + SPACE : ROW, kit: ROW, spaceBelow };
}
