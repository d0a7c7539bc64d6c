/*
 * Frames the barcode scanner as a screen and records that it was opened; reading codes and camera
 * access are left to ScannerView.
 */
import { useEffect } from 'react';
import { scanBarcodeClickAnalyticsEvent } from '@/analytics/events/stores';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { keys, string } from '@/foundation/i18n/i18n';
import type { ScreenProps } from '@/framework/router/types';
import { useAppStore } from '@/state/hooks';
import { getCustomerId } from '@/state/selectors/account';
import { ScannerView } from './ScannerView';

export function Scanner({ componentId }: ScreenProps) {
  const store = useAppStore();
  // The void makes the effect return undefined, as React would take a returned value for a
  // cleanup. The customer id is read when the effect runs, without subscribing to later changes.
  useEffect(() => void scanBarcodeClickAnalyticsEvent(getCustomerId(store.getState()) ?? ''), [store]);

  return (
    <ScreenWrapper
      skipLoader
      scroll={false}
      componentId={componentId}
      screenTitle={string(keys.screenTitles.scanner)}
      headerComponentProps={{ hideRightActions: true, showBottomBorder: true }}
    >
      <ScannerView />
    </ScreenWrapper>
  );
}
