export interface ICheckBoxOption {
  id?: string | number;
  text?: string;
  /** Selected from the start. */
  isSelected?: boolean;
}

const ALL = 'All of the above';
const NONE = 'None of the above';

export const isIn = (values: readonly ICheckBoxOption[], { id }: ICheckBoxOption): boolean =>
  values.some((value) => value.id === id);

/** What is selected of `data` after a press where several options may be. */
export function selectionAfter<Option extends ICheckBoxOption>(
  pressed: Option,
  values: readonly Option[],
  data: readonly Option[],
): readonly Option[] {
  if (pressed.text === NONE) return [pressed];
  const selected = values.find((value) => value.id === pressed.id);
  if (selected?.text === ALL) return [];
  if (selected) return values.filter((value) => value.id !== pressed.id && value.text !== ALL);
  if (pressed.text === ALL) return data.filter((option) => option.text !== NONE);
  return [...values.filter((value) => value.text !== NONE), pressed];
}
