import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import Button from '@/lumo/src/components/common/Button';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import { textOf } from '@/lumo/src/utils/serverData';

import { getConfirmAppointmentCardStyles } from './ConfirmAppointmentCard.styles';
import { EditConfirmAppointments, type IEditConfirmAppointmentsProps } from './EditConfirmAppointments';
import { WarningIcon } from './icons';
import { CONFIRM_APPOINTMENT_TEST_IDS } from './testIds';

export interface IConfirmAppointmentCardProps {
  state?: {
    details?: {
      appointmentReference?: string;
      appointmentDate?: string;
      appointmentTime?: string;
      /** "video call". */
      mode?: string;
      /** Where it was booked: "DA", or "O" with an order. */
      source?: string;
      /** Whether the customer may change it. */
      edit?: boolean;
    } | null;
    cta?: {
      /** Of the button that leads to the photos. */
      text?: string;
      warningText?: string;
      showAudioCallIcon?: boolean;
    } | null;
    header?: { title?: string; subtitle?: string } | null;
    showLoader?: boolean;
  };
  actions?: IEditConfirmAppointmentsProps['actions'] & { handleUploadImagePress?: () => void };
  ifApplyMarginHorizontal?: boolean;
}

const MENU_TIME = 5000;

/** The edit menu closes by itself when nobody chooses. */
function useEditMenu() {
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => {
    if (!isOpen) return;
    const timer = setTimeout(() => setIsOpen(false), MENU_TIME);
    return () => clearTimeout(timer);
  }, [isOpen]);
  return [isOpen, setIsOpen] as const;
}

/** A booked consultation: when it is, what the doctor still needs, and a way to change it. */
export function ConfirmAppointmentCard({
  state = {},
  actions,
  ifApplyMarginHorizontal = false,
}: IConfirmAppointmentCardProps) {
  const styles = useThemedStyleSheet(getConfirmAppointmentCardStyles);
  const { COLOR } = useTheme().DLS;
  const [isMenuOpen, setIsMenuOpen] = useEditMenu();
  const { details, cta, header, showLoader = false } = state;
  const [title, subtitle] = [textOf(header?.title), textOf(header?.subtitle)];
  const [warningText, buttonText] = [textOf(cta?.warningText), textOf(cta?.text)];

  return (
    <CustomPressable
      accessible={false}
      focusable={false}
      activeOpacity={1}
      style={ifApplyMarginHorizontal && styles.onPage}
      onPress={() => setIsMenuOpen(false)}
    >
      {!!(title || subtitle) && (
        <View testID={CONFIRM_APPOINTMENT_TEST_IDS.CONFIRM_APPOINTMENT_HEADER} style={styles.heading}>
          {!!title && <Typography variant="heading-md-bold">{title}</Typography>}
          {!!subtitle && (
            <Typography variant="subheading-regular" color={COLOR.TEXT.SECONDARY_TEXT}>
              {subtitle}
            </Typography>
          )}
        </View>
      )}
      <View style={styles.card}>
        <View style={styles.topRow}>
          <View style={styles.details}>
            <View style={styles.reference}>
              <Typography variant="subheading-bold">{textOf(details?.appointmentReference)}</Typography>
              {!!cta?.showAudioCallIcon && (
                <View style={styles.mode}>
                  <Typography variant="tag-regular" color={COLOR.TEXT.BRAND_TEXT}>
                    {textOf(details?.mode) || 'audio call'}
                  </Typography>
                </View>
              )}
            </View>
            {[details?.appointmentTime, details?.appointmentDate].map((line, index) => (
              <Typography key={index} variant="body-base-regular" color={COLOR.TEXT.SECONDARY_TEXT}>
                {textOf(line)}
              </Typography>
            ))}
          </View>
          {!!details?.edit && (
            <View style={styles.edit}>
              <EditConfirmAppointments
                isOpen={isMenuOpen}
                setIsOpen={setIsMenuOpen}
                actions={actions}
                source={textOf(details.source) || 'DA'}
              />
            </View>
          )}
        </View>
        <View style={styles.divider} />
        {!!warningText && (
          <View style={styles.warning}>
            <WarningIcon />
            <Typography variant="body-base-regular" color={COLOR.ERROR[500]} style={styles.warningText}>
              {warningText}
            </Typography>
          </View>
        )}
        {!!buttonText && (
          <Button fullWidth textVariant="cta-label-lg" onPress={() => actions?.handleUploadImagePress?.()}>
            {buttonText}
          </Button>
        )}
        {(isMenuOpen || showLoader) && (
          <View style={[StyleSheet.absoluteFill, styles.veil]}>
            {showLoader && <ActivityIndicator color={COLOR.PRIMARY[500]} />}
          </View>
        )}
      </View>
    </CustomPressable>
  );
}
