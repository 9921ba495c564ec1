/*
 * Shows a finished consultation's conversation from the consultation store, without a way to send.
 * `ConsultationArchive` reads the group and adds the handlers for going back and for the menu, and
 * `ChatArchive` lays them out with `GroupMessages`.
 */
import { pathTo } from '@/core/navigation/pathTo';
import type { IChatGroup } from '@/platform/chat';

import type { Id } from '../shell/data/consultation';
import { SO_ROUTES } from '../shell/routeNames';
import { useConsultationStore } from '../shell/stores/useConsultationStore';
import { GO_BACK, useActionsWhileFocused } from '../shell/useActions';
import { GroupMessages, MenuButton } from './GroupMessages';
import { SessionTracker } from './tracker/SessionTracker';

interface IChatArchiveProps {
  group: IChatGroup;
  /** Missing where no session took place. */
  sessionEndedAt?: string;
  onGoBack: () => void;
  onMenuPress: () => void;
  onViewPrescription: () => void;
}

/**
 * No `onSendMessage` is passed, which is what makes the chat read-only. The time serves only as a
 * yes or no: with one, the tracker shows the fixed state 'ended_doctor', without one there is no
 * banner.
 */
const ChatArchive = ({ group, sessionEndedAt, onGoBack, onMenuPress, onViewPrescription }: IChatArchiveProps) => (
  <GroupMessages
    hideAvatars
    group={group}
    onBack={onGoBack}
    headerOptions={<MenuButton onPress={onMenuPress} />}
    banner={!!sessionEndedAt && <SessionTracker sessionStatus="ended_doctor" onViewPrescription={onViewPrescription} />}
  />
);

function useConsultationArchive(consultationId?: Id) {
  const { genericActionHandler } = useActionsWhileFocused();
  // The menu is told which screen opened it and for which consultation.
  const menu = pathTo(SO_ROUTES.CONSULTATION_MENU, { source: 'PatientConsultationChat', consultationId });
  return {
    onBack: () => genericActionHandler(GO_BACK),
    onMenuPress: () => genericActionHandler({ actionName: 'APP_NAV', params: menu }),
  };
}

/** The conversation of a closed consultation, to be read. */
export function ConsultationArchive({ onViewPrescription }: { onViewPrescription: () => void }) {
  const { consultationId, group, startedAt } = useConsultationStore((state) => state.consultationData);
  const { onBack, onMenuPress } = useConsultationArchive(consultationId);
  // The check follows the hooks, which React needs in the same order at each drawing.
  if (!group) return null;
  return <ChatArchive {...{ group, onMenuPress, onViewPrescription }} sessionEndedAt={startedAt} onGoBack={onBack} />;
}
