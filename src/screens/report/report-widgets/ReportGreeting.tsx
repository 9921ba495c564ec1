import { StyleSheet, View } from 'react-native';

import { useAppActions } from '@/actions';
import { appAction } from '@/core/actions';
import { needed, record } from '@/core/shape';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import IconButton from '@/lumo/src/components/core/IconButton';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { greeting } from './shapes';

const widget = record({ widgetData: needed(greeting) });

export const ReportGreeting = behindShape(widget, ReportGreetingView);

function ReportGreetingView({ widgetData: { line1, line2, ctaForApp } }: WidgetProps<typeof widget>) {
  const styles = useThemedStyleSheet(generateStyles);
  const { handleAppAction } = useAppActions();
  const action = appAction(ctaForApp);
  return (
    <View style={styles.greeting}>
      <View style={styles.row}>
        <Typography variant="subheading-regular" style={styles.line}>
          {line1}
        </Typography>
        {!!ctaForApp?.icon && (
          <IconButton
            accessibilityLabel={ctaForApp.label ?? 'Report action'}
            onPress={() => action && void handleAppAction(action)}
          >
            <OptimizedImage source={{ uri: ctaForApp.icon }} viewWidth="SMALL" style={styles.icon} />
          </IconButton>
        )}
      </View>
      {!!line2 && <Typography variant="heading-sm-bold">{line2}</Typography>}
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    greeting: { padding: SIZE[2], paddingTop: SIZE[1], backgroundColor: COLOR.BACKGROUND[500] },
    row: { flexDirection: 'row', alignItems: 'center' },
    line: { flex: 1 },
    icon: { width: SIZE[2.5], height: SIZE[2.5] },
  });
