import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useBottomSheetController, useOncePerOpening } from '@/lumo/src/hooks';
import { useLocalisationContext } from '@/lumo/src/localisation';
import { useTheme } from '@/lumo/src/theme';
import { AreYouSureBottomSheet } from '@/shared/addresses/AreYouSureBottomSheet';

export interface IDeleteUserAccountProps {
  /** Called once the customer has confirmed. */
  onDeleteAccount?: () => void;
}

/** A button that asks once before an account is deleted. */
export function DeleteUserAccount({ onDeleteAccount }: IDeleteUserAccountProps) {
  const { BORDER_RADIUS, COLOR, SIZE } = useTheme().DLS;
  const {
    EDIT_ACCOUNT_DELETE_LABEL,
    EDIT_ACCOUNT_DELETE_TITLE,
    EDIT_ACCOUNT_DELETE_SUBTITLE,
    EDIT_ACCOUNT_DELETEFORM_LABEL,
  } = useLocalisationContext();
  const [isVisible, open, close] = useBottomSheetController();
  const acceptAction = useOncePerOpening<void>(isVisible, () => {
    close();
    onDeleteAccount?.();
  });
  return (
    <>
      <CustomPressable
        activeOpacity={0.9}
        style={{ alignItems: 'center', padding: SIZE[2], borderRadius: BORDER_RADIUS[1] }}
        onPress={open}
      >
        <Typography variant="body-base-bold" color={COLOR.ERROR[500]}>
          {EDIT_ACCOUNT_DELETE_LABEL}
        </Typography>
      </CustomPressable>
      <AreYouSureBottomSheet
        isVisible={isVisible}
        title={EDIT_ACCOUNT_DELETE_TITLE}
        subTitle={EDIT_ACCOUNT_DELETE_SUBTITLE}
        acceptLabel={EDIT_ACCOUNT_DELETEFORM_LABEL}
        config={{ acceptButtonBg: 'transparent', acceptLabelColor: COLOR.ERROR[500] }}
        actions={{ acceptAction, onClose: close }}
      />
    </>
  );
}
