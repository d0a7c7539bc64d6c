/*
 * Stacks the in-store details above the in-store account content on one scrolling page and reports
 * its appearance to analytics. The two parts receive no props, so the screen holds no data of its
 * own.
 */
import { StyleSheet } from 'react-native';
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { AccountInStoreComponent } from '@/features/stores/inStore/AccountInStoreComponent';
import { InStoreDetails } from '@/features/stores/inStore/InStoreDetails';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';

export function AccountInStore({ componentId }: ScreenProps) {
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'account-in-store', 'account');

  return (
    <ScreenWrapper componentId={componentId} scrollViewProps={{ contentContainerStyle: styles.page }}>
      {/* The second brand has no For You tab to do it. */}
      <InStoreDetails />
      <AccountInStoreComponent />
    </ScreenWrapper>
  );
}

/**
 * Applied to the scroll content rather than the scroll view itself, so the padding moves with the
 * content and the scroll area keeps its full width.
 */
const styles = StyleSheet.create({ page: { paddingHorizontal: 20, paddingTop: 20 } });
