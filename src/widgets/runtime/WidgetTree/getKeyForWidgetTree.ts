/*
 * Keys a widget by its identifier, else by type and position, like NOTE3.
 */
import { textOf } from '@/lumo/src/utils/serverData';

import type { IWidgetNode } from '../../types';

export const getKeyForWidgetTree = ({ identifier, type }: IWidgetNode, position: number): string =>
  textOf(identifier) || `${textOf(type)}${position}`;
