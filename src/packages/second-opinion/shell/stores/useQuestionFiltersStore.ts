import { create } from 'zustand';

type Filters = Readonly<Record<string, string>>;

interface IQuestionFiltersStore {
  /** The chosen values by the filters' names. */
  filters: Filters;
  /** The other filters keep their values. */
  setFilters: (changed: Filters) => void;
}

export const useQuestionFiltersStore = create<IQuestionFiltersStore>((set) => ({
  filters: {},
  setFilters: (changed) => set(({ filters }) => ({ filters: { ...filters, ...changed } })),
}));
