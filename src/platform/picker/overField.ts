/**
 * Lays Android's picker unseen over the field that opens it. Android hides a view of no opacity from TalkBack and Switch
 * Access.
 */
export const overField = {
  position: 'absolute',
  top: 0,
  right: 0,
  bottom: 0,
  left: 0,
  opacity: 0.01,
} as const;
