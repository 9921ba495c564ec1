import Typography from '@/lumo/src/components/common/Typography';
import { useTheme } from '@/lumo/src/theme';

/** Above a page that goes on showing what it had, such as an appointment's old day. `usePageInFront` tries again. */
export function OutdatedNote({ isShown }: { isShown: boolean }) {
  const { COLOR, SIZE } = useTheme().DLS;
  if (!isShown) return null;
  return (
    <Typography
      variant="body-base-regular"
      role="alert"
      color={COLOR.TEXT.PRIMARY_TEXT}
      style={{ padding: SIZE[1], textAlign: 'center', backgroundColor: COLOR.WARNING[100] }}
    >
      This page may be out of date. We’ll keep trying.
    </Typography>
  );
}
