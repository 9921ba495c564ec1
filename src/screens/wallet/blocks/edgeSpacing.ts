/** A row begins and ends with the space `start`; neighbours are `end` apart. */
export const edgeSpacing = <Space>(index: number, length: number, start: Space, end: Space) => ({
  marginStart: index === 0 ? start : 0,
  marginEnd: index === length - 1 ? start : end,
});
