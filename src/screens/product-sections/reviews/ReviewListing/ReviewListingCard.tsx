/*
 * Draws a single review, padded and growing into the spare room of its container, with a close
 * icon for its photo preview.
 */
import { iconUrl } from '@/config/origins';
import { useTheme } from '@/lumo/src/theme';
import type { ReviewRecord } from '@/stores/reviews';

import { Review } from './Review';

/**
 * Built once when the module loads, so the cards share one object.
 */
const ICONS = { closeIcon: iconUrl('close') };

/** A review that fills the frame around it. */
export function ReviewListingCard({ review }: { review: ReviewRecord }) {
  const { SIZE } = useTheme().DLS;
  return <Review review={review} iconConfig={ICONS} style={{ flexGrow: 1, padding: SIZE[2] }} />;
}
