/*
 * Confirms an add to the bag in a half sheet with the new line, optional suggestions and a button
 * to the bag. The owner holds the open state: the timer, the sheet's own close and the bag button
 * all ask it to close through closeModal. A drag, a press or the suggestions can call clearTimer,
 * which keeps the current opening on screen. The line is copied into local state, so it can
 * outlast the owner's item.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { cartCreationAnalyticsEvent } from '@/analytics/events/bag';
import type { CartItem } from '@/commerce/records/cart';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { HalfSheetModal } from '@/components/HalfSheetModal/HalfSheetModal';
import { AUTOCLOSE_ADD_TO_CART_MODAL_TIMEOUT } from '@/foundation/constants/timing';
import { useAutoClose } from '@/foundation/hooks/useAutoClose';
import { keys, string } from '@/foundation/i18n/i18n';
import { BrandText } from '@/foundation/theme/BrandText';
import { fontFamilyDisplay } from '@/foundation/theme/fonts';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { textSize } from '@/foundation/theme/textSize';
import { playHaptic } from '@/platform/haptics/playHaptic';
import { ScrollView } from '@/platform/scroll/ScrollView';
import { useOpenBag } from '@/state/cart/useOpenBag';
import { useAppSelector } from '@/state/hooks';
import { getCartItemsCount } from '@/state/selectors/cart';
import { AddedLine } from './AddedLine';

export interface AddedToCartSheetProps {
  isOpen: boolean;
  item?: CartItem;
  /** The sheet stays until its owner turns `isOpen` off. */
  closeModal: () => void;
}

interface Props extends AddedToCartSheetProps {
  /** The shopper is leaving for the bag: a modal under this sheet must close too. */
  onLeave?: () => void;
  /**
   * Is handed the function that stops the automatic closing, to be called when the shopper uses
   * the suggestions.
   */
  renderSuggestions?: (clearTimer: () => void) => ReactNode;
}

/**
 * Reads the count itself, so a change in the bag's count redraws this button without redrawing the
 * whole sheet.
 */
function ViewBagButton({ onPress }: { onPress: () => void }) {
  const count = useAppSelector(getCartItemsCount);
  return (
    <CTAButton
      text={string(keys.cart.viewMyBag, { count })}
      accessibilityLabel={string(keys.accessibilityLabels.viewMyBag)}
      handleOnPress={onPress}
      style={styles.button}
    />
  );
}

interface ContentProps extends Pick<Props, 'isOpen' | 'closeModal' | 'renderSuggestions'> {
  /**
   * The sheet's own copy of the line, which can still be there after the owner has dropped its
   * item.
   */
  line?: CartItem;
}

/** Counts the seconds until it closes by itself from when it shows: another sheet can be in its way. */
function Content({ isOpen, line, closeModal, renderSuggestions }: ContentProps) {
  const clearTimer = useAutoClose(isOpen, closeModal, AUTOCLOSE_ADD_TO_CART_MODAL_TIMEOUT);
  // Drag and press both have to stop the timer, since a scroll does not end in a press. A press on
  // a button inside goes to that button and not to this Pressable, which is why the suggestions
  // get clearTimer too. With accessible={false} a screen reader still reaches the children one by
  // one.
  return (
    <ScrollView bounces={false} onScrollBeginDrag={clearTimer}>
      <Pressable accessible={false} tabIndex={-1} onPress={clearTimer} style={styles.content}>
        <View style={styles.header}>
          <Image source={assetsImages.checkRound} resizeMode="contain" style={styles.check} />
          <BrandText role="heading" style={styles.title}>
            {string(keys.cart.itemAdded)}
          </BrandText>
        </View>
        {line && <AddedLine item={line} />}
        {renderSuggestions?.(clearTimer)}
      </Pressable>
    </ScrollView>
  );
}

/** Confirms an add to the bag, and closes by itself unless the shopper touches it. */
export function AddedToCartSheet({ isOpen, item, closeModal, onLeave, renderSuggestions }: Props) {
  const openBag = useOpenBag();

  // Owners forget the line as they close, while the sheet is still on its way out.
  const [line, setLine] = useState(item);
  // Follows the item only while open. If the owner sets isOpen to false and item to undefined
  // together, the old line stays on the closing sheet. The line equals the item after one extra
  // render, so this does not loop.
  if (isOpen && line !== item) setLine(item);

  // Depends on isOpen alone, so another item arriving in an open sheet does not play the haptic
  // again.
  useEffect(() => {
    if (isOpen) playHaptic('notificationSuccess');
  }, [isOpen]);

  // This sheet and any modal under it are told to close before the bag opens. The analytics event
  // comes last and is not awaited, so it cannot hold up the way to the bag.
  const viewBag = () => {
    closeModal();
    onLeave?.();
    openBag();
    void cartCreationAnalyticsEvent();
  };

  // The bag button stands outside the scrolling content, so it stays in reach however long the
  // suggestions are.
  return (
    <HalfSheetModal
      isVisible={isOpen}
      accessibilityLabel={string(keys.cart.itemAdded)}
      onCloseModal={closeModal}
      mainContentStyles={styles.sheet}
    >
      <Content isOpen={isOpen} line={line} closeModal={closeModal} renderSuggestions={renderSuggestions} />
      <ViewBagButton onPress={viewBag} />
    </HalfSheetModal>
  );
}

const styles = StyleSheet.create({
  sheet: { alignItems: 'stretch' },
  content: { gap: 20, cursor: 'auto' },
  header: { flexDirection: 'row', alignItems: 'center', gap: 10, marginHorizontal: 20 },
  check: { width: 24, height: 24 },
  title: { fontFamily: fontFamilyDisplay, fontSize: textSize.sectionTitle, lineHeight: 30 },
  button: { marginTop: 24, marginHorizontal: 20 },
});
