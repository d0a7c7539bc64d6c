import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { keys, string } from '@/foundation/i18n/i18n';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';
import { KlarnaInfoComponent } from '@/src/components/Payment/klarna/KlarnaInfoComponent';
import { ScreenWrapper } from '@/src/components/ScreenWrapper/ScreenWrapper';

export function KlarnaInfo({ componentId }: ScreenProps) {
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'klarna-info', 'cart');

  return (
    <ScreenWrapper componentId={componentId} screenTitle={string(keys.klarna.title)}>
      <KlarnaInfoComponent />
    </ScreenWrapper>
  );
}
