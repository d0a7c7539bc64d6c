/*
 * Stacks the store search form, the shopper's own store and a carousel in one scrolling page. The
 * page's scroll view is created by the wrapper but shared by ref with the form, which can then
 * move the page it sits in.
 */
import { useRef } from 'react';
import type { ScrollView } from 'react-native';
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { StoresCarousel } from '@/features/engagement/StoresCarousel';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { FindStoreFormComponent } from '@/features/stores/finder/FindStoreFormComponent';
import { keys, string } from '@/foundation/i18n/i18n';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';
import { MyStoreComponent } from './MyStoreComponent';

export function FindStore({ componentId }: ScreenProps) {
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'stores', 'stores');
  // The ref is null until the wrapper's scroll view has mounted, so it must be read at the moment
  // of use and not during the first render.
  const scrollView = useRef<ScrollView>(null);

  return (
    <ScreenWrapper
      componentId={componentId}
      screenTitle={string(keys.screenTitles.storesFind)}
      headerComponentProps={{ hideBackButton: true }}
      scrollViewProps={{ ref: scrollView }}
      keyboardAvoidingViewProps={{ behavior: undefined }}
    >
      <FindStoreFormComponent screenScrollViewRef={scrollView} />
      <MyStoreComponent />
      <StoresCarousel />
    </ScreenWrapper>
  );
}
