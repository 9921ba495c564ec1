export interface Form {
  id: string;
  source: string;
  category: string;
  /** The ids of the chosen options, by question. */
  answers: Record<string, readonly number[]>;
  isCompleted: boolean;
  /** None for a guest's form, until it is claimed. */
  ownerId?: string;
}

/** The assessment forms that were begun. */
export function newForms() {
  const forms: Form[] = [];
  return {
    begin(details: Pick<Form, 'source' | 'category' | 'ownerId'>): Form {
      const form = { ...details, id: crypto.randomUUID(), answers: {}, isCompleted: false };
      forms.push(form);
      return form;
    },
    find: (id: unknown) => forms.find((form) => form.id === id),
    lastOf: (ownerId: string, source: string) =>
      forms.findLast((form) => form.ownerId === ownerId && form.source === source),
  };
}
