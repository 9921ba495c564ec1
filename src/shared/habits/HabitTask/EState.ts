/** Of a task, or of a day in the week's row. */
export const EState = {
  INACTIVE: 'INACTIVE',
  INCOMPLETE: 'INCOMPLETE',
  MISSED: 'MISSED',
  COMPLETED: 'COMPLETED',
} as const;

export type EState = keyof typeof EState;
