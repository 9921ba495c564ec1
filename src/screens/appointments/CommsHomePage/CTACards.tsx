import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { SvgComponent } from '@/shared/home/SvgComponent';
import type { CtaCardData } from '@/stores/appointments';

interface IActions {
  onCTACardClick?: (card: CtaCardData) => void;
}

/** A disabled one can be pressed too: it then tells what is missing. */
export function CTACard({ state, actions }: { state: CtaCardData; actions?: IActions }) {
  const { title, subTitle, image, link, disabled, disabledConfig, type } = state;
  const styles = useThemedStyleSheet(generateStyles);
  const { DISABLED_TEXT, PRIMARY_TEXT, SECONDARY_TEXT } = useTheme().DLS.COLOR.TEXT;
  return (
    <CustomPressable
      style={styles.card}
      onPress={() => actions?.onCTACardClick?.({ link, disabled, disabledConfig, type })}
    >
      <OptimizedImage testID="ctaImage" source={{ uri: image }} viewWidth="SMALL" style={styles.image} />
      <View style={styles.texts}>
        <Typography testID="ctaTitle" variant="subheading-regular" color={disabled ? DISABLED_TEXT : PRIMARY_TEXT}>
          {title}
        </Typography>
        <Typography testID="ctaSubtitle" variant="body-base-regular" color={disabled ? DISABLED_TEXT : SECONDARY_TEXT}>
          {subTitle}
        </Typography>
      </View>
      <SvgComponent testID="chevronIcon" />
    </CustomPressable>
  );
}

export function CTACards({ state, actions }: { state: { ctaCards?: readonly CtaCardData[] }; actions?: IActions }) {
  const styles = useThemedStyleSheet(generateStyles);
  if (!state.ctaCards?.length) return null;
  return (
    <View testID="ctaCardsContainer" style={styles.list}>
      {state.ctaCards.map((card, index) => (
        <Fragment key={card.title ?? index}>
          {index > 0 && <View style={styles.divider} />}
          <CTACard state={card} actions={actions} />
        </Fragment>
      ))}
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    list: { paddingHorizontal: SIZE[2], borderRadius: BORDER_RADIUS[2], backgroundColor: COLOR.BACKGROUND[200] },
    divider: { height: STROKE[2], backgroundColor: COLOR.DIVIDERS.LIGHT },
    card: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1.5], paddingVertical: SIZE[2] },
    image: { width: SIZE[5], height: SIZE[5] },
    texts: { flex: 1 },
  });
