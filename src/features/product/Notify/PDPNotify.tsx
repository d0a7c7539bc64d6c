/*
 * Draws the box that takes an address for a back-in-stock mail, and joins the form, the request
 * and the thanks. The form hands the address to the request hook, whose state comes back as an
 * error under the form or as the sheet with the thanks. In sold-out mode a header replaces the
 * plain message and offers a close button after a while. The callback that hides the box is also
 * run when the thanks have left the screen.
 */
import { memo, useEffect, useState } from 'react';
import {
  Image,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { CloseIconButton } from '@/components/IconButton/CloseIconButton';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { AlertText } from '@/foundation/theme/AlertText';
import { fontFamily, fontText } from '@/foundation/theme/fonts';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { BalancedText } from '@/platform/text/BalancedText';
import { NotifyForm } from './NotifyForm';
import { NotifySuccessModal } from './NotifySuccessModal';
import { type NotifySubject, useNotifyRequest } from './useNotifyRequest';

/**
 * Milliseconds, counted from the mounting of the header.
 */
const CLOSABLE_AFTER_SHOWING = 5000;
/**
 * Milliseconds, counted from the end of the first request, whether it succeeded or failed.
 */
const CLOSABLE_AFTER_REQUEST = 1000;

interface Props extends NotifySubject {
  /** An add to the bag has just found the variant sold out. */
  isOutOfStockMode?: boolean;
  /**
   * Called by the close button and once the thanks are gone, so it should bear being called twice.
   */
  hideOutOfStockNotifyMe?: () => void;
  containerStyles?: StyleProp<ViewStyle>;
  setNotifyBoxOnLayout?: (event: LayoutChangeEvent) => void;
}

/** Turns true, for good, `delay` after `hasBegun` did. */
function useHasElapsed(hasBegun: boolean, delay: number): boolean {
  const [hasElapsed, setElapsed] = useState(false);
  // A change of either value, or unmounting, cancels the running timer. `hasElapsed` is not set
  // back, so what it has revealed stays.
  useEffect(() => {
    if (!hasBegun) return;
    const timer = setTimeout(() => setElapsed(true), delay);
    return () => clearTimeout(timer);
  }, [hasBegun, delay]);
  return hasElapsed;
}

/**
 * The button appears at whichever limit comes first. A request that ends at 2 s makes the box
 * closable at 3 s; one that ends at 4.5 s changes nothing, as the 5 s limit comes before 5.5 s.
 */
function OutOfStockHeader({ hasRequestEnded, onClose }: { hasRequestEnded: boolean; onClose?: () => void }) {
  const hasBeenSeen = useHasElapsed(true, CLOSABLE_AFTER_SHOWING);
  const hasBeenUsed = useHasElapsed(hasRequestEnded, CLOSABLE_AFTER_REQUEST);
  return (
    <>
      <View style={styles.verdict}>
        <Image source={assetsImages.warning} resizeMode="contain" style={styles.warning} />
        <AlertText style={styles.verdictText}>{string(keys.pdp.outOfStock)}</AlertText>
      </View>
      <BalancedText style={[styles.message, styles.smallMessage]}>
        {string(keys.pdp.notifyOosMessage)}
      </BalancedText>
      {(hasBeenSeen || hasBeenUsed) && (
        <CloseIconButton
          label={string(keys.accessibilityLabels.closeNotification)}
          hitSlop={HIT_SLOP}
          style={styles.close}
          onPress={() => onClose?.()}
        />
      )}
    </>
  );
}

/** Takes the shopper's address, to mail them when a variant is back in stock. */
export const PDPNotify = memo(function PDPNotify({
  isOutOfStockMode,
  hideOutOfStockNotifyMe,
  containerStyles,
  setNotifyBoxOnLayout,
  ...subject
}: Props) {
  // What is left of the props is just the subject, so a field added to `NotifySubject` reaches the
  // hook without a change here.
  const request = useNotifyRequest(subject);
  return (
    <View style={[styles.box, containerStyles]} onLayout={setNotifyBoxOnLayout}>
      {isOutOfStockMode ? (
        <OutOfStockHeader hasRequestEnded={request.hasEnded} onClose={hideOutOfStockNotifyMe} />
      ) : (
        <BalancedText style={styles.message}>{string(keys.pdp.notifyMessage)}</BalancedText>
      )}
      <NotifyForm onSubmit={request.submit} errorSubmitting={request.errorSubmitting} />
      <NotifySuccessModal
        showModal={request.showModal}
        message={string(keys.pdp.notifySuccessMessage)}
        onCloseModal={request.closeModal}
        onModalHide={hideOutOfStockNotifyMe}
      />
    </View>
  );
});

/**
 * The close button is positioned absolutely, so its late arrival does not push the texts about.
 */
const styles = StyleSheet.create({
  box: { padding: 20, backgroundColor: palette.systemBackgroundPrimary },
  message: {
    marginBottom: 20,
    fontFamily: fontText,
    fontSize: textSize.base,
    lineHeight: 20,
    textAlign: 'center',
    color: palette.textPrimary,
  },
  smallMessage: { fontSize: textSize.label, lineHeight: 18 },
  verdict: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, marginBottom: 10 },
  warning: { width: 14, height: 13 },
  verdictText: {
    fontFamily,
    fontSize: textSize.label,
    letterSpacing: 1,
    textTransform: 'uppercase',
    color: palette.textError,
  },
  close: { position: 'absolute', top: 10, right: 10, padding: 10 },
});
