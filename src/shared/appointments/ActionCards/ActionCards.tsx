import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import { FomoCard } from '@/shared/appointments/FomoCard';
import {
  type ActionCardData,
  APPOINTMENT_DETAILS_CONSTANTS as TYPES,
  type CtaLink,
  type FomoCardConfig,
  useIsAppointmentChanging,
} from '@/stores/appointments';

import { AppointmentBody, PrescriptionBody } from './CardBodies';
import { appointmentStateOf, cardKey, editedFacts } from './cardFacts';
import { EditMenu } from './EditMenu';
import { generateStyles } from './styles';

/** A page has one set of these for all its cards. */
export interface IActionCardsFlags {
  /** The `cardKey` of the card whose menu or dialog it is. Without it every card draws them. */
  pressedCardKey?: string;
  showEditModal?: boolean;
  showCancelCard?: boolean;
  cancelCardData?: FomoCardConfig;
}

type EditAction = 'Reschedule' | 'Cancel';
type EditReport = ReturnType<typeof editedFacts> & { type: string; appointmentState: string; action: EditAction };

export interface IActionCardsActions {
  onCTAClick: (type: string, link: CtaLink | undefined, card: ActionCardData) => void;
  /** With a card it opens that one's menu, without it closes the menu. */
  handleShowEditModal: (card?: ActionCardData) => void;
  handleShowRescheduleModal: (card: ActionCardData) => void;
  /** With a card it opens that one's dialog, without it closes the dialog. */
  handleShowCancelCard: (card?: ActionCardData) => void;
  onCloseCancelCard: () => void;
  handleCancelAppointment: (appointmentId: string) => void;
  onCommsEditApptActionClicked: (report: EditReport) => void;
  handleSetScheduleToken: (scheduleToken: string) => void;
}

interface IActionCardsProps {
  state: ActionCardData & IActionCardsFlags;
  actions?: Partial<IActionCardsActions>;
}

const OF_A_PRESCRIPTION: readonly string[] = [TYPES.VIEW_PRESCRIPTION, TYPES.VIEW_FORM];

function bodyOf(type: string) {
  if (OF_A_PRESCRIPTION.includes(type)) return 'prescription';
  return Object.hasOwn(TYPES, type) ? 'appointment' : 'none';
}

function CardButton({ text, testID, onPress }: { text?: string; testID: string; onPress: () => void }) {
  const styles = useThemedStyleSheet(generateStyles);
  const { WHITE } = useTheme().DLS.COLOR.NEUTRALS;
  if (!text) return null;
  return (
    <CustomPressable testID={testID} style={styles.button} onPress={onPress}>
      <Typography variant="cta-label-sm" color={WHITE} style={styles.centred}>
        {text}
      </Typography>
    </CustomPressable>
  );
}

/** Where one consultation stands: an appointment that can be moved or cancelled, or what came of it. */
export function ActionCards({ state, actions = {} }: IActionCardsProps) {
  const { pressedCardKey, showEditModal = false, showCancelCard = false, cancelCardData, ...card } = state;
  const { type, cta = {}, otherCta = {}, details = {} } = card;
  const styles = useThemedStyleSheet(generateStyles);
  const { PRIMARY } = useTheme().DLS.COLOR;
  const isPressed = pressedCardKey === undefined || pressedCardKey === cardKey(card);
  const body = bodyOf(type);

  function choose(action: EditAction, open?: (card: ActionCardData) => void): void {
    const appointmentState = appointmentStateOf(card);
    actions.onCommsEditApptActionClicked?.({ type, appointmentState, ...editedFacts(card), action });
    actions.handleShowEditModal?.();
    open?.(card);
  }
  const closeDialog = () => actions.handleShowCancelCard?.();
  const isDialogOpen = isPressed && showCancelCard;
  function cancel(): void {
    // A quick second press reaches a dialog that has been told to close.
    if (!isDialogOpen) return;
    actions.handleCancelAppointment?.(details.appointmentId ?? '');
    closeDialog();
  }

  const { scheduleToken } = details;
  const tellToken = useEffectEvent((token: string) => actions.handleSetScheduleToken?.(token));
  useEffect(() => {
    if (scheduleToken) tellToken(scheduleToken);
  }, [scheduleToken]);

  const isBusy = useIsAppointmentChanging(details);
  const editButton = (
    <EditMenu
      isBusy={isBusy}
      isOpen={isPressed && showEditModal}
      onOpen={() => actions.handleShowEditModal?.(card)}
      onClose={() => actions.handleShowEditModal?.()}
      onReschedule={() => choose('Reschedule', actions.handleShowRescheduleModal)}
      onCancel={details.showCancel ? () => choose('Cancel', actions.handleShowCancelCard) : undefined}
    />
  );
  return (
    <>
      <View testID="actionCard" style={[styles.card, { borderColor: cta.borderColor ?? PRIMARY[500] }]}>
        {body === 'prescription' && <PrescriptionBody card={card} />}
        {body === 'appointment' && <AppointmentBody card={card} editButton={editButton} />}
        {!!(otherCta.text || cta.text) && (
          <View style={styles.buttons}>
            <CardButton
              testID="primaryCta"
              text={otherCta.text}
              onPress={() => actions.onCTAClick?.(type, otherCta.link, card)}
            />
            <CardButton
              testID="secondaryCta"
              text={cta.text}
              onPress={() => actions.onCTAClick?.(type, cta.link, card)}
            />
          </View>
        )}
      </View>
      <FomoCard
        state={{ ...cancelCardData, isFomoCardVisible: isDialogOpen }}
        actions={{
          onFomoCardClose: actions.onCloseCancelCard,
          onPrimaryCtaClicked: closeDialog,
          onSecondaryCtaClicked: cancel,
        }}
      />
    </>
  );
}
