import { onlineManager } from '@tanstack/react-query';
import type { Dispatch } from 'redux';
import { logError } from '@/foundation/errors/logError';
import { Notification } from '@/foundation/toast/Notification';
import { presentOfflineToast } from '@/foundation/toast/presentOfflineToast';
import { ToastId } from '@/foundation/toast/types';
import type { Unsubscribe } from '@/platform/events/createEmitter';
import { network } from '@/platform/network/network';
import { setNetworkStatus } from '@/state/global/setters';

const POLL_INTERVAL = 1000;

/** Keeps the store's network status, and shows the offline toast for as long as there is no connection. */
export function startNetworkInfoListener(dispatch: Dispatch, onReconnect?: () => void): Unsubscribe {
  let poll: ReturnType<typeof setInterval> | undefined;

  function report(isConnected: boolean) {
    setNetworkStatus(dispatch, isConnected);
    onlineManager.setOnline(isConnected);
    const wasOffline = poll !== undefined;
    clearInterval(poll);
    poll = undefined;
    if (isConnected) {
      if (!wasOffline) return;
      onReconnect?.();
      Notification.close(ToastId.Offline);
      return;
    }

    // It covers the top bar and its back button, so the shopper can put it away.
    presentOfflineToast({ duration: null, dismissable: true }).catch(logError);
    // A phone does not always tell when the connection is back.
    poll = setInterval(
      () => network.refresh().then((isBack) => isBack && report(true), logError),
      POLL_INTERVAL,
    );
  }

  const unsubscribe = network.onChange(report);
  return () => {
    unsubscribe();
    clearInterval(poll);
  };
}
