import type { Feature } from '../site.ts';

export const habitTasks: Feature = () => {};
