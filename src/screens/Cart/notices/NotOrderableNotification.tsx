/*
 * Tells of products that have left the bag, with one picture, a text and a button to close. The
 * first item lends its picture, and the others are only counted on top of it. isCYONotOrderable
 * changes the text and leaves out the way to the wishlist. Nothing is remembered here: BagNotices
 * hands in the items and stops drawing the notice once they are forgotten.
 */
import { StyleSheet, Text, View } from 'react-native';
import { CloseIconButton } from '@/components/IconButton/CloseIconButton';
import { useOpenAccountTab } from '@/features/shell/useOpenAccountTab';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { AccountTabId } from '@/foundation/navigation/AccountTabId';
import { AlertText } from '@/foundation/theme/AlertText';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { Image } from '@/platform/image/Image';
import type { RemovedItem } from '@/state/types';
import { OutlinedButton } from './OutlinedButton';

/**
 * The room that the close button takes at the right edge: an icon of 13, padding of 15 on both
 * sides and an offset of 5 make 48. Change it together with those.
 */
const CLOSE_BUTTON_WIDTH = 48;

interface NotOrderableNotificationProps {
  /**
   * Three items show the first picture with "+2" over it, and a single item shows no count. An
   * empty list would still show the text, so BagNotices draws the notice only when there are
   * items.
   */
  items: RemovedItem[];
  /** The items are designs of the shopper's own, which are on no wishlist. */
  isCYONotOrderable?: boolean;
  /**
   * The notice does not hide itself on a press. It goes when the owner of the items drops them.
   */
  onClose: () => void;
}

/** Shows which products a check took out of the bag. */
export function NotOrderableNotification({
  items,
  isCYONotOrderable,
  onClose,
}: NotOrderableNotificationProps) {
  // Called even when no wishlist button is drawn, since hooks must run in the same order on every
  // render.
  const openAccountTab = useOpenAccountTab();

  return (
    <View style={styles.notice}>
      <View style={styles.picture}>
        <Image source={items[0]?.imageUrl} contentFit="cover" style={StyleSheet.absoluteFill} />
        {items.length > 1 && (
          <View style={styles.others}>
            <Text style={styles.count}>{`+${items.length - 1}`}</Text>
          </View>
        )}
      </View>
      <View style={styles.body}>
        <AlertText style={styles.description}>
          {string(isCYONotOrderable ? keys.cart.notOrderableCYOProducts : keys.cart.notOrderableNotification)}
        </AlertText>
        {!isCYONotOrderable && featureEnabled(Features.WISHLIST) && (
          <OutlinedButton
            text={string(keys.cart.viewWishlist)}
            onPress={() => openAccountTab(AccountTabId.Wishlist)}
          />
        )}
      </View>
      <CloseIconButton
        label={string(keys.accessibilityLabels.closeOutOfStockNotification)}
        onPress={onClose}
        style={styles.close}
        size={13}
      />
    </View>
  );
}

/**
 * paddingRight outweighs the general padding of 20, which keeps the text clear of the close
 * button.
 */
const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    gap: 20,
    padding: 20,
    paddingRight: CLOSE_BUTTON_WIDTH,
    backgroundColor: palette.systemBackgroundSecondary,
  },
  picture: { width: 86, height: 103 },
  others: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.transparentWhite,
  },
  count: fontStyle('large'),
  body: { flexShrink: 1, maxWidth: 180, alignItems: 'flex-start', justifyContent: 'space-between', gap: 10 },
  description: fontStyle('small', { lineHeight: 15 }),
  close: { position: 'absolute', top: 5, right: 5, padding: 15 },
});
