import { useShallow } from 'zustand/react/shallow';

/** The record of the render before for as long as the new one is equal to it field by field. */
export const useSteadyRecord = <T extends object>(record: T): T => useShallow((latest: T) => latest)(record);
