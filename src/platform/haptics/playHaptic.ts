/*
 * Starts the vibration that belongs to a kind of event, without making the caller wait or handle a
 * failure.
 */
import * as Haptics from 'expo-haptics';
import type { HapticKind } from './types';

/**
 * Functions, so that nothing plays before a kind is looked up and called.
 */
const patterns: Record<HapticKind, () => Promise<void>> = {
  notificationSuccess: () => Haptics.notificationAsync(Haptics.NotificationFeedbackType.Success),
  notificationError: () => Haptics.notificationAsync(Haptics.NotificationFeedbackType.Error),
  impactLight: () => Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Light),
  selection: () => Haptics.selectionAsync(),
};

export function playHaptic(kind: HapticKind): void {
  // A phone without a motor just stays still.
  patterns[kind]().catch(() => undefined);
}
