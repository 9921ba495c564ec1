import { View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import { Media } from '../experts/Media';
import { BackBar } from '../shell/BackBar';
import type { DoctorProfile } from '../shell/data/expertShapes';
import { getConfig, useDynamicConfigStore } from '../shell/stores/useDynamicConfigStore';
import { GO_BACK, useActions } from '../shell/useActions';
import { generateStyles } from './ExpertProfile.styles';

/** Without `details` it is the back button alone. */
export function ProfileHeader({ details }: { details?: DoctorProfile }) {
  const styles = useThemedStyleSheet(generateStyles);
  const { genericActionHandler } = useActions();
  return (
    <BackBar hasDivider={Boolean(details)} onBack={() => genericActionHandler(GO_BACK)}>
      {details && (
        <>
          <OptimizedImage source={{ uri: details.avatar }} viewWidth="SMALL" style={styles.headerPhoto} />
          <View style={styles.headerTexts}>
            <Typography variant="body-base-bold" numberOfLines={1}>
              {details.displayName}
            </Typography>
            <Typography variant="tag-regular" numberOfLines={1}>
              {details.bannerCta?.label}
            </Typography>
          </View>
        </>
      )}
    </BackBar>
  );
}

interface IProfileTabsProps {
  tabs: NonNullable<DoctorProfile['tabs']>;
  selectedKey?: string;
  onSelect: (key: string) => void;
}

export function ProfileTabs({ tabs, selectedKey, onSelect }: IProfileTabsProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View role="tablist" style={styles.tabs}>
      {tabs.map(({ key, label }) => (
        <CustomPressable
          key={key}
          accessibilityRole="tab"
          aria-selected={key === selectedKey}
          style={[styles.tab, key === selectedKey && styles.selectedTab]}
          onPress={() => onSelect(key)}
        >
          <Typography
            variant="tag-bold"
            style={[styles.centred, key === selectedKey ? styles.selectedLabel : styles.secondary]}
          >
            {label}
          </Typography>
        </CustomPressable>
      ))}
    </View>
  );
}

export function ProfileFooter({ profile: { footerAnimationCta, footerCta } }: { profile: DoctorProfile }) {
  const styles = useThemedStyleSheet(generateStyles);
  const { genericCtaHandler } = useActions();
  const animationLink = useDynamicConfigStore(getConfig)?.assets?.animations?.bookConsultation;
  const buttonCta = footerCta?.[0];
  return (
    <View style={styles.footer}>
      <CustomPressable
        accessibilityLabel={footerAnimationCta?.label || 'Book a consultation'}
        disabled={!animationLink || !footerAnimationCta}
        style={styles.footerStrip}
        onPress={() => footerAnimationCta && genericCtaHandler(footerAnimationCta, 'DoctorProfileFooterBanner')}
      >
        {!!animationLink && <Media item={{ animationLink }} resizeMode="cover" />}
      </CustomPressable>
      <CustomPressable
        disabled={!buttonCta}
        activeOpacity={0.9}
        style={styles.footerButton}
        onPress={() => buttonCta && genericCtaHandler(buttonCta, 'DoctorProfileFooterButton')}
      >
        <Typography variant="cta-label-lg" style={[styles.centred, styles.onBrand]}>
          {buttonCta?.label}
        </Typography>
      </CustomPressable>
    </View>
  );
}
