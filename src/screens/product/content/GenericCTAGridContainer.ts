/*
 * Puts the grid of call-to-action cards behind a shape that leaves state and analytics open.
 */
import { anyRecord, list, record } from '@/core/shape';
import GenericCTAGrid from '@/lumo/src/components/common/GenericCTAGrid';
import { behindShape } from '@/widgets/runtime';

const ctaGrid = record({ ctaCardData: list(record({ state: anyRecord })), analytics: anyRecord });

export const GenericCTAGridContainer = behindShape(ctaGrid, GenericCTAGrid);
