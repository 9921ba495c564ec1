import type { FC } from 'react';

import type { IStorageSweepProps } from './types';

/** What a frame has stored is the browser's own, as its cookies are. */
export const StorageSweep: FC<IStorageSweepProps> = () => null;
