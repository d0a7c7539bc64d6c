import { StyleSheet } from 'react-native';
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { keys, string } from '@/foundation/i18n/i18n';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';
import { useAppSelector } from '@/state/hooks';
import { getAccount } from '@/state/selectors/account';
import { CheckInQRCodeComponent } from './CheckInQRCodeComponent';

export function CheckInQRCode({ componentId }: ScreenProps) {
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'qr-code', 'for-you');
  const account = useAppSelector(getAccount);

  return (
    <ScreenWrapper
      componentId={componentId}
      screenTitle={string(keys.screenTitles.checkIn)}
      scrollViewProps={{ contentContainerStyle: styles.fill }}
    >
      <CheckInQRCodeComponent account={account} />
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({ fill: { flexGrow: 1 } });
