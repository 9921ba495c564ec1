import { QueryClientProvider } from '@tanstack/react-query';
import type { ReactNode } from 'react';

import { createQueryClient } from '@/core/http/queryClient';

/** A client with the app's defaults, empty at the start of each test. `jest.setup.ts` sees to it that Jest can exit. */
export const queryClient = createQueryClient();
beforeEach(() => queryClient.clear());

/** Around what a test draws, or as its `wrapper`. */
export const QueryProvider = ({ children }: { children?: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
