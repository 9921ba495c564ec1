import type { ComponentType } from 'react';

interface ISample {
  title: string;
  Component: ComponentType;
}

/** A page of the gallery: what belongs together in the component library. */
export interface IChapter {
  title: string;
  samples: readonly ISample[];
  /** Fills the screen in the place of samples. */
  Page?: ComponentType;
}
