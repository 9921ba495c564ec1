import { filledText, list, needed, oneOf, orElse, record, type Shaped, text } from '@/core/shape';

import { soCta } from '../soCta';

export const choice = record({ value: needed(text), label: needed(filledText) });

export const formField = record({
  name: needed(filledText),
  /** "question" is a text that offers similar questions. */
  type: needed(oneOf(['text', 'textarea', 'number', 'select', 'question'])),
  label: text,
  placeholder: text,
  options: list(choice),
  rules: record({
    /** What to say while the field is empty. */
    required: filledText,
    /** The source of a regular expression. */
    pattern: filledText,
  }),
});
export type IFormField = Shaped<typeof formField>;

export const genericFormDefinition = record({
  fields: orElse(list(formField), []),
  onSuccess: soCta,
  submitConfig: record({ absoluteUrl: text }),
});
export type GenericFormDefinition = Shaped<typeof genericFormDefinition>;
