import * as Haptics from 'expo-haptics';
import { Platform } from 'react-native';

// The impact, notification and selection effects drive the motor itself. So Android plays them on phones without a
// haptics engine too, and whatever its setting for touch feedback says.
const EFFECTS = {
  effectClick: () => Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Light),
  selection: () => Haptics.selectionAsync(),
  notificationSuccess: () => Haptics.notificationAsync(Haptics.NotificationFeedbackType.Success),
  notificationWarning: () => Haptics.notificationAsync(Haptics.NotificationFeedbackType.Warning),
  notificationError: () => Haptics.notificationAsync(Haptics.NotificationFeedbackType.Error),
  rigid: () => Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Rigid),
  soft: () => Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Soft),
};
export type HapticEffect = keyof typeof EFFECTS;

export const FEEDBACK_STYLES = {
  TAP: Platform.OS === 'android' ? 'effectClick' : 'selection',
  SUCCESS: 'notificationSuccess',
  WARNING: 'notificationWarning',
  ERROR: 'notificationError',
  RIGID: 'rigid',
  SOFT: 'soft',
} as const satisfies Record<string, HapticEffect>;

/** A phone that can't is no reason to tell anybody. */
export function handleFeedback({ type = FEEDBACK_STYLES.SOFT }: { type?: HapticEffect } = {}): void {
  EFFECTS[type]().catch(() => undefined);
}
