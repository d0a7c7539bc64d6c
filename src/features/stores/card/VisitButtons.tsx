/*
 * Offers directions to a store beside a button that makes it the shopper's own. `useMyStore`
 * supplies the saved state, the progress and the action, while the caller supplies the directions.
 * On the details screen the same buttons take other styles, which depend on the brand.
 */
import { StyleSheet } from 'react-native';
import type { NormalizedStore } from '@/commerce/records/store';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontFamilyMedium } from '@/foundation/theme/fonts';
import { BASE_BUTTON_HEIGHT } from '@/foundation/theme/styles/buttonStyles';
import { textSize } from '@/foundation/theme/textSize';
import { FindStoreActionCardButton } from './FindStoreActionCardButton';
import { useMyStore } from './useMyStore';

interface Props {
  store: NormalizedStore;
  isDetailsScreen?: boolean;
  onGetDirections: () => void;
}

/** The buttons of a store for a shopper who means to go there. */
export function VisitButtons({ store, isDetailsScreen, onGetDirections }: Props) {
  const { isMyStore, isSaving, onMakeStorePress } = useMyStore(store.id);
  // Off the details screen this is false, which React Native ignores as a style. On it, a brand
  // without `details` still gets the transparent background.
  const plain = isDetailsScreen && [details?.button, styles.transparent];
  const textStyle = isDetailsScreen && details?.text;

  // Once the store is the shopper's own, the second button has no handler, so pressing it cannot
  // save again or undo the choice. It also takes only the brand's height and not `plain`, whose
  // transparent background would hide the primary fill that marks the choice.
  return (
    <>
      <FindStoreActionCardButton
        index={0}
        accessibilityHint={store.name}
        title={string(keys.stores.directions)}
        handleOnPress={onGetDirections}
        style={plain}
        textStyle={textStyle}
      />
      <FindStoreActionCardButton
        index={1}
        accessibilityHint={store.name}
        type={isMyStore ? CTAButtonTypes.primary : CTAButtonTypes.secondary}
        title={string(isMyStore ? keys.stores.myStore : keys.stores.makeStore)}
        loading={isSaving}
        handleOnPress={isMyStore ? undefined : onMakeStorePress}
        style={isMyStore ? isDetailsScreen && details?.button : plain}
        textStyle={textStyle}
      />
    </>
  );
}

/**
 * One brand has no styles of its own here, which is why each use reads `details?.`.
 */
const details = getBrandObject({
  vevozadurodu: undefined,
  tamsel: StyleSheet.create({
    button: { minHeight: BASE_BUTTON_HEIGHT },
    text: { fontFamily: fontFamilyMedium, fontSize: textSize.label, lineHeight: 15, letterSpacing: 1.6 },
  }),
});

const styles = StyleSheet.create({ transparent: { backgroundColor: 'transparent' } });
