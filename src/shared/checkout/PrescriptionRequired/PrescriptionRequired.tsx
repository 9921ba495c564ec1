import { ScrollView, StyleSheet, View } from 'react-native';

import { iconUrl } from '@/config/origins';
import BaseBottomSheet from '@/lumo/src/components/common/BaseBottomSheet';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useLocalisationContext } from '@/lumo/src/localisation';
import type { ITheme } from '@/lumo/src/theme';

export interface IPrescriptionRequiredProps {
  visible?: boolean;
  handleBottomSheetToggle?: () => void;
  image?: string;
  title?: string;
  /** Without it no help is offered either. */
  details?: string;
  subtext?: string;
  buttonText?: string;
  closeIcon?: string;
  actions?: { onContactSupportClick?: (channel: 'WHATSAPP') => void };
}

const PRESCRIPTION_ICON = iconUrl('prescription');
const CLOSE_ICON = iconUrl('close');

/** Tells why a product in the cart needs a prescription. */
export function PrescriptionRequired({
  visible,
  handleBottomSheetToggle,
  image = PRESCRIPTION_ICON,
  closeIcon = CLOSE_ICON,
  actions,
  details = '',
  ...given
}: IPrescriptionRequiredProps) {
  const texts = useLocalisationContext();
  const { title = texts.CART_PRESCRIPTION_TITLE, subtext = texts.CART_PRESCRIPTION_SUBTEXT } = given;
  const { buttonText = texts.CART_PRESCRIPTION_BUTTON_TEXT } = given;
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <BaseBottomSheet
      visible={visible}
      crossIcon={closeIcon}
      onBackButtonPress={handleBottomSheetToggle}
      onBackdropPress={handleBottomSheetToggle}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.row}>
          <OptimizedImage source={{ uri: image }} viewWidth="SMALL" resizeMode="contain" style={styles.icon} />
          {!!title && (
            <Typography variant="subheading-bold" role="heading" style={styles.words}>
              {title}
            </Typography>
          )}
        </View>
        {!!details && (
          <>
            <Typography variant="body-base-regular" style={styles.details}>
              {details}
            </Typography>
            <View style={styles.row}>
              <Typography variant="body-base-regular" style={styles.words}>
                {subtext}
              </Typography>
              <CustomPressable hitSlop={12} onPress={() => actions?.onContactSupportClick?.('WHATSAPP')}>
                <Typography variant="body-base-bold" style={styles.link}>
                  {buttonText}
                </Typography>
              </CustomPressable>
            </View>
          </>
        )}
      </ScrollView>
    </BaseBottomSheet>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    content: { gap: SIZE[2], padding: SIZE[2], paddingBottom: SIZE[3] },
    row: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1] },
    icon: { width: SIZE[3], height: SIZE[3] },
    words: { flexShrink: 1 },
    details: { color: COLOR.TEXT.SECONDARY_TEXT },
    link: { color: COLOR.TEXT.BRAND_TEXT },
  });
