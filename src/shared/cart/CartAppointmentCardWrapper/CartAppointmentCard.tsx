/*
 * Draws the cart's card for a consultation: a title, the chosen slot, an optional edit button and
 * a callout beneath. It keeps no state of its own. The caller's data comes in through `state`,
 * with defaults for the texts and the button, and a press goes back out through `actions`.
 */
import { StyleSheet, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { ChosenSlot, type IShownSlot } from '@/shared/appointments/ChosenSlot';
import { ConsultCallout, type IConsultCallout } from '@/shared/appointments/ConsultCallout';

interface ICartAppointmentCardProps {
  state?: {
    /** May hold markup. */
    title?: string;
    /**
     * Handed to `ChosenSlot` together with the slot. When missing, 'Call right away!' is used.
     */
    iaLabel?: string;
    callout?: IConsultCallout;
    bookSlotsData?: IShownSlot;
    /**
     * Shown unless this is false, so a caller that leaves it out gets the button.
     */
    showEditIcon?: boolean;
  };
  /**
   * Both are called on a press of the edit button, which is the one part of the card that reacts
   * here.
   */
  actions?: { onEditIconClick?: () => void; onAppointmentCardClick?: (pressed: { buttonLabel: string }) => void };
}

/**
 * Takes its stroke from the theme, so it has to be rendered inside the theme's provider like the
 * rest of the card.
 */
function EditIcon() {
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" fill="none">
      <Path
        d="M5.5 18.5L6.3 14.7L15.3 5.7A1.4 1.4 0 0 1 17.3 5.7L18.3 6.7A1.4 1.4 0 0 1 18.3 8.7L9.3 17.7ZM13.8 7.2L16.8 10.2"
        stroke={useTheme().DLS.COLOR.PRIMARY[500]}
        strokeWidth={1.2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

/** The consultation that the order needs: one that is booked with it, or one that the customer has already. */
export function CartAppointmentCard({ state = {}, actions }: ICartAppointmentCardProps) {
  // These defaults replace a missing text but not an empty one: a title of '' leaves the title
  // blank.
  const { title = 'Unlocked <b>FREE</b> Doctor Consultation', iaLabel = 'Call right away!' } = state;
  const { callout, bookSlotsData, showEditIcon = true } = state;
  const styles = useThemedStyleSheet(generateStyles);

  // Opens the editing first and reports the press second. Either callback may be missing without
  // stopping the other.
  function edit(): void {
    actions?.onEditIconClick?.();
    actions?.onAppointmentCardClick?.({ buttonLabel: 'Edit' });
  }

  return (
    <View>
      <View style={styles.card}>
        <View style={styles.texts}>
          <Typography variant="body-base-regular">
            <RenderHtml>{title}</RenderHtml>
          </Typography>
          <ChosenSlot bookSlotsData={bookSlotsData} iaLabel={iaLabel} />
        </View>
        {showEditIcon && (
          <CustomPressable
            accessibilityLabel="Edit appointment"
            testID="edit-appointment-button"
            hitSlop={6}
            style={styles.edit}
            onPress={edit}
          >
            <EditIcon />
          </CustomPressable>
        )}
      </View>
      <ConsultCallout callout={callout} />
    </View>
  );
}

/**
 * The card has no bottom border and no rounded lower corners, because `ConsultCallout` follows
 * directly below it. `texts` takes the width that the edit button leaves over.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1.5],
      padding: SIZE[2],
      borderWidth: STROKE[2],
      borderBottomWidth: 0,
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderTopLeftRadius: BORDER_RADIUS[1],
      borderTopRightRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.BACKGROUND[500],
    },
    texts: { flex: 1, gap: SIZE[1] },
    edit: {
      padding: SIZE[0.5],
      borderWidth: STROKE[2],
      borderColor: COLOR.PRIMARY[500],
      borderRadius: BORDER_RADIUS[1],
    },
  });
