/*
 * Draws a banner with a picture, an alert text and a close button. Whether there is more than one
 * item decides the wording, the fading of the picture and the count over it. The banner holds no
 * state: pressing close just calls the parent, which has to stop rendering it.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { AlertText } from '@/foundation/theme/AlertText';
import { BrandText } from '@/foundation/theme/BrandText';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { Image } from '@/platform/image/Image';
import type { RemovedItem } from '@/state/types';

const { unavailableItemMessage, unavailableItemsMessage } = keys.account.accountOrders;

interface NonShoppableItemsProps {
  /**
   * The first item alone supplies the picture, so order matters. An empty list does not fail, but
   * it still draws the banner, with no picture source and the singular wording.
   */
  items: RemovedItem[];
  onClose: () => void;
}

/** Tells the shopper of the bag's lines that this app cannot sell, and that are now on the wishlist. */
export function NonShoppableItemsComponent({ items, onClose }: NonShoppableItemsProps) {
  // One item gives a plain picture and the singular text. Three give a faded picture, the plural
  // text and "+3", a count that includes the item pictured.
  const hasSeveral = items.length > 1;

  return (
    <View style={styles.banner}>
      <View style={styles.picture}>
        <Image source={items[0]?.imageUrl} style={[StyleSheet.absoluteFill, hasSeveral && styles.faded]} />
        {hasSeveral && <BrandText style={styles.count}>{`+${items.length}`}</BrandText>}
      </View>
      <AlertText style={styles.message}>
        {string(hasSeveral ? unavailableItemsMessage : unavailableItemMessage)}
      </AlertText>
      <Pressable
        role="button"
        aria-label={string(keys.accessibilityLabels.closeNotification)}
        hitSlop={HIT_SLOP}
        onPress={onClose}
        style={styles.close}
      >
        <Image source={assetsImages.close} contentFit="contain" style={styles.closeIcon} />
      </Pressable>
    </View>
  );
}

/**
 * The image fills the picture box absolutely and so takes no part in its layout, which leaves the
 * count as the one child that the box centres, on top of the image.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 20,
    backgroundColor: palette.systemBackgroundHover,
  },
  picture: { width: 60, height: 75, alignItems: 'center', justifyContent: 'center' },
  faded: { opacity: 0.5 },
  count: { fontSize: textSize.pageTitle, color: palette.textPrimary },
  message: fontStyle('base', { flex: 1, fontSize: textSize.label, lineHeight: 16 }),
  close: { alignSelf: 'flex-start', padding: 6 },
  closeIcon: { width: 12, height: 12 },
});
