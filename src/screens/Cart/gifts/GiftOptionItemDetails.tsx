/*
 * Draws the gift block of one cart line: picture, details, a gift box checkbox, a message checkbox
 * and, while the message is open, its fields. The state and the actions come from useGiftChoices;
 * both checkboxes run their action through the change function of the section. Typed text takes
 * another way: it is saved when the Typing helper is cleaned up. The block is memoized with
 * isDrawnAlike, so that comparison decides whether new props lead to a new render.
 */
import { memo, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { getCartVariantImage } from '@/commerce/cart/getCartVariantImage';
import type { CartItem } from '@/commerce/records/cart';
import type { NormalizedProduct } from '@/commerce/records/product';
import { Checkbox } from '@/components/Checkbox/Checkbox';
import { isDrawnAlike } from '@/features/bag/CartItem/isDrawnAlike';
import { LineDetails } from '@/features/bag/CartItem/LineDetails';
import { GiftBoxingTooltip } from '@/features/bag/GiftBoxing/GiftBoxingTooltip';
import { InfoTooltip } from '@/features/bag/GiftBoxing/InfoTooltip';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { Image } from '@/platform/image/Image';
import { useIsInView } from '@/platform/navigation/InViewContext';
import { FlowingText } from '@/platform/text/FlowingText';
import { GiftMessageField } from './GiftMessageField';
import { useGiftChoices } from './useGiftChoices';

interface GiftOptionItemDetailsProps {
  item: CartItem;
  /**
   * Without the details the gift box choice is not drawn, since c_giftwrappable is read from them.
   */
  itemDetails?: NormalizedProduct;
  isGiftBoxFree: boolean;
  /**
   * True while a change of any line in the section runs; it disables the checkboxes here, but not
   * the message fields.
   */
  isChanging: boolean;
  /** Runs one change of the section at a time. */
  change: (task: () => Promise<unknown>) => void;
}

/** Drawn while a gift message is typed, which is saved once its field or the bag is left. */
function Typing({ save }: { save: () => void }) {
  // A phone takes no focus from the field for the back key.
  const isInView = useIsInView();
  // The effect does nothing by itself: it returns save as its cleanup. React runs that when the
  // screen goes out of view, when save changes or when this component is unmounted. Out of view
  // there is no cleanup to return, so a later unmount does not save a second time. The save
  // function must therefore keep its identity between renders, or each render would save.
  useEffect(() => (isInView ? save : undefined), [isInView, save]);
  return null;
}

/** The gift choices of one line. */
export const GiftOptionItemDetails = memo(function GiftOptionItemDetails({
  item,
  itemDetails,
  isGiftBoxFree,
  isChanging,
  change,
}: GiftOptionItemDetailsProps) {
  // Typing into Sender marks that field as edited, which makes isTyping true and mounts Typing.
  // The blur clears the mark, Typing is unmounted and its cleanup calls saveTyped.
  const gift = useGiftChoices(item);

  // The id of a field becomes its React key and is taken out of the props, so the input keeps its
  // cursor while the texts around it change.
  return (
    <View role="group" aria-label={item.title} style={styles.block}>
      <View style={styles.summary}>
        <Image source={getCartVariantImage(item)} contentFit="cover" style={styles.image} />
        <View style={styles.details}>
          <FlowingText style={styles.title}>{item.title}</FlowingText>
          <LineDetails item={item} itemDetails={itemDetails} />
        </View>
      </View>
      {itemDetails?.c_giftwrappable && (
        <View style={styles.choice}>
          <Checkbox
            label={string(isGiftBoxFree ? keys.giftOptions.addGiftBoxFree : keys.giftOptions.addGiftBox)}
            accessibilityLabel={string(keys.accessibilityLabels.addGiftBox)}
            checked={Boolean(item.c_hasGiftBox)}
            disabled={isChanging}
            onPress={() => change(gift.toggleGiftBox)}
            style={styles.checkbox}
          />
          <GiftBoxingTooltip />
        </View>
      )}
      <View style={styles.choice}>
        <Checkbox
          label={string(keys.giftOptions.addGiftMessage)}
          accessibilityLabel={string(keys.accessibilityLabels.addGiftMessage)}
          checked={gift.isMessageOpen}
          disabled={isChanging}
          onPress={() => change(gift.toggleMessage)}
          style={styles.checkbox}
        />
        <InfoTooltip
          label={string(keys.accessibilityLabels.giftMessageTooltip)}
          body={string(keys.giftOptions.giftMessageTooltip)}
        />
      </View>
      {gift.isMessageOpen && gift.fields.map(({ id, ...field }) => <GiftMessageField key={id} {...field} />)}
      {gift.isTyping && <Typing save={gift.saveTyped} />}
    </View>
  );
}, isDrawnAlike);

const styles = StyleSheet.create({
  block: { paddingBottom: 20 },
  summary: { marginBottom: 12, flexDirection: 'row', gap: 17 },
  image: { width: 135, height: 135, backgroundColor: palette.imageBackground },
  details: { flex: 1 },
  title: fontStyle('large', { marginBottom: 6, fontSize: textSize.name, lineHeight: 21 }),
  choice: { flexDirection: 'row', alignItems: 'center', marginRight: -10 },
  checkbox: { flex: 1 },
});
