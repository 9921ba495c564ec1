import { identifier, list, needed, record, type Shaped, text } from '@/core/shape';

const pickerItems = list(record({ label: text, value: needed(identifier) }));

/** The height step's part of the form configuration. */
export const heightConfig = record({
  feetOptionsList: pickerItems,
  inchesOptionList: pickerItems,
  /** The units beside the chosen entries, which take the colour of `category`. */
  initialValues: record({ feetLabel: text, inchesLabel: text }),
  category: text,
  option: identifier,
});
export type HeightConfig = Shaped<typeof heightConfig>;
