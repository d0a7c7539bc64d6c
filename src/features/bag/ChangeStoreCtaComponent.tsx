/*
 * Draws a pressable row with a title, an optional line of details and an arrow. The title depends
 * on the count of items, and the details on the subtitle and, if asked for, the stock status. The
 * details are both shown and given as the accessibility hint, so the two stay the same.
 */
import { compact } from 'es-toolkit/array/compact';
import { Image, Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { keys, string } from '@/foundation/i18n/i18n';
import { BrandText } from '@/foundation/theme/BrandText';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { brandMarks } from '@/foundation/theme/images/brandMarks';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';

interface ChangeStoreCtaProps {
  /**
   * Leaving this out is not the same as 0: without a count the title speaks of finding in store,
   * while 0 gives the pick-up title with that count.
   */
  itemsCount?: number;
  subtitle?: string;
  /** Starts the subtitle with whether the product is in stock, which is `status`. */
  enableStatus?: boolean;
  /**
   * Left out while enableStatus is set, it reads as out of stock.
   */
  status?: boolean;
  /**
   * Called without the press event, so a handler with optional parameters does not receive one by
   * accident.
   */
  onPress: () => void;
  wrapperStyles?: StyleProp<ViewStyle>;
}

/**
 * The plural starts at 2, so both 0 and 1 take the singular text.
 */
function titleFor(count?: number) {
  if (count === undefined) return string(keys.quickShop.findInStore);
  return string(count > 1 ? keys.cart.pickUpItems : keys.cart.pickUpItem, { count });
}

/** The row that names the pick-up store and leads to choosing another. */
export function ChangeStoreCtaComponent({ itemsCount, subtitle, onPress, ...props }: ChangeStoreCtaProps) {
  // False when the status is not enabled, which compact then removes from the details.
  const stock = props.enableStatus && string(props.status ? keys.stores.inStock : keys.stores.outStock);
  // The subtitle decides whether there are details at all: without one, the stock status is not
  // shown either, even when enabled. With both, the status comes first and a space parts them.
  const details = subtitle ? compact([stock, subtitle]).join(' ') : undefined;

  return (
    <Pressable
      role="button"
      aria-label={string(keys.accessibilityLabels.editPickUpStore)}
      accessibilityHint={details}
      onPress={() => onPress()}
      style={[styles.row, props.wrapperStyles]}
    >
      <Image
        source={brandMarks.emblem}
        resizeMode="contain"
        tintColor={palette.textPrimary}
        style={styles.logo}
      />
      <View style={styles.texts}>
        <BrandText style={styles.title}>{titleFor(itemsCount)}</BrandText>
        {!!details && <Text style={styles.subtitle}>{details}</Text>}
      </View>
      <Image source={assetsImages.arrowRight} resizeMode="contain" style={styles.arrow} />
    </Pressable>
  );
}

/**
 * The row can grow beyond its minimum height when the texts wrap, as they take the width that the
 * emblem and arrow leave.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 78,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: palette.separatorPrimary,
  },
  logo: { width: 23, height: 30 },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: textSize.body, letterSpacing: 0.5, textTransform: 'uppercase' },
  subtitle: fontStyle('small', { color: palette.textSecondary }),
  arrow: { width: 12, height: 12 },
});
