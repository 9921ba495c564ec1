import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

interface ILook {
  isHorizontal: boolean;
  isSingle: boolean;
  btnBgColor?: string;
  btnTextColor?: string;
}

function tileSize({ DLS: { SIZE }, DIMENSION }: ITheme, { isHorizontal, isSingle }: ILook) {
  if (!isHorizontal) return { width: SIZE[20], height: SIZE[35] };
  if (!isSingle) return { width: SIZE[41], height: SIZE[23] };
  const width = DIMENSION.window.width - SIZE[4];
  return { width, height: width / 1.78 };
}

export function generateStyles(theme: ITheme, look: ILook) {
  const { BORDER_RADIUS, COLOR, SIZE, STROKE } = theme.DLS;
  const { width, height } = tileSize(theme, look);
  return StyleSheet.create({
    reel: { width, marginRight: SIZE[1] },
    tile: {
      height,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: BORDER_RADIUS[2],
      overflow: 'hidden',
    },
    videoIcon: { position: 'absolute', top: SIZE[1], right: SIZE[1], width: 20, height: 14 },
    playButton: { width: SIZE[5], height: SIZE[5] },
    views: { position: 'absolute', bottom: SIZE[1], left: SIZE[1], flexDirection: 'row', alignItems: 'center' },
    viewsIcon: { width: SIZE[2], height: SIZE[2], marginRight: SIZE[0.5] },
    viewCount: { color: COLOR.NEUTRALS.WHITE },
    caption: { maxWidth: SIZE[41], marginTop: SIZE[2] },
    // Keeps the buttons of neighbours on one line, whatever their captions.
    gap: { flexGrow: 1, minHeight: SIZE[2] },
    button: {
      height: SIZE[5],
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: BORDER_RADIUS[1],
      borderWidth: STROKE[2],
      borderColor: COLOR.PRIMARY[500],
      backgroundColor: look.btnBgColor ?? COLOR.NEUTRALS.WHITE,
    },
    buttonLabel: { color: look.btnTextColor ?? COLOR.PRIMARY[500] },
  });
}
