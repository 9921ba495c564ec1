import type { Shaped } from '@/core/shape';
import { ProgressLine } from '@/shared/habits/ProgressBar';

import { CheckBox } from './CheckBox';
import type { progressRow } from './shape';

/** A line of a progress report that ends in a check box. A tick in it saves nothing. */
export function ProgressBarV2({ id, checkBox, ...row }: Shaped<typeof progressRow>) {
  return (
    <ProgressLine {...row}>
      <CheckBox {...checkBox} id={id} nativeID={row.nativeIds?.text2} spokenLabel={row.progress} />
    </ProgressLine>
  );
}
