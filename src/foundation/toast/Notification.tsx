/*
 * Draws a message banner that serves both as part of a screen and as a toast in an overlay.
 * `showToast` hands the message to `presentToast`, and `close` dismisses an overlay by its id,
 * which is also what the OK button calls. While mounted, the banner passes its timing to
 * `useToast`, has its text announced, and lightens the status bar on iOS.
 */
import { useEffect } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { logError } from '@/foundation/errors/logError';
import { useAnnouncement } from '@/foundation/hooks/useAnnouncement';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontText } from '@/foundation/theme/fonts';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { heightPercentage } from '@/foundation/theme/percentages';
import { textSize } from '@/foundation/theme/textSize';
import { isIos } from '@/foundation/utils/os';
import { Navigation } from '@/platform/navigation/Navigation';
import { BalancedText } from '@/platform/text/BalancedText';
import { presentToast } from './presentToast';
import type { NotificationProps, ToastOptions } from './types';
import { useToast } from './useToast';

/** Drawn, because a browser could not fetch a picture for the toast that says it is offline. */
const ErrorMark = () => (
  <View testID="error-mark" style={styles.ring}>
    <View style={[styles.stroke, styles.bar]} />
    <View style={styles.stroke} />
  </View>
);

/** The dark banner lies under the iOS status bar. */
function useLightStatusBar(componentId: string | undefined) {
  useEffect(() => {
    // Without an id there is no screen whose options could be changed.
    if (!isIos || !componentId) return;
    Navigation.mergeOptions(componentId, { statusBar: { style: 'light' } });
    // Runs when the banner goes, and also when its id changes, in which case the old id is the one
    // set back to dark.
    return () => Navigation.mergeOptions(componentId, { statusBar: { style: 'dark' } });
  }, [componentId]);
}

/** A banner for a short message: placed in a screen's own layout, or shown above everything by `Notification.showToast`. */
export function Notification({
  children,
  type = 'default',
  isToast = false,
  componentId,
  containerStyle,
  textContainerStyle,
  textStyle,
  duration,
  dismissable = false,
}: NotificationProps) {
  // A banner in a screen may carry that screen's id and a duration too. `isToast` is what tells
  // the two apart, so that running out of time does not dismiss the screen.
  useToast({ isToast, componentId, duration });
  useLightStatusBar(componentId);
  // Only a plain string can be spoken this way. Nested elements pass undefined.
  useAnnouncement(typeof children === 'string' ? children : undefined);

  // Errors are marked as an assertive alert, which may interrupt a screen reader, while other
  // messages wait their turn as a polite status.
  const isError = type === 'error';

  return (
    <View style={[styles.container, isError && styles.errorContainer, containerStyle]}>
      {isError ? <ErrorMark /> : null}
      {type === 'success' ? (
        <Image source={assetsImages.whiteCheck} resizeMode="contain" style={styles.icon} aria-hidden />
      ) : null}
      <View
        accessible
        role={isError ? 'alert' : 'status'}
        aria-live={isError ? 'assertive' : 'polite'}
        style={[styles.textContainer, textContainerStyle]}
      >
        <BalancedText style={[styles.text, textStyle]}>{children}</BalancedText>
      </View>
      {dismissable ? (
        <Pressable role="button" onPress={() => Notification.close(componentId)} style={styles.dismissButton}>
          <Text style={styles.dismissText}>{string(keys.changeAppIcon.alert.ok).toUpperCase()}</Text>
        </Pressable>
      ) : null}
    </View>
  );
}

/** Toasts are not queued: a newer one covers the older ones. */
Notification.showToast = (message: string, options?: ToastOptions): void => {
  // Callers get nothing to wait for, so a failure to show the toast is caught here and logged
  // instead of becoming an unhandled rejection.
  presentToast(message, options).catch(logError);
};

/** Takes back what is no longer true. Whatever else the shopper is being told stays. */
Notification.close = (id: string | undefined): void => {
  // The toast may already have gone by its timer or the OK button, so an id that is no longer
  // visible is ignored, as is a missing one.
  if (id && Navigation.isVisible(id)) Navigation.dismissOverlay(id).catch(logError);
};

/**
 * The top padding replaces the general 20 to clear the status bar: in a window 800 high it is 64
 * on iOS and 40 elsewhere. It is worked out once, as the module loads. In the error mark, a bar of
 * 6, a gap of 2 and a dot of 2 make 10, centred in a ring of 20.
 */
const styles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    width: SCREEN_WIDTH,
    padding: 20,
    paddingTop: heightPercentage(isIos ? '8%' : '5%'),
    backgroundColor: palette.systemBackgroundPopover,
  },
  errorContainer: { backgroundColor: palette.systemBackgroundError },
  icon: { width: 22, height: 19, marginRight: 14 },
  ring: {
    width: 20,
    height: 20,
    marginRight: 16,
    gap: 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: 10,
    borderColor: palette.textNotification,
  },
  stroke: { width: 2, height: 2, borderRadius: 1, backgroundColor: palette.textNotification },
  bar: { height: 6 },
  textContainer: { flex: 2, width: '70%', alignSelf: 'center' },
  text: {
    fontFamily: fontText,
    fontSize: textSize.base,
    lineHeight: 16,
    letterSpacing: 1,
    color: palette.textNotification,
  },
  dismissButton: {
    flex: 0.9,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    borderWidth: 1,
    borderColor: palette.textNotification,
  },
  dismissText: {
    fontFamily: fontText,
    fontSize: textSize.small,
    paddingHorizontal: 14,
    paddingVertical: 7,
    color: palette.textNotification,
  },
});
