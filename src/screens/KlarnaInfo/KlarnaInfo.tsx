/*
 * Frames the Klarna information with a titled, tracked screen; the content itself comes from
 * KlarnaInfoComponent.
 */
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { KlarnaInfoComponent } from '@/features/payment/klarna/KlarnaInfoComponent';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { keys, string } from '@/foundation/i18n/i18n';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';

export function KlarnaInfo({ componentId }: ScreenProps) {
  // Registered under the section 'cart', not 'account', so its appearances are reported with the
  // cart's screens.
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'klarna-info', 'cart');

  return (
    <ScreenWrapper componentId={componentId} screenTitle={string(keys.klarna.title)}>
      <KlarnaInfoComponent />
    </ScreenWrapper>
  );
}
