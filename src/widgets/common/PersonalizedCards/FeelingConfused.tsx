/*
 * Draws a help card: title and description on the left, a picture on the right and a button below.
 * The state comes from the page and any part of it may be missing, so the texts pass through
 * textOf and the whole state may be null. Presses go through CardButton, which runs the action and
 * reports the card's name.
 */
import { StyleSheet, View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { textOf } from '@/lumo/src/utils/serverData';

import { type IOuterMargins, outerMargins } from '../outerMargins';
import { CardButton } from './CardButton';
import type { IPersonalizedCard, IPersonalizedCardProps } from './personalizedCard';

interface IHelp extends IPersonalizedCard {
  title?: string;
  /** May hold simple markup. */
  description?: string;
  image?: string;
}

/** Offers help to a customer who doesn't know what to choose. */
export function FeelingConfused({ state, actions, ifApplyMarginHorizontal }: IPersonalizedCardProps<IHelp>) {
  // The name stands in only for an undefined from, so that a press is still reported under
  // "Feeling Confused". The other two cards have no such default and report an empty name.
  const { title, description, image, cta, from = 'Feeling Confused', marginBottom } = state ?? {};
  const styles = useThemedStyleSheet(generateStyles, { marginBottom, ifApplyMarginHorizontal });
  const { BACKGROUND, TEXT } = useTheme().DLS.COLOR;
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Typography variant="heading-sm-bold">{textOf(title)}</Typography>
          <Typography variant="subheading-regular" color={TEXT.SECONDARY_TEXT}>
            <RenderHtml>{description}</RenderHtml>
          </Typography>
        </View>
        <View style={styles.pictureColumn}>
          <OptimizedImage source={{ uri: image }} viewWidth="HALF" resizeMode="contain" style={styles.picture} />
        </View>
      </View>
      <CardButton
        card={{ cta, from }}
        actions={actions}
        color={TEXT.BRAND_TEXT}
        bgColor={BACKGROUND[200]}
        style={styles.button}
      />
    </View>
  );
}

// Both are called by CardButton. Unlike its neighbours, this card doesn't report that it was seen.
FeelingConfused.actions = ['onGenericAction', 'onPersonalizedCardClick'];

/**
 * The texts and the picture share the row 6 to 4. The outer margins are spread last, so where they
 * bring a marginTop it replaces SIZE[5].
 */
function generateStyles(theme: ITheme, margins: IOuterMargins) {
  const { COLOR, SIZE, STROKE } = theme.DLS;
  return StyleSheet.create({
    card: { marginTop: SIZE[5], ...outerMargins(theme, margins) },
    row: { flexDirection: 'row', marginBottom: SIZE[2] },
    texts: { flex: 6, gap: SIZE[2] },
    pictureColumn: { flex: 4, alignItems: 'flex-end', justifyContent: 'flex-end' },
    picture: { width: SIZE[15], height: SIZE[15] },
    button: { borderWidth: STROKE[3], borderColor: COLOR.PRIMARY[500] },
  });
}
