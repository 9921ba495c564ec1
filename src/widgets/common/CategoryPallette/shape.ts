import {
  address,
  anyRecord,
  count,
  filledText,
  flag,
  list,
  needed,
  openRecord,
  orElse,
  record,
  text,
  viewStyle,
} from '@/core/shape';

/** What a press on a category asks the app to do. */
export const genericCta = openRecord({ actionName: needed(filledText), params: anyRecord });

export const category = record({
  /** May have simple markup. */
  categoryName: orElse(text, ''),
  description: text,
  image: record({ src: address }),
  cta: genericCta,
  nativeId: filledText,
});

export const paletteHeader = record({ title: needed(filledText), config: record({ maxLinesOfTitle: count }) });

export const categoryPallette = record({
  data: orElse(list(category), []),
  header: paletteHeader,
  config: record({ containerStyle: viewStyle, animate: flag }),
});
