/*
 * Lays out one framed card: the caller's children on the left, a column of link buttons on the
 * right and an optional footer under both. It keeps no state, and a press goes directly to the
 * `onPress` of the action behind the button.
 */
import type { ReactNode } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { fontFamily } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { Button } from '@/qvcomponents/Button/Button';

/**
 * The title is both the label and the React key, so two actions on one card must not share a
 * title.
 */
export interface CardAction {
  title: string;
  icon?: ImageSourcePropType;
  onPress: () => void;
}

interface AccountCardProps {
  /** Tells this card's buttons from those of the others, for a screen reader. */
  name: string;
  actions: CardAction[];
  accentBg?: boolean;
  /**
   * With `accentBg` set as well, the error's border colour wins because its style comes later in
   * the array, while the accent's background stays.
   */
  hasError?: boolean;
  footer?: ReactNode;
  children: ReactNode;
}

/** A saved address or card, beside a column of what can be done with it. */
export function AccountCard({ name, actions, accentBg, hasError, footer, children }: AccountCardProps) {
  // The accessibility label joins both texts: the title "Edit" on a card named "Home" is read as
  // "Edit, Home".
  return (
    <View style={[styles.card, accentBg && styles.accent, hasError && styles.error]}>
      <View style={styles.row}>
        <View style={styles.content}>{children}</View>
        <View style={styles.actions}>
          {actions.map(({ title, icon, onPress }) => (
            <Button
              key={title}
              link
              title={title}
              accessibilityLabel={`${title}, ${name}`}
              icon={icon}
              hitSlop={6}
              underlayColor={palette.buttonTertiary}
              style={styles.button}
              titleStyle={styles.buttonText}
              iconStyle={styles.buttonIcon}
              onPress={onPress}
            />
          ))}
        </View>
      </View>
      {footer}
    </View>
  );
}

/**
 * A button is at least 32 high and `hitSlop` adds 6 above and below, which makes 44. The gap of 12
 * between buttons is exactly used up by two slops, so a larger slop or a smaller gap would make
 * neighbouring touch areas overlap. On a card with little content, `space-between` pushes the
 * footer to the bottom of the 180.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 180,
    justifyContent: 'space-between',
    marginBottom: 20,
    padding: 20,
    borderWidth: 1,
    borderColor: palette.borderLight,
    backgroundColor: palette.systemBackgroundPrimary,
  },
  accent: { borderColor: palette.bordersInactive, backgroundColor: 'rgba(239, 239, 239, 0.73)' },
  error: { borderColor: palette.bordersError },
  row: { flexDirection: 'row', gap: 10 },
  content: { flex: 1, gap: 3 },
  actions: { width: 120, gap: 12 },
  button: { minHeight: 32, borderRadius: 16, borderWidth: 1, borderColor: palette.separatorPrimary },
  buttonText: {
    fontFamily,
    fontSize: textSize.fine,
    letterSpacing: 0.5,
    textTransform: 'uppercase',
    color: palette.textPrimary,
  },
  buttonIcon: { width: 10, height: 10, marginRight: 8 },
});
