import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import { DashedLineHorizontal } from '@/lumo/src/components/common/DashedLineHorizontal';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { StarIcon } from '@/lumo/src/components/core/icons';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';

import { hasMedia, Media } from '../experts/Media';
import { StatIcon } from '../experts/StatIcon';
import type { DoctorProfile } from '../shell/data/expertShapes';
import type { SOCta } from '../shell/soCta';
import { getConfig, useDynamicConfigStore } from '../shell/stores/useDynamicConfigStore';
import { useActions } from '../shell/useActions';
import { generateStyles } from './ExpertProfile.styles';

/** All that stands above the tabs. */
export function ProfileIntroduction({
  profile,
  onReviewsPress,
}: {
  profile: DoctorProfile;
  onReviewsPress: () => void;
}) {
  const styles = useThemedStyleSheet(generateStyles);
  const { NEUTRALS, PRIMARY } = useTheme().DLS.COLOR;
  const { avatar, stars, reviewDetails, displayName, caption, bannerCta, stats = [] } = profile;
  return (
    <View>
      <View style={styles.person}>
        <OptimizedImage source={{ uri: avatar }} viewWidth="HALF" style={styles.photo} />
        <CustomPressable style={styles.rating} onPress={() => onReviewsPress()}>
          <View style={styles.badge}>
            <Typography variant="tag-bold" style={styles.onBrand}>
              {stars}
            </Typography>
            <StarIcon size={12} color={NEUTRALS.WHITE} fill={NEUTRALS.WHITE} />
          </View>
          <View>
            <Typography variant="tag-bold" style={styles.secondary}>
              {`${reviewDetails?.value?.length ?? ''} Reviews`}
            </Typography>
            <View style={styles.underline}>
              <DashedLineHorizontal width="100%" strokeWidth={1} stroke={styles.secondary.color} />
            </View>
          </View>
        </CustomPressable>
        <Typography role="heading" variant="heading-sm-bold" style={styles.centred}>
          {displayName}
        </Typography>
        <Typography variant="body-base-regular" style={[styles.centred, styles.secondary]}>
          {caption}
        </Typography>
      </View>
      {bannerCta && <BannerStrip cta={bannerCta} />}
      <View style={styles.figures}>
        {stats.map(({ icon, labelBold, label }, place) => (
          <View key={place} style={[styles.figure, place < stats.length - 1 && styles.dividedFigure]}>
            <StatIcon name={icon} color={PRIMARY[500]} />
            <View>
              <Typography variant="tag-bold">{labelBold}</Typography>
              <Typography variant="tag-regular">{label}</Typography>
            </View>
          </View>
        ))}
      </View>
    </View>
  );
}

function BannerStrip({ cta }: { cta: SOCta }) {
  const styles = useThemedStyleSheet(generateStyles);
  const { genericCtaHandler } = useActions();
  const settings = useDynamicConfigStore(getConfig)?.profile;
  const ground = { animationLink: settings?.bannerAnimation, imageLink: settings?.bannerImage };
  if (!hasMedia(ground)) return null;
  return (
    <CustomPressable style={styles.banner} onPress={() => genericCtaHandler(cta, 'DoctorProfileTopBanner')}>
      <View style={StyleSheet.absoluteFill}>
        <Media item={ground} resizeMode={ground.animationLink ? 'cover' : 'contain'} />
      </View>
      <Typography variant="cta-label-lg" color={cta.color} numberOfLines={1} style={styles.centred}>
        {cta.label}
      </Typography>
    </CustomPressable>
  );
}
