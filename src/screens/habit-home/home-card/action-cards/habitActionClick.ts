/*
 * Turns a card's data into the click that `onHabitActionClicked` receives, with one builder for
 * the grid and one for the row that adds to it.
 */
import type { CtaAction } from '@/widgets/ctaAction';

import type { HabitCardItem } from './shape';

export interface HabitActionClick extends CtaAction {
  code: string;
  event: string;
  category: string;
}

export interface IActionCardActions {
  /** Only "ENDPOINT" has an answer. */
  onHabitActionClicked: (click: HabitActionClick) => Promise<{ status?: boolean; message?: string } | undefined>;
  reloadData: () => unknown;
}

/**
 * For a task done in the app, `lumoTaskData` becomes the whole `actionData`. If it is missing,
 * `actionData` is `{}` and not the card's own, while `action` still falls back to the card's.
 */
export function clickOnGridCard(card: HabitCardItem, mainCategory = ''): HabitActionClick {
  const inApp = card.isCompletableFromLUMO ? (card.lumoTaskData ?? {}) : undefined;
  return {
    action: inApp?.action || (card.action ?? ''),
    actionData: inApp ?? card.actionData ?? {},
    analyticsData: card.analyticsData,
    code: card.code ?? '',
    event: card.analytics?.CARD_CLICKED ?? '',
    category: card.category ?? mainCategory,
  };
}

/** What a row's card starts may take several screens, and has the page loaded anew when it succeeds. */
export function clickOnRowCard(card: HabitCardItem, mainCategory?: string, reload?: () => unknown): HabitActionClick {
  const click = clickOnGridCard(card, mainCategory);
  // Spreads to nothing when the flag is off; when on, the card's `type` replaces any in
  // `actionData`.
  const task = card.isCompletableFromLUMO && { type: card.type ?? '' };
  return { ...click, actionData: { ...click.actionData, ...task, onSuccessCallback: reload } };
}
