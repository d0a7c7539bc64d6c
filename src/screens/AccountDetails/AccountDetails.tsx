import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { Banner } from '@/features/account/forms/Banner';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import type { AccountDetailsRouteData } from '@/foundation/destinations/account';
import { useTimedFlag } from '@/foundation/hooks/useTimedFlag';
import { palette } from '@/foundation/theme/palette';
import { useRouteData, useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';
import { AccountDetailsComponent } from './AccountDetailsComponent';

/** What has been shown. The screen starts afresh when its member signs out, with the same notice. */
const told = new WeakSet<object>();

/** The notice that the opener left, for as long as it is to be shown. */
function useNotification() {
  const { notification } = useRouteData<AccountDetailsRouteData>();
  const [isShown, setShown] = useTimedFlag();
  useEffect(() => {
    const isNew = notification?.type && notification.message && !told.has(notification);
    setShown(Boolean(isNew));
    if (isNew) told.add(notification);
  }, [notification, setShown]);
  return isShown ? notification : undefined;
}

export function AccountDetails({ componentId }: ScreenProps) {
  const notification = useNotification();
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'account-details', 'account');

  return (
    <>
      {notification && <Banner {...notification} />}
      <ScreenWrapper
        componentId={componentId}
        // The route's own top bar has the title and the way back.
        headerComponentProps={{ hideBackButton: true }}
        style={styles.frame}
      >
        <AccountDetailsComponent />
      </ScreenWrapper>
    </>
  );
}

const styles = StyleSheet.create({
  frame: { borderTopWidth: 1, borderTopColor: palette.dividerPrimary },
});
