import type { ComponentType, ReactNode } from 'react';

export type Wrapper = ComponentType<{ children?: ReactNode }>;

/** One wrapper out of several, the first around all the others. */
export function combineComponents(...wrappers: readonly Wrapper[]): Wrapper {
  return function CombinedComponents({ children }) {
    return wrappers.reduceRight<ReactNode>((inner, Component) => <Component>{inner}</Component>, children);
  };
}
