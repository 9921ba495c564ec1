import type { Shaped } from '@/core/shape';
import { type IProgressBarProps, ProgressBar } from '@/shared/habits/ProgressBar';

import { ProgressBarV2 } from './ProgressBarV2';
import type { progressRow } from './shape';

interface IShowListProps {
  list?: readonly Shaped<typeof progressRow>[];
  /** Holds for every row. */
  config?: IProgressBarProps['config'];
}

/** The rows of a progress report. */
export function ShowList({ list = [], config }: IShowListProps) {
  return list.map((row, place) => {
    const Row = row.isCheckBox ? ProgressBarV2 : ProgressBar;
    return <Row key={`${place} ${row.id}`} {...row} config={config} />;
  });
}
