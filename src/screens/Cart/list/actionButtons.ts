/*
 * Builds the three buttons behind a swiped line, in the order in which they are listed. The texts
 * are looked up at each call, not once when the module loads.
 */
import type { ImageSourcePropType } from 'react-native';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';

export interface ActionButton {
  /**
   * Names the action whatever the language of the title.
   */
  kind: 'remove' | 'move' | 'edit';
  title: string;
  accessibilityLabel: string;
  icon: ImageSourcePropType;
  onPress: () => void;
}

/**
 * The handlers are taken by place and share one type, so the compiler cannot tell a swapped pair.
 */
export const actionButtons = (
  handleRemove: () => void,
  handleMove: () => void,
  handleEdit: () => void,
): ActionButton[] => [
  {
    kind: 'remove',
    title: string(keys.cart.actions.remove),
    accessibilityLabel: string(keys.accessibilityLabels.removeCartItem),
    icon: assetsImages.cartRemove,
    onPress: handleRemove,
  },
  {
    kind: 'move',
    title: string(keys.cart.actions.move),
    accessibilityLabel: string(keys.accessibilityLabels.moveCartItem),
    icon: assetsImages.cartLike,
    onPress: handleMove,
  },
  {
    kind: 'edit',
    title: string(keys.cart.actions.edit),
    accessibilityLabel: string(keys.accessibilityLabels.editCartItem),
    icon: assetsImages.cartEdit,
    onPress: handleEdit,
  },
];
