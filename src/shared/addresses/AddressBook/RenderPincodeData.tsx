/*
 * Shows the delivery address with its time and type, or three grey bars while the data is awaited.
 * The caller decides between the two through `isAppShellVisible`; missing texts alone don't bring
 * up the bars.
 */
import { View } from 'react-native';

import SkeletonBone from '@/lumo/src/components/common/SkeletonBone';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { mappedSizesInNumber } from '@/lumo/src/theme';
import { ADDRESS_ACTION_LABELS } from '@/lumo/src/utils/addressConstants';

import { generateStyles } from './AddressBook.styles';

/**
 * A missing address or time leaves its line empty, while a missing type also takes the separator
 * away. With 'Tomorrow' and 'Free' the line reads " Tomorrow  | Free", with 'Tomorrow' alone "
 * Tomorrow ".
 */
export interface IDeliveryLines {
  deliveryAddress?: string;
  deliveryTime?: string;
  deliveryType?: string;
}

/**
 * `accessible` makes the bars one element for a screen reader, which announces the label instead
 * of the separate shapes.
 */
function CartAddressAppShell() {
  const styles = useThemedStyleSheet(generateStyles);
  const height = mappedSizesInNumber(15);
  return (
    <View accessible role="progressbar" aria-label="Loading" style={styles.shell}>
      <SkeletonBone width="70%" height={height} style={styles.bone} />
      <SkeletonBone width="50%" height={height} style={styles.bone} />
      <SkeletonBone width="50%" height={height} style={styles.bone} />
    </View>
  );
}

/** Where the order goes, and when. */
export function RenderPincodeData({
  isAppShellVisible,
  deliveryAddress = '',
  deliveryTime = '',
  deliveryType,
}: IDeliveryLines & { isAppShellVisible: boolean }) {
  // Called before the early return, so that the hooks stay the same when loading ends.
  const styles = useThemedStyleSheet(generateStyles);
  if (isAppShellVisible) return <CartAddressAppShell />;
  return (
    <View style={styles.heading}>
      <Typography role="heading" variant="subheading-bold">
        {ADDRESS_ACTION_LABELS.SELECT_DELIVERY_ADDRESS}
      </Typography>
      <Typography variant="body-base-bold">{deliveryAddress}</Typography>
      <Typography variant="tag-regular" style={styles.subtitle}>
        {` ${deliveryTime} `}
        {!!deliveryType && ' | '}
        {!!deliveryType && (
          <Typography variant="tag-regular" style={styles.deliveryType}>
            {deliveryType}
          </Typography>
        )}
      </Typography>
    </View>
  );
}
