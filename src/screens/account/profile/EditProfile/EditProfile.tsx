import { View } from 'react-native';

import { appAction } from '@/core/actions';
import { filledText, flag, needed, record } from '@/core/shape';
import { ClearOfKeyboard } from '@/lumo/src/components/common/ClearOfKeyboard';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Loading from '@/lumo/src/components/common/Loading';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useGoBack } from '@/navigation/hooks';
import type { IScreenProps } from '@/navigation/routeTable';
import { isChanging } from '@/session/changes';
import { useUserStore } from '@/session/user';

import { useDeleteAccount } from '../../deletion/useDeleteAccount';
import { EditAccountDetails, type IAccountDetails } from './EditAccountDetails';
import { generateStyles } from './EditProfile.styles';

export const editProfileParams = record({
  data: record({ deleteAccountCta: record({ text: needed(filledText), link: needed(appAction) }) }),
});

export function EditProfile({ navigation, route }: IScreenProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const deleteAccountCta = editProfileParams(route.params)?.data?.deleteAccountCta;
  const [{ user, isUserDetailsUpdating }, { updateUserDetails, fetchUser }] = useUserStore();
  const [, { openBottomSheet }] = useDeleteAccount();
  const goBack = useGoBack();

  async function onUpdateUserDetails({ firstName, lastName, email }: IAccountDetails): Promise<void> {
    const isUnchanged = firstName === user.firstName && lastName === user.lastName && email === user.email;
    // While another name is on its way, the old one is a change, too.
    if (isUnchanged && !isChanging('profile')) return;
    const isSaved = await updateUserDetails({
      firstName: firstName.trim(),
      lastName: lastName.trim(),
      updatedEmail: email.trim(),
    });
    // After a long wait the customer may have sent another name.
    if (!isSaved || isChanging('profile')) return;
    // A failure would read as that of the save, which has worked.
    void fetchUser({ showErrorToast: false });
    // A link may have opened another screen meanwhile.
    if (navigation.isFocused()) goBack();
  }

  return (
    <>
      <Loading isLoading={isUserDetailsUpdating} mayLeave />
      <View style={styles.page}>
        <ClearOfKeyboard>
          <EditAccountDetails
            dynamicState={{ userDetails: { ...user, isEmailEditable: flag(user.isEmailEditable) } }}
            actions={{ onUpdateUserDetails }}
          />
          {deleteAccountCta && (
            <CustomPressable style={styles.delete} onPress={() => openBottomSheet(deleteAccountCta.link)}>
              <Typography variant="body-base-bold" style={styles.deleteLabel}>
                {deleteAccountCta.text}
              </Typography>
            </CustomPressable>
          )}
        </ClearOfKeyboard>
      </View>
    </>
  );
}
