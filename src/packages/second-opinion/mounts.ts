import { lazyView } from '@/core/lazy';

const Mount = lazyView(() =>
  import('./session/SecondOpinionMount').then(({ SecondOpinionMount }) => SecondOpinionMount),
);

export const mounts = { SecondOpinionMount: () => Mount };
