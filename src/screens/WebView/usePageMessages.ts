/*
 * Passes page messages to the opener and keeps the busy flag that its answers set. A failure
 * clears the flag and is shown as a toast.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { logError } from '@/foundation/errors/logError';
import { fontText } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { Notification } from '@/foundation/toast/Notification';
import { getDeviceTopBarHeight } from '@/foundation/utils/deviceBarHeights';
import type { WebViewMessage } from '@/platform/webView/types';
import type { PageMessageHandler, PageScreen } from './types';

/**
 * The toast appears only once the bar's height is known, as the options are built first. A thrown
 * value that is no Error is shown as text.
 */
async function handleError(error: unknown) {
  Notification.showToast(error instanceof Error ? error.message : String(error), {
    type: 'error',
    containerStyle: { top: await getDeviceTopBarHeight() },
    textStyle: styles.toastText,
  });
}

/** Hands the page's messages to the opener, which says whether it is busy with them. */
export function usePageMessages(page: PageScreen, onMessage?: PageMessageHandler) {
  const [isMessageLoading, setIsMessageLoading] = useState(false);

  const handleMessage = async (message: WebViewMessage) => {
    try {
      const answer = await onMessage?.(message, page);
      // Only an answer that names `loading` changes the flag: after `{ loading: true }`, an answer
      // of undefined leaves the page covered.
      if (answer?.loading !== undefined) setIsMessageLoading(answer.loading);
    } catch (error) {
      setIsMessageLoading(false);
      // Not waited for, so it needs a catch of its own: a failure to show the toast is logged and
      // does not become an unhandled rejection.
      handleError(error).catch(logError);
    }
  };

  return { isMessageLoading, handleMessage };
}

const styles = StyleSheet.create({
  toastText: {
    fontFamily: fontText,
    fontSize: textSize.label,
    lineHeight: 18,
    color: palette.textNotification,
    textAlign: 'center',
  },
});
