/*
 * Takes the account from the store and shows the check-in page inside the shared screen wrapper.
 * The account's value is not enough to choose the page: while it is not yet known, UnknownMember
 * is shown, and only afterwards does a null account reach CheckInQRCodeComponent, which treats it
 * as a guest.
 */
import { StyleSheet } from 'react-native';
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { UnknownMember } from '@/features/account/MembersOnly';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { keys, string } from '@/foundation/i18n/i18n';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';
import { useAppSelector } from '@/state/hooks';
import { getAccount, getIsAccountKnown } from '@/state/selectors/account';
import { CheckInQRCodeComponent } from './CheckInQRCodeComponent';

export function CheckInQRCode({ componentId }: ScreenProps) {
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'qr-code', 'for-you');
  const account = useAppSelector(getAccount);
  const isAccountKnown = useAppSelector(getIsAccountKnown);

  return (
    <ScreenWrapper
      componentId={componentId}
      screenTitle={string(keys.screenTitles.checkIn)}
      scrollViewProps={{ contentContainerStyle: styles.fill }}
    >
      {isAccountKnown ? <CheckInQRCodeComponent account={account} /> : <UnknownMember />}
    </ScreenWrapper>
  );
}

/**
 * Lets the content fill the height of the scroll view; the guest's page relies on that to centre
 * its button.
 */
const styles = StyleSheet.create({ fill: { flexGrow: 1 } });
