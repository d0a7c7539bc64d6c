import type { ComponentType } from 'react';
import type { Animated } from 'react-native';
import type { AccountTabId } from '@/foundation/navigation/AccountTabId';

export interface AccountTabProps {
  onChangeTab: (id: AccountTabId) => void;
  /** The landing page is loading the first page of orders again. */
  ordersDataRefreshing: boolean;
  /** How far the landing page has been scrolled. */
  scrollY: Animated.Value;
}

export interface AccountTab {
  id: AccountTabId;
  title: string;
  component: ComponentType<AccountTabProps>;
}
