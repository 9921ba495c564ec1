import type { IConcern, IOption } from './shape';

/** The options of each level stand in the concern's own order. */
export interface ISelection {
  concern?: IConcern;
  first: readonly IOption[];
  second: readonly IOption[];
}

/** A concern with the ids of the chosen options in the place of its options. Empty for no concern. */
export interface IApplied {
  category: Partial<Omit<IConcern, 'subconcern' | 'subconcernTwo'>> & {
    subconcern?: readonly string[];
    subconcernTwo?: readonly string[];
  };
}

export const idsOf = (options: readonly IOption[]): string[] => options.map(({ id }) => id);

const among = (options: readonly IOption[] | undefined, ids: readonly string[]) =>
  options?.filter(({ id }) => ids.includes(id)) ?? [];

/** What is no longer on offer isn't selected, and the second level counts only below a first. */
export function selectionOf(
  filters: readonly IConcern[],
  concernId: string | undefined,
  firstIds: readonly string[],
  secondIds: readonly string[],
): ISelection {
  const concern = filters.find(({ id }) => id === concernId);
  const first = among(concern?.subconcern, firstIds);
  return { concern, first, second: first.length > 0 ? among(concern?.subconcernTwo, secondIds) : [] };
}

/** A choice on one level drops those below it. */
export function createApplyHandlers(
  filters: readonly IConcern[],
  { concern, first }: ISelection,
  onApply: (applied: IApplied) => void,
) {
  const apply = (chosen: IConcern | undefined, subconcern: readonly string[], subconcernTwo: readonly string[]) =>
    onApply({ category: { ...chosen, subconcern, subconcernTwo } });
  return {
    handleConcernApplyPress: (concernId?: string): void => {
      const chosen = filters.find(({ id }) => id === concernId);
      apply(chosen, [], []);
    },
    handleSubconcernApplyPress: (ids: readonly string[]) => apply(concern, ids, []),
    handleSubconcernTwoApplyPress: (ids: readonly string[]) => apply(concern, idsOf(first), ids),
  };
}
