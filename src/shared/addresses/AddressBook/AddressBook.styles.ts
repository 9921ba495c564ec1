/*
 * Builds the styles that both address books and the delivery heading share. A button combines
 * `add`, which gives its size and shape, with either the light or the primary look.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

/**
 * `limited` keeps a short list as low as its content and lets a long one scroll: with a window 800
 * high it stops at 480.
 */
export const generateStyles = ({ DIMENSION: { window }, DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    column: { width: '100%', gap: SIZE[1.5] },
    heading: { gap: SIZE[0.5] },
    subtitle: { color: COLOR.TEXT.SECONDARY_TEXT },
    deliveryType: { color: COLOR.SUCCESS[500] },
    shell: { gap: SIZE[1.25] },
    bone: { borderRadius: BORDER_RADIUS[0.5] },
    panel: { borderRadius: BORDER_RADIUS[1], backgroundColor: COLOR.BACKGROUND[500] },
    limited: { flexGrow: 0, maxHeight: window.height * 0.6 },
    add: { alignItems: 'center', justifyContent: 'center', minHeight: SIZE[6], borderRadius: BORDER_RADIUS[1] },
    lightAdd: { marginTop: SIZE[1], backgroundColor: COLOR.PRIMARY[100] },
    lightAddLabel: { color: COLOR.TEXT.BRAND_TEXT },
    primaryAdd: { backgroundColor: COLOR.PRIMARY[500] },
    primaryAddLabel: { color: COLOR.NEUTRALS.WHITE },
  });
