import { View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import { generateStyles } from './AddressesSave.styles';

interface IAddressHeaderProps {
  isBottomSheet?: boolean;
  title?: string;
  subTitle?: string;
  /** A picture before the title, in a sheet. */
  icon?: string;
}

export function AddressHeader({ isBottomSheet = false, title, subTitle, icon }: IAddressHeaderProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.header}>
      {isBottomSheet && !!icon && <OptimizedImage source={{ uri: icon }} viewWidth="THIRD" style={styles.headerIcon} />}
      <View style={styles.titles}>
        <Typography role="heading" variant="heading-sm-bold">
          {title}
        </Typography>
        {!!subTitle && (
          <Typography variant="body-base-regular" style={styles.subTitle}>
            {subTitle}
          </Typography>
        )}
      </View>
    </View>
  );
}
