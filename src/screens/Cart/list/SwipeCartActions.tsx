/*
 * Turns a list of action buttons into a column of equal tiles. The buttons pass two filters first,
 * the wishlist feature and the caller's hide flags; what is left keeps its order. A press is
 * reported to monitoring and then handed to the button's own handler.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { reportTouch } from '@/analytics/monitoring/reporters';
import { filterByFeature } from '@/foundation/features/filterByFeature';
import { Features } from '@/foundation/features/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { LimitedText } from '@/platform/text/LimitedText';
import { maxGrowth } from '@/platform/text/maxGrowth';
import type { ActionButton } from './actionButtons';

interface SwipeCartActionsProps {
  /**
   * Read out as the hint of each button, since the labels are the same on every line of the bag.
   */
  productTitle?: string;
  actionButtons: ActionButton[];
  hideEditButton?: boolean;
  hideMoveButton?: boolean;
}

/** The column of actions that a line slides aside for. */
export function SwipeCartActions({
  productTitle,
  actionButtons,
  hideEditButton,
  hideMoveButton,
}: SwipeCartActionsProps) {
  // Removal can't be hidden. A flag that is left out is undefined and counts as shown, so callers
  // pass only what they want gone.
  const isHidden = { remove: false, move: hideMoveButton, edit: hideEditButton };
  const buttons = filterByFeature(actionButtons, Features.WISHLIST, 'kind', 'move').filter(
    ({ kind }) => !isHidden[kind],
  );

  return (
    <View style={styles.column}>
      {buttons.map(({ kind, title, accessibilityLabel, icon, onPress }) => (
        <Pressable
          key={kind}
          role="button"
          aria-label={accessibilityLabel}
          accessibilityHint={productTitle}
          onPress={() => {
            // Reported before the action runs, so the touch is recorded even if the handler
            // throws. The text is the same for all buttons.
            reportTouch(string(keys.dtCustomActions.cartOptions));
            onPress();
          }}
          style={({ pressed }) => [styles.action, pressed && styles.pressed]}
        >
          <Image source={icon} resizeMode="contain" style={styles.icon} />
          <LimitedText maxFontSizeMultiplier={maxGrowth.bar} style={styles.title}>
            {title}
          </LimitedText>
        </Pressable>
      ))}
    </View>
  );
}

/**
 * Each tile takes an equal share of the height, so with one button hidden the others grow to fill
 * the column.
 */
const styles = StyleSheet.create({
  column: { flex: 1, gap: 1 },
  action: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    backgroundColor: palette.systemBackgroundSecondary,
  },
  pressed: { opacity: 0.7 },
  icon: { width: 15, height: 15 },
  title: fontStyle('small'),
});
