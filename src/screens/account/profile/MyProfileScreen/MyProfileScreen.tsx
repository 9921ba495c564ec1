import { ScrollView } from 'react-native';

import { LoadFailure } from '@/lumo/src/components/common/LoadFailure';
import Loading from '@/lumo/src/components/common/Loading';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useLocalisationContext } from '@/lumo/src/localisation';
import { Protected } from '@/navigation/Protected';

import { AccountItem } from './AccountItem';
import { LogoutButton } from './LogoutButton';
import { MyProfileAppShell } from './MyProfileAppShell';
import { generateStyles } from './MyProfileScreen.styles';
import { useMyProfile } from './useMyProfile';

/** The account's menu. The back end decides what is on it. */
export function MyProfileScreen() {
  const styles = useThemedStyleSheet(generateStyles);
  const { PROFILE_LOGOUT_LABEL } = useLocalisationContext();
  const { state, actions } = useMyProfile();
  return (
    <Protected>
      <Loading isLoading={state.isLoggingOut} />
      {state.myProfileConfigHydration ? (
        <MyProfileAppShell />
      ) : (
        <ScrollView style={styles.page} contentContainerStyle={styles.menu}>
          {state.hasFailed && <LoadFailure onRetry={actions.retry} />}
          {state.myProfileTabs.map(({ title, subtitle, image, action, actionData }, place) => (
            <AccountItem
              key={`${place}-${title}`}
              title={title}
              subtitle={subtitle}
              image={image}
              actions={{ onProfileItemClick: () => actions.handleScreenActions(action, actionData) }}
            />
          ))}
          <LogoutButton
            buttonLabel={PROFILE_LOGOUT_LABEL}
            appVersion={state.appVersion}
            actions={{ onLogout: actions.logOut }}
          />
        </ScrollView>
      )}
    </Protected>
  );
}
