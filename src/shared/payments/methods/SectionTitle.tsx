/*
 * Draws a section's title as a heading whose test id contains the title, or nothing when the title
 * is missing or empty.
 */
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import { generateStyles } from './sections.styles';

export function SectionTitle({ title }: { title?: string }) {
  const styles = useThemedStyleSheet(generateStyles);
  if (!title) return null;
  return (
    <Typography variant="body-base-bold" role="heading" testID={`${title} Header`} style={styles.heading}>
      {title}
    </Typography>
  );
}
