/*
 * Lists the bag's coupons, each with its code, a line of explanation and a Remove button. A coupon
 * in effect shows its description if it has one, and any other shows an alert that it does not
 * apply. Rows come straight from the store, so a removal that fails leaves its row in place and
 * goes to reportFailure, while one that succeeds is announced.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { isCoupon, isInEffect } from '@/commerce/cart/coupons';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { reportFailure } from '@/foundation/errors/reportFailure';
import { keys, string } from '@/foundation/i18n/i18n';
import { AlertText } from '@/foundation/theme/AlertText';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { sayRemoved } from '@/foundation/utils/sayRemoved';
import { maxGrowth } from '@/platform/text/maxGrowth';
import { usePromo } from './usePromo';

/** The coupons on the bag, each with its Remove button. */
export function PromoList({
  activePromosContainerStyle,
}: {
  /**
   * Comes after the list's own style and so can override its margin or border.
   */
  activePromosContainerStyle?: StyleProp<ViewStyle>;
}) {
  // The loading flags are looked up by coupon id, so removing one coupon makes only that row's
  // button busy. handleRemovePromo takes the id first and returns the function that starts the
  // removal, hence the double call in the press handler.
  const { activePromos, isSizePromos, removeLoadings, handleRemovePromo } = usePromo();
  // With no promotions at all not even the container is drawn, so the caller's style leaves no gap
  // above the form.
  if (!isSizePromos) return null;
  // Promotions that are not coupons pass the check above but get no row. If the bag has nothing
  // else, the container is still drawn, without the list's margin and top border.
  const coupons = activePromos.filter(isCoupon);

  return (
    <View style={[coupons.length > 0 && styles.list, activePromosContainerStyle]}>
      {coupons.map(({ id = '', code, text, ...coupon }) => (
        <View key={id} style={styles.row}>
          <View style={styles.texts}>
            <Text style={styles.code}>{string(keys.promoForm.promoCode, { code })}</Text>
            {isInEffect(coupon) ? (
              !!text && (
                <Text numberOfLines={1} style={styles.description}>
                  {text}
                </Text>
              )
            ) : (
              <AlertText style={styles.description}>{string(keys.promoForm.notApplicable)}</AlertText>
            )}
          </View>
          <CTAButton
            type={CTAButtonTypes.secondary}
            text={string(keys.promoForm.remove)}
            accessibilityLabel={string(keys.accessibilityLabels.removePromoCode)}
            maxFontSizeMultiplier={maxGrowth.bar}
            icon={assetsImages.close}
            iconStyle={styles.removeIcon}
            loading={removeLoadings[id]}
            enableDebounce
            handleOnPress={() => handleRemovePromo(id)().then(() => sayRemoved(code), reportFailure)}
            style={styles.remove}
          />
        </View>
      ))}
    </View>
  );
}

/**
 * The list draws the top edge and the rows leave theirs out, so two neighbouring rows are parted
 * by one line instead of two.
 */
const styles = StyleSheet.create({
  list: { marginBottom: 20, borderTopWidth: 1, borderColor: palette.separatorPrimary },
  row: {
    minHeight: 72,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingLeft: 16,
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: palette.separatorPrimary,
  },
  texts: { flex: 1, gap: 4 },
  code: fontStyle('base', { fontSize: textSize.body }),
  description: fontStyle('small', { color: palette.textTertiary }),
  remove: { width: 112, borderWidth: 0 },
  removeIcon: { width: 10, height: 10 },
});
