/*
 * Shows a sheet for as long as a pick-up is pending and puts the shopper's choice to the parent.
 * The sheet has no state of its own: "Proceed" passes the pending store to `onProceed`, while
 * cancelling or pressing the backdrop calls `onCloseModal`. In either case it goes away only when
 * the parent clears `receivedStoreData`.
 */
import { StyleSheet, View } from 'react-native';
import type { NormalizedStore } from '@/commerce/records/store';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { OverlayHalfModal } from '@/components/HalfSheetModal/OverlayHalfModal';
import { storeStyles } from '@/features/stores/storeStyles';
import type { ReceivedStoreData } from '@/features/stores/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { BrandText } from '@/foundation/theme/BrandText';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { textSize } from '@/foundation/theme/textSize';
import { BalancedText } from '@/platform/text/BalancedText';

interface Props {
  /** The sheet shows while there is a pick-up to confirm. */
  receivedStoreData?: ReceivedStoreData;
  /**
   * Its promise is handed back to the button, which has `enableLoading` set, so the promise should
   * settle only when the move is done or has failed.
   */
  onProceed: (store: NormalizedStore) => Promise<unknown>;
  /**
   * Must clear the pending pick-up, as visibility follows from that data alone.
   */
  onCloseModal: () => void;
}

/** Asks before another store takes over all that the bag has for pick-up. */
export function FindStoreReceivedModal({ receivedStoreData: pending, onProceed, onCloseModal }: Props) {
  // Used twice, as the visible heading and as the sheet's label for screen readers, so the two
  // cannot drift apart.
  const title = string(keys.stores.modalReceiveTitle);

  return (
    <OverlayHalfModal
      withoutHeader
      closeOnBackdrop
      isVisible={Boolean(pending)}
      accessibilityLabel={title}
      onCloseModal={onCloseModal}
      overlayStyle={styles.sheet}
    >
      <BrandText role="heading" style={styles.title}>
        {title}
      </BrandText>
      <BalancedText style={[storeStyles.text, storeStyles.centred]}>
        {string(keys.stores.modalReceiveSubtitle)}
      </BalancedText>
      <View style={styles.buttons}>
        <CTAButton
          type={CTAButtonTypes.secondary}
          icon={assetsImages.close}
          iconStyle={styles.cross}
          text={string(keys.stores.modalReceiveCancel)}
          handleOnPress={onCloseModal}
          style={styles.button}
        />
        <CTAButton
          enableLoading
          text={string(keys.stores.modalReceiveProceed)}
          handleOnPress={() => pending && onProceed(pending.store)}
          style={styles.button}
        />
      </View>
    </OverlayHalfModal>
  );
}

/**
 * Both buttons share `button`, whose `flex: 1` gives them equal widths whatever the length of
 * their texts.
 */
const styles = StyleSheet.create({
  sheet: { width: '100%', minHeight: 200, gap: 14, paddingHorizontal: 20, paddingTop: 26, paddingBottom: 34 },
  title: { fontSize: textSize.label, letterSpacing: 0.5, textAlign: 'center', textTransform: 'uppercase' },
  buttons: { flexDirection: 'row', gap: 15, marginTop: 6 },
  button: { flex: 1 },
  cross: { width: 10, height: 10 },
});
