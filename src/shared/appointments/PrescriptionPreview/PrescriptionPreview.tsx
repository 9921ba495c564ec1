import { ScrollView, View } from 'react-native';

import BaseBottomSheet from '@/lumo/src/components/common/BaseBottomSheet';
import Button from '@/lumo/src/components/common/Button';
import CloseIcon from '@/lumo/src/components/common/CloseIcon';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useLocalisationContext } from '@/lumo/src/localisation';
import { useTheme } from '@/lumo/src/theme';
import { formatPrice } from '@/utils/prices';

import { PrescriptionDocument } from './PrescriptionDocument';
import { prescription, previewConfig } from './shape';
import { previewStyles } from './styles';

export interface IPrescriptionPreviewProps {
  /** Beside these, the fields of the prescription and of the preview's configuration as the back end sent them. */
  state?: Readonly<Record<string, unknown>> & {
    showModal?: boolean;
    showCartFooter?: boolean;
    pricing?: { actualPrice?: number; discountedPrice?: number };
    cartTotalItemCount?: number;
    /** Whose colours the download button takes. */
    category?: string;
  };
  actions?: {
    onClosePreviewClicked?: () => void;
    onDownloadPrescriptionClicked?: () => void;
    onPlaceOrderClicked?: () => void;
  };
}

function OrderFooter({ state = {}, actions }: IPrescriptionPreviewProps) {
  const { cartTotalItemCount: items = 0, category = 'hair' } = state;
  const { actualPrice = 0, discountedPrice = actualPrice } = state.pricing ?? {};
  const styles = useThemedStyleSheet(previewStyles, { category });
  const { CART_PLACE_ORDER_TEXT } = useLocalisationContext();
  return (
    <View style={styles.bar}>
      <View>
        <View style={styles.prices}>
          <Typography variant="subheading-bold">₹{formatPrice(discountedPrice)}</Typography>
          {actualPrice > discountedPrice && (
            <Typography variant="tag-regular" style={styles.struck}>
              ₹{formatPrice(actualPrice)}
            </Typography>
          )}
        </View>
        <Typography variant="tag-regular">{items === 1 ? '1 item' : `${items} items`}</Typography>
      </View>
      <Button onPress={() => actions?.onPlaceOrderClicked?.()}>{CART_PLACE_ORDER_TEXT}</Button>
    </View>
  );
}

/** A prescription over the screen, with the way to its file. */
export function PrescriptionPreview({ state = {}, actions = {} }: IPrescriptionPreviewProps) {
  const { showModal, showCartFooter = true, category = 'hair' } = state;
  const styles = useThemedStyleSheet(previewStyles, { category });
  const { COLOR, SIZE } = useTheme().DLS;
  const [rx, config] = [prescription(state), previewConfig(state)];
  if (!rx || !config) return null;

  const close = () => actions.onClosePreviewClicked?.();
  return (
    <BaseBottomSheet
      visible={showModal}
      showDash={false}
      heightPercentage={0.87}
      backgroundColor={COLOR.NEUTRALS.WHITE}
      onBackButtonPress={close}
      onBackdropPress={close}
    >
      <View style={styles.bar}>
        {actions.onDownloadPrescriptionClicked ? (
          <CustomPressable
            accessibilityLabel="Download the prescription"
            hitSlop={8}
            style={!config.downloadButtonImage && styles.downloadButton}
            onPress={() => actions.onDownloadPrescriptionClicked?.()}
          >
            {config.downloadButtonImage ? (
              <OptimizedImage
                source={{ uri: config.downloadButtonImage }}
                viewWidth="HALF"
                resizeMode="contain"
                style={styles.downloadImage}
              />
            ) : (
              <Typography variant="cta-label-sm" style={styles.downloadLabel}>
                Download
              </Typography>
            )}
          </CustomPressable>
        ) : (
          <View />
        )}
        <CustomPressable accessibilityLabel="Close" hitSlop={8} style={styles.close} onPress={close}>
          {config.crossButtonImage ? (
            <OptimizedImage source={{ uri: config.crossButtonImage }} viewWidth="SMALL" style={styles.close} />
          ) : (
            <CloseIcon size={SIZE[3.75]} />
          )}
        </CustomPressable>
      </View>
      <ScrollView>
        <PrescriptionDocument rx={rx} config={config} />
      </ScrollView>
      {showCartFooter && <OrderFooter state={state} actions={actions} />}
    </BaseBottomSheet>
  );
}
