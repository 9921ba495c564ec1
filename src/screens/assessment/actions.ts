/*
 * An empty action table: nothing is registered from here.
 */
import type { IActionTable } from '@/actions/actionTable';

export const actions: IActionTable = {};
