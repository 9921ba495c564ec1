/*
 * Draws a card with a title, an optional subtitle, an optional button and a picture, out of fields
 * that a server delivers. The card does nothing by itself on a press: it hands the action's name
 * and data to the handler in `actions`, and whoever renders it decides what follows. Fields are
 * read defensively, so that a missing state or button leads to less being drawn instead of an
 * error.
 */
import { View } from 'react-native';

import { useIsUnderWay } from '@/actions';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import { recordOf, textOf } from '@/lumo/src/utils/serverData';

import { generateStyles } from './DiagnosisEntrypoint.styles';

type Fields = Readonly<Record<string, unknown>>;

export interface IDiagnosisEntrypoint {
  /** Without it there is no card. */
  cardTitle?: string;
  cardSubtitle?: string;
  cardBannerImageUrl?: string;
  cardBorderColor?: string;
  /** The button. What it does goes by a server action's name. */
  cta?: { ctaLabel?: string; action?: string; actionData?: Fields | null } | null;
  /** Keeps the button a little further from the texts. */
  hasDiagnosisEntrypointGenericWrapper?: boolean;
}

export interface IDiagnosisEntrypointProps {
  state?: IDiagnosisEntrypoint | null;
  /**
   * Called on a press with the action's name and its data. An empty object stands in for missing
   * data, so a handler can read fields from it without a check.
   */
  actions?: { cardCtaClicked?: (action: string, actionData: Fields) => void };
}

/** The way into the diagnosis. */
export function DiagnosisEntrypoint({ state, actions }: IDiagnosisEntrypointProps) {
  // A missing state becomes an empty object here, so that the hooks below still run; the check of
  // the title then ends the render.
  const { cardBannerImageUrl, hasDiagnosisEntrypointGenericWrapper = false } = state ?? {};
  const cta = recordOf(state?.cta);
  const styles = useThemedStyleSheet(generateStyles, {
    borderColor: textOf(state?.cardBorderColor),
    isButtonApart: hasDiagnosisEntrypointGenericWrapper,
  });
  const { NEUTRALS, TEXT } = useTheme().DLS.COLOR;
  const title = textOf(state?.cardTitle);
  const subtitle = textOf(state?.cardSubtitle);
  // Has to stay above the early return: React needs the same hooks in the same order on each
  // render, also when the title comes or goes between two of them. The result only marks the
  // button as busy for assistive technology; the press handler doesn't look at it.
  const isBusy = useIsUnderWay(cta);
  if (!title) return null;
  return (
    <View style={styles.card}>
      <View style={styles.half}>
        <View style={styles.texts}>
          <Typography variant="subheading-bold" color={TEXT.BRAND_TEXT} testID="cardTitle">
            {title}
          </Typography>
          {!!subtitle && (
            <Typography variant="body-base-regular" color={TEXT.SECONDARY_TEXT} testID="cardSubtitle">
              {subtitle}
            </Typography>
          )}
        </View>
        {cta && (
          <CustomPressable
            testID="ctaButton"
            aria-busy={isBusy}
            hitSlop={{ top: 2, bottom: 2 }}
            style={styles.button}
            onPress={() => actions?.cardCtaClicked?.(textOf(cta.action), cta.actionData ?? {})}
          >
            <Typography variant="cta-label-sm" color={NEUTRALS.WHITE}>
              {textOf(cta.ctaLabel)}
            </Typography>
          </CustomPressable>
        )}
      </View>
      <View style={styles.picture}>
        <OptimizedImage
          source={{ uri: cardBannerImageUrl }}
          viewWidth="HALF"
          resizeMode="contain"
          style={styles.image}
        />
      </View>
    </View>
  );
}

/** Page actions that the card wants. */
DiagnosisEntrypoint.actions = ['cardCtaClicked'];
