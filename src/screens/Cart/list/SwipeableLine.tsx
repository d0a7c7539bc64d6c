/*
 * Draws one line of the bag as a row that swipes open onto buttons to remove, move or edit it. The
 * handlers come from useLineActions, are wrapped by afterClosing, and reach the buttons through
 * actionButtons. The row is opened and closed through a ref, so this component keeps no state for
 * it. isDrawnAlike takes the place of memo's shallow comparison: new props that it finds alike
 * draw nothing.
 */
import { memo, useCallback, useEffect, useRef } from 'react';
import { rulesOf } from '@/commerce/cart/lineKinds';
import { CartItem, type CartItemProps } from '@/features/bag/CartItem/CartItem';
import { isDrawnAlike } from '@/features/bag/CartItem/isDrawnAlike';
import { canEdit } from '@/features/bag/CartItem/lineRules';
import type { PickUpNotes } from '@/features/bag/CartItem/usePickUpNotes';
import { useWhileInView } from '@/platform/navigation/useWhileInView';
import { actionButtons } from './actionButtons';
import { SwipeCartActions } from './SwipeCartActions';
import { SwipeRow, type SwipeRowHandle } from './SwipeRow';
import { useLineActions } from './useLineActions';

const HINT_MS = 1000;

interface SwipeableLineProps
  extends PickUpNotes,
    Pick<CartItemProps, 'item' | 'itemDetails' | 'VGCImageUrl' | 'customerId'> {
  /** Slides the line open and back, to show that it can be swiped. */
  playsHint: boolean;
  /** Only the line that was opened last stays open, until the shopper leaves the bag. */
  isLastOpened: boolean;
  onOpen: (itemId: string) => void;
  onMoved: () => void;
}

export const SwipeableLine = memo(function SwipeableLine({
  playsHint,
  isLastOpened,
  onOpen,
  onMoved,
  ...line
}: SwipeableLineProps) {
  const { item, itemDetails, customerId } = line;
  const row = useRef<SwipeRowHandle>(null);
  const { isLeaving, handleRemove, handleMove, handleEdit } = useLineActions(item, customerId, onMoved);
  // Reads the ref only when pressed, so one function serves every render.
  const toggle = useCallback(() => row.current?.toggle(), []);

  // Nothing happens at the start. Only the returned cleanup acts, closing the row once another
  // line is the last opened or the bag is left.
  useWhileInView(isLastOpened, () => () => row.current?.close());

  useEffect(() => {
    if (!playsHint) return;
    row.current?.open();
    const timer = setTimeout(() => row.current?.close(), HINT_MS);
    // Without this, a line that goes away within the second would still have its timer running.
    return () => clearTimeout(timer);
  }, [playsHint]);

  const afterClosing = (action: () => void) => () => {
    row.current?.close();
    // While a removal or a move is running, a press still closes the row but starts nothing more.
    if (!isLeaving) action();
  };

  return (
    <SwipeRow
      ref={row}
      onOpen={() => onOpen(item.itemId)}
      actions={
        <SwipeCartActions
          productTitle={item.title}
          actionButtons={actionButtons(
            afterClosing(handleRemove),
            afterClosing(handleMove),
            afterClosing(handleEdit),
          )}
          hideEditButton={!canEdit(item, itemDetails)}
          hideMoveButton={!rulesOf(item).isPlain}
        />
      }
    >
      <CartItem {...line} onProductDetailedPress={toggle} removingItemLoading={isLeaving} />
    </SwipeRow>
  );
}, isDrawnAlike);
