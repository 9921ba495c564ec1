import { StyleSheet, View } from 'react-native';

import { imageUrl } from '@/config/origins';
import Button from '@/lumo/src/components/common/Button';
import CustomMaterialMenu, { type ICustomMaterialMenuProps } from '@/lumo/src/components/common/CustomMaterialMenu';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Pill from '@/lumo/src/components/common/Pill';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { MiniInfoBannerBackground, MiniInfoBannerItem } from '@/shared/appointments/MiniInfoBanner';

import type { IBannerDetails, IDoctor } from './types';

interface IDoctorDetails {
  doctorDetails: IDoctor;
  menu: ICustomMaterialMenuProps;
  doctorPlaceholder?: string;
}

export function DoctorDetails({ doctorDetails, menu, doctorPlaceholder }: IDoctorDetails) {
  const { name, image, rating, qualifications } = doctorDetails;
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.row}>
      <OptimizedImage source={{ uri: image || doctorPlaceholder }} viewWidth="HALF" style={styles.picture} />
      <View style={styles.texts}>
        {!!rating && <Pill color="rgba(38, 89, 143, 1)" text={rating} icon={imageUrl('star')} />}
        <Typography variant="subheading-regular">{name}</Typography>
        <Typography variant="tag-regular" style={styles.qualifications}>
          {qualifications}
        </Typography>
      </View>
      <CustomMaterialMenu {...menu} />
    </View>
  );
}

export function InfoBanner({ bannerImage, bannerText }: IBannerDetails) {
  const { ERROR } = useTheme().DLS.COLOR;
  return (
    <MiniInfoBannerBackground widthInPercent={100} backgroundColor={ERROR[100]}>
      <MiniInfoBannerItem
        displayImage
        image={bannerImage}
        label={bannerText}
        config={{ styleLabel: { labelColor: ERROR[500] } }}
      />
    </MiniInfoBannerBackground>
  );
}

export function CTA({ ctaLabel, handleOnCtaClick }: { ctaLabel?: string; handleOnCtaClick: () => void }) {
  return (
    <Button fullWidth onPress={() => handleOnCtaClick()}>
      {ctaLabel}
    </Button>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'flex-start', gap: SIZE[1.5] },
    picture: { width: SIZE[11], height: SIZE[11], borderRadius: BORDER_RADIUS[1] },
    texts: { flex: 1, alignSelf: 'center', gap: SIZE[0.5] },
    qualifications: { color: COLOR.TEXT.SECONDARY_TEXT },
  });
