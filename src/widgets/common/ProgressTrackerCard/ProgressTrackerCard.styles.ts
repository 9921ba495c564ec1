import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';
import { textOf } from '@/lumo/src/utils/serverData';

import type { CardState } from './progress';

type StateColors = Partial<Record<CardState, string>> | null;

export interface IStyleColors {
  bgColor?: StateColors;
  borderColor?: StateColors;
  lineColor?: StateColors;
}

interface ILook {
  colors?: IStyleColors | null;
  state: CardState;
}

export function generateStyles({ DLS }: ITheme, { colors, state }: ILook) {
  const { BORDER_RADIUS, COLOR, SIZE, STROKE } = DLS;
  const done = textOf(colors?.lineColor?.complete) || COLOR.SUCCESS[500];
  const late = textOf(colors?.lineColor?.delayed) || COLOR.ERROR[500];
  const pending = textOf(colors?.lineColor?.default) || COLOR.DIVIDERS.LIGHT;
  const line = { flex: 1, height: SIZE[0.12] };
  const marker = { width: SIZE[1.5], height: SIZE[1.5], borderRadius: BORDER_RADIUS[0.5] };
  return StyleSheet.create({
    card: {
      flexGrow: 1,
      width: '100%',
      padding: SIZE[2.5],
      borderRadius: BORDER_RADIUS[2],
      borderWidth: STROKE[2],
      borderColor: textOf(colors?.borderColor?.[state]) || COLOR.DIVIDERS.LIGHT,
      backgroundColor: textOf(colors?.bgColor?.[state]) || COLOR.BACKGROUND[200],
    },
    bar: { flexDirection: 'row', alignItems: 'center', marginTop: SIZE[1.5], marginBottom: SIZE[0.5] },
    connector: { flex: 1, flexDirection: 'row', alignItems: 'center' },
    doneLine: { ...line, backgroundColor: done },
    lateLine: { ...line, backgroundColor: late },
    pendingLine: { ...line, backgroundColor: pending },
    doneMarker: { ...marker, borderWidth: STROKE[3], borderColor: done },
    pendingMarker: { ...marker, backgroundColor: pending },
    icon: { width: SIZE[3], height: SIZE[3] },
    labels: { flexDirection: 'row', justifyContent: 'space-between', gap: SIZE[0.5] },
    label: { flexShrink: 1 },
    // A card without a footer keeps the room, so that cards side by side are equally high.
    footerRoom: { minHeight: SIZE[5], justifyContent: 'flex-end', paddingTop: SIZE[1] },
  });
}
