/**
 * A kind added here also needs an entry in playHaptic's patterns.
 */
export type HapticKind = 'notificationSuccess' | 'notificationError' | 'impactLight' | 'selection';
