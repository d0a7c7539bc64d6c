/*
 * Draws the choice between delivery and pick-up for a bag line, with a notice below it for a
 * monogrammed product. Which button is selected is read from the line alone, and no copy of the
 * choice is kept here. A press goes to useDeliveryMode, whose flags put the pressed button in its
 * loading state, and the new choice shows once the line itself has changed.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import type { CartItem } from '@/commerce/records/cart';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { fontFamilyMedium } from '@/foundation/theme/fonts';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { isPickUpBlocked } from './lineRules';
import { useDeliveryMode } from './useDeliveryMode';

interface ModeButtonProps {
  text: string;
  productTitle?: string;
  isSelected: boolean;
  /**
   * Left out for delivery, which then counts as possible.
   */
  isPossible?: boolean;
  loading: boolean;
  onPress: () => unknown;
}

/**
 * The selected button is disabled as well as the impossible one, so a press asks for the mode that
 * the line does not have yet. The two differ in looks: the inactive text colour is for an
 * impossible mode, while a selected one gets its own border, background and font.
 */
function ModeButton({
  text,
  productTitle,
  isSelected,
  isPossible = true,
  loading,
  onPress,
}: ModeButtonProps) {
  return (
    <CTAButton
      type={CTAButtonTypes.secondary}
      text={text}
      accessibilityHint={productTitle}
      isDown={isSelected}
      disabled={isSelected || !isPossible}
      loading={loading}
      handleOnPress={onPress}
      style={[styles.button, isSelected && styles.selected]}
      styleText={[styles.text, isSelected && styles.selectedText, !isPossible && styles.inactiveText]}
    />
  );
}

/**
 * Pick-up needs displayFindInStore both to be selected and to be possible. A line with bopis set
 * but without displayFindInStore therefore has neither button selected: pick-up is disabled, and
 * delivery stays open as the way back.
 */
export function DeliveryModeButtons({ item }: { item: CartItem }) {
  const mode = useDeliveryMode(item);

  return (
    <>
      <View style={styles.buttons}>
        <ModeButton
          text={string(keys.cart.delivery)}
          productTitle={item.title}
          isSelected={!item.bopis}
          loading={mode.isSwitchingToDelivery}
          onPress={mode.setItemToDelivery}
        />
        <ModeButton
          text={string(keys.cart.pickUp)}
          productTitle={item.title}
          isSelected={Boolean(item.bopis && item.displayFindInStore)}
          isPossible={Boolean(item.displayFindInStore) && !isPickUpBlocked(item)}
          loading={mode.isSwitchingToPickUp}
          onPress={mode.setItemToPickup}
        />
      </View>
      {item.c_isMonogramProduct && (
        <View style={styles.warning}>
          <Image source={assetsImages.warning} resizeMode="contain" style={styles.warningIcon} />
          <Text style={styles.warningText}>{string(keys.pdp.personalizedItemsNotEligiblePickUp)}</Text>
        </View>
      )}
    </>
  );
}

/**
 * The selected style follows the button style where both are applied, so its border colour wins
 * over the separator's.
 */
const styles = StyleSheet.create({
  buttons: { marginTop: 20, flexDirection: 'row', gap: 10 },
  button: { flex: 1, minHeight: 40, borderWidth: 1, borderColor: palette.separatorPrimary },
  selected: { borderColor: palette.bordersPrimary, backgroundColor: palette.systemBackgroundSecondary },
  text: { fontSize: textSize.small, textTransform: 'uppercase' },
  selectedText: { fontFamily: fontFamilyMedium },
  inactiveText: { color: palette.buttonInactive },
  warning: { marginTop: 12, flexDirection: 'row', alignItems: 'center', gap: 8 },
  warningIcon: { width: 14, height: 14 },
  warningText: fontStyle('small', { flex: 1, color: palette.textSecondary }),
});
