import { View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import { generateStyles } from './MyProfileScreen.styles';

export interface ILogoutButtonProps {
  buttonLabel?: string;
  appVersion?: string;
  actions: { onLogout: () => void };
}

export function LogoutButton({ buttonLabel = 'Logout', appVersion = 'Version 0.0', actions }: ILogoutButtonProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.foot}>
      <Typography variant="tag-regular" style={styles.secondary}>
        {appVersion}
      </Typography>
      <CustomPressable
        testID="logoutCTA"
        accessibilityLabel="logoutCTA"
        style={styles.logout}
        onPress={() => actions.onLogout()}
      >
        <Typography variant="cta-label-lg" style={styles.logoutLabel}>
          {buttonLabel}
        </Typography>
      </CustomPressable>
    </View>
  );
}
