/*
 * Draws the block of proposed diagnoses: a coloured header, headings and a horizontal row of
 * cards. Each card gets the same `actions`, which it uses for its own sheet. The row sits inside a
 * visibility sensor, and once that fires, the analytics fields of all cards are gathered into one
 * report for `onCardVisible`. A block without cards still shows its header and headings, but
 * mounts no sensor and so reports nothing.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import { ProvisionalDiagnosisCard } from './ProvisionalDiagnosisCard';
import type { ProvisionalDiagnosisData } from './shape';
import type { IDiagnosisActions } from './useDiagnosisSheet';
import { VisibilitySensorWrapper } from './VisibilitySensorWrapper';

/**
 * The analytics fields that go into the report of viewed cards; `diagnosisAge` is not among them.
 */
const REPORTED = ['cta', 'diagnosisCategory', 'diagnosisConcern', 'diagnosisStage', 'diagnosisSeverity'] as const;

interface Props {
  data?: ProvisionalDiagnosisData;
  actions?: IDiagnosisActions;
}

/** The diagnoses that the back end proposes, side by side. */
export function ProvisionalDiagnosis({ data, actions = {} }: Props) {
  // Hooks must run in the same order on each render, so this one comes before the return for
  // missing data and reads the colour with `?.`.
  const styles = useThemedStyleSheet(generateStyles, data?.header?.backgroundColor ?? '#F2F2E8');
  if (!data) return null;
  const { header, body, staticData } = data;
  const cards = body?.cards ?? [];

  function reportCards(): void {
    // Makes one list per field with one entry per card. Two cards with the stages 'Early' and none
    // give `diagnosisStage: ['Early', '']`. The blank keeps the lists equally long, so a position
    // means the same card in each of them.
    const lists = REPORTED.map((field) => [field, cards.map(({ analyticsData }) => analyticsData[field] ?? '')]);
    actions.onCardVisible?.(Object.fromEntries(lists));
  }

  return (
    <View nativeID={staticData?.nativeIds?.card ?? ''} style={styles.block}>
      <View style={styles.header}>
        <OptimizedImage source={{ uri: header?.image }} viewWidth="SMALL" style={styles.icon} />
        <Typography variant="tag-regular" style={styles.headerText}>
          <RenderHtml>{header?.text}</RenderHtml>
        </Typography>
      </View>
      <View style={styles.headings}>
        <Typography variant="subheading-bold">{body?.heading}</Typography>
        <Typography variant="tag-regular" style={styles.secondary}>
          {body?.subHeading}
        </Typography>
      </View>
      {cards.length > 0 && (
        <VisibilitySensorWrapper onVisible={reportCards}>
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
            {cards.map((card, position) => (
              <ProvisionalDiagnosisCard key={position} state={card} actions={actions} />
            ))}
          </ScrollView>
        </VisibilitySensorWrapper>
      )}
    </View>
  );
}

/**
 * `bandColor` paints both the border and the header, so they read as one frame. Clipping the
 * overflow keeps the header's square corners inside the rounded border.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme, bandColor: string) =>
  StyleSheet.create({
    block: {
      margin: SIZE[2],
      borderWidth: STROKE[3],
      borderColor: bandColor,
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.BACKGROUND[500],
      overflow: 'hidden',
    },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1],
      padding: SIZE[1.5],
      backgroundColor: bandColor,
    },
    icon: { width: SIZE[3], height: SIZE[3] },
    headerText: { flex: 1 },
    headings: { padding: SIZE[1.5] },
    secondary: { color: COLOR.TEXT.SECONDARY_TEXT },
    cards: { gap: SIZE[1.5], padding: SIZE[1.5], paddingTop: 0 },
  });
