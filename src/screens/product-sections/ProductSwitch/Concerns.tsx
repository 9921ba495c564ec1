import { View } from 'react-native';

import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useTheme } from '@/lumo/src/theme';

export interface IConcernsProps {
  concerns?: readonly { label?: string; text?: string }[];
}

export function Concerns({ concerns = [] }: IConcernsProps) {
  const { COLOR, SIZE } = useTheme().DLS;
  if (concerns.length === 0) return null;
  return (
    <View style={{ flexGrow: 1, justifyContent: 'space-between' }}>
      {concerns.map(
        ({ label = '', text }, index) =>
          !!text && (
            <Typography
              key={index}
              variant="tag-regular"
              numberOfLines={2}
              style={{ marginTop: index === 0 ? SIZE[1] : SIZE[0.25] }}
            >
              <Typography variant="tag-bold" color={COLOR.PRIMARY[500]}>{`${label}   `}</Typography>
              <Typography variant="x-small">
                <RenderHtml>{text.trim()}</RenderHtml>
              </Typography>
            </Typography>
          ),
      )}
    </View>
  );
}
