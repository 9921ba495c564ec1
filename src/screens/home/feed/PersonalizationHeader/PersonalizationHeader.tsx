import type { ReactNode } from 'react';
import { View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useTheme } from '@/lumo/src/theme';
import { textOf } from '@/lumo/src/utils/serverData';

interface IPersonalizationHeaderProps {
  state?: { greetingMessage?: readonly string[]; greetingColor?: string } | null;
  /** The widgets that the greeting leads to. */
  children?: ReactNode;
}

export function PersonalizationHeader({ state, children }: IPersonalizationHeaderProps) {
  const { COLOR, SIZE } = useTheme().DLS;
  const { greetingMessage, greetingColor } = state ?? {};
  const lines = Array.isArray(greetingMessage) ? greetingMessage.map(textOf).filter(Boolean) : [];
  if (lines.length === 0 && !children) return null;
  return (
    <View style={{ marginTop: SIZE[6], paddingHorizontal: SIZE[2] }}>
      {lines.map((line, index) => (
        <Typography key={index} variant="heading-sm-bold" color={textOf(greetingColor) || COLOR.NEUTRALS.BLACK}>
          {line}
        </Typography>
      ))}
      {children}
    </View>
  );
}
