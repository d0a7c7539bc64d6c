/*
 * Gives a carousel its add-to-bag button and the state of the sheet that confirms the adding. A
 * press runs addToCart through useRunning, whose flag disables the buttons meanwhile; the line
 * that comes back is stored, and that opens the sheet.
 */
import { useCallback, useState } from 'react';
import { Image, Pressable, StyleSheet } from 'react-native';
import type { CartItem } from '@/commerce/records/cart';
import type { CarouselItem } from '@/features/engagement/carousels/types';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { useRunning } from '@/foundation/hooks/useRunning';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { addToCart } from '@/state/cart/addToCart';
import { useAppDispatch } from '@/state/hooks';

/** The add-to-bag button of the slides that show a single variant, and the sheet that follows it. */
export function useSlideBag() {
  const dispatch = useAppDispatch();
  const [isAdding, run] = useRunning();
  // The wrapping object tells "nothing added" from "added, but no line came back": `{ line:
  // undefined }` still opens the sheet, with no item in it.
  const [added, setAdded] = useState<{ line?: CartItem }>();

  // Depends on isAdding, so the carousel gets a new function when adding starts or ends and can
  // redraw its buttons as disabled or enabled.
  const renderCarouselBagCTA = useCallback(
    ({ productVariantId: id, name }: CarouselItem) => {
      if (!id) return null;
      const handleAddToBag = async () => {
        // If this rejects, the next line is not reached and the sheet stays as it was.
        const { addedLine } = await addToCart(dispatch, id, 1);
        setAdded({ line: addedLine });
      };
      return (
        <Pressable
          role="button"
          aria-label={string(keys.accessibilityLabels.addToBag)}
          accessibilityHint={name}
          hitSlop={HIT_SLOP}
          disabled={isAdding}
          onPress={() => run(handleAddToBag)}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          <Image source={assetsImages.bagHeaderIcon} resizeMode="contain" style={styles.icon} />
        </Pressable>
      );
    },
    [dispatch, isAdding, run],
  );

  const sheet = { isOpen: Boolean(added), item: added?.line, closeModal: () => setAdded(undefined) };
  return { isAdding, renderCarouselBagCTA, sheet };
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: 13,
    right: 26,
    zIndex: 1,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: palette.systemBackgroundPrimary,
  },
  pressed: { opacity: 0.8 },
  icon: { width: 12, height: 12 },
});
