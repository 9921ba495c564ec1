import { omit } from 'es-toolkit';
import { create } from 'zustand';

interface IWidgetsStore {
  /** True under the identifier of a widget that must fetch its data again. */
  widgets: Readonly<Record<string, boolean>>;
  setWidgetState: (identifier: string, isOutdated: boolean) => void;
  removeWidget: (identifier: string) => void;
  removeAllWidgets: () => void;
}

/** Through it the answer to an action refreshes single widgets of a page. */
export const useWidgetsStore = create<IWidgetsStore>((set) => ({
  widgets: {},
  setWidgetState: (identifier, isOutdated) =>
    set(({ widgets }) => ({ widgets: { ...widgets, [identifier]: isOutdated } })),
  removeWidget: (identifier) => set(({ widgets }) => ({ widgets: omit(widgets, [identifier]) })),
  removeAllWidgets: () => set({ widgets: {} }),
}));
