import { StyleSheet, View } from 'react-native';

import { useAppActions, useIsUnderWay } from '@/actions';
import type { IAppAction } from '@/core/actions';
import Button, { type IButtonProps } from '@/lumo/src/components/common/Button';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { recordOf, textOf } from '@/lumo/src/utils/serverData';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { ShimmerToastV2 } from './ShimmerToastV2';

type ButtonLook = Pick<IButtonProps, 'size' | 'variant' | 'textVariant' | 'fullWidth'>;

export interface IInfoCard {
  /** The title may carry simple markup. */
  header?: { title?: string; image?: { url?: string } | null } | null;
  body?: { text?: string } | null;
  cta?:
    | (ButtonLook & {
        label?: string;
        actions?: readonly IAppAction[] | null;
        /** Lets a light sweep over the button. */
        showShimmer?: boolean;
      })
    | null;
}

export function InfoCard({ header, body, cta, source = 'Home' }: IInfoCard & { source?: string }) {
  const styles = useThemedStyleSheet(generateStyles);
  const { NEUTRALS } = useTheme().DLS.COLOR;
  const { handleAppActions } = useAppActions();
  const { label, actions, size = 'md', variant = 'primary', textVariant = 'cta-label-lg' } = recordOf(cta) ?? {};
  const fullWidth = cta?.fullWidth === true;
  const isBusy = useIsUnderWay(actions);

  function onPress() {
    analytics.trigger(EVENT_MAP.TRUST_CARD_CTA_CLICKED, { ScreenName: source, Label: textOf(label) });
    handleAppActions(actions);
  }

  const button = (
    <Button
      aria-busy={isBusy}
      size={size}
      variant={variant}
      textVariant={textVariant}
      fullWidth={fullWidth}
      onPress={onPress}
    >
      {textOf(label)}
    </Button>
  );
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <View style={styles.words}>
          <Typography variant="subheading-bold">
            <RenderHtml>{textOf(header?.title)}</RenderHtml>
          </Typography>
          <Typography variant="tag-regular" style={styles.body}>
            {textOf(body?.text)}
          </Typography>
        </View>
        <OptimizedImage source={{ uri: textOf(header?.image?.url) }} viewWidth="HALF" style={styles.picture} />
      </View>
      {recordOf(cta) &&
        (cta?.showShimmer === true ? (
          <ShimmerToastV2 fullWidth={fullWidth} backgroundColor={NEUTRALS.WHITE}>
            {button}
          </ShimmerToastV2>
        ) : (
          button
        ))}
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    card: {
      width: '100%',
      gap: SIZE[1.5],
      padding: SIZE[2],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.SECONDARY[500],
    },
    header: { flexDirection: 'row', gap: SIZE[2] },
    words: { flex: 1, justifyContent: 'space-between', gap: SIZE[1] },
    body: { color: COLOR.TEXT.SECONDARY_TEXT },
    picture: { width: 70, height: 70 },
  });
