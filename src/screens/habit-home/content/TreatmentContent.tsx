/*
 * Shows a treatment's title and a card for each of its products inside the common widget layout.
 * The widget passes its data to `useTreatmentContent`, which returns a pair: the state to draw and
 * the actions that change it. Both go down to the product cards as props, so the components here
 * keep no state. A tap in a card calls an action, the store changes, and the new lists come back
 * down the same way.
 */
import { StyleSheet, View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import WidgetLayout from '@/widgets/frames/WidgetLayout';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { treatmentContent } from './shape';
import { TreatmentContentProductCard } from './TreatmentContentProductCard';
import { type ContentActions, type ContentState, useTreatmentContent } from './useTreatmentContent';

/**
 * The hook runs here, inside the view, where `data` is already typed as present. The header
 * belongs to the layout and depends on neither state nor actions.
 */
function TreatmentContentWidget({ header, layout, data }: WidgetProps<typeof treatmentContent>) {
  const [state, actions] = useTreatmentContent(data);
  return (
    <WidgetLayout {...layout}>
      <WidgetLayout.Header {...header} />
      <TreatmentContent state={state} actions={actions} />
    </WidgetLayout>
  );
}

/** The products of a treatment, each with its videos. It remembers which of them the customer has opened. */
export const TreatmentContentContainer = behindShape(treatmentContent, TreatmentContentWidget);

/**
 * The position serves as key because ids needn't differ: a product without one gets an empty
 * string from the shape, and two of those would clash. The cards receive both full lists and look
 * up their own entries.
 */
function TreatmentContent({ state, actions }: { state: ContentState; actions: ContentActions }) {
  const { treatmentTitle, products, watchedVideoIds, openProductAccordions } = state;
  return (
    <>
      <TreatmentContentHeader treatmentTitle={treatmentTitle} />
      {products.map((product, position) => (
        <TreatmentContentProductCard
          key={position}
          product={product}
          actions={actions}
          watchedVideoIds={watchedVideoIds}
          openProductAccordions={openProductAccordions}
        />
      ))}
    </>
  );
}

/**
 * The title is announced as a heading, and the thin line after it is decoration that fills the
 * rest of the row.
 */
function TreatmentContentHeader({ treatmentTitle }: { treatmentTitle?: string }) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.row}>
      <View style={styles.tag}>
        <Typography variant="body-base-regular" role="heading" style={styles.title}>
          {treatmentTitle}
        </Typography>
      </View>
      <View style={styles.line} />
    </View>
  );
}

/**
 * The tag is rounded on its right side only, so it appears to grow out of the left edge. It may
 * shrink, so a long title wraps and doesn't leave the row.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center' },
    tag: {
      flexShrink: 1,
      paddingHorizontal: SIZE[2],
      paddingVertical: SIZE[0.5],
      borderTopRightRadius: BORDER_RADIUS[2],
      borderBottomRightRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.PRIMARY[500],
    },
    title: { color: COLOR.NEUTRALS.WHITE },
    line: { flex: 1, height: STROKE[2], backgroundColor: COLOR.PRIMARY[200] },
  });
