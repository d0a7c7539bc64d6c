/*
 * Lays out the showcase page: a centred introduction, then the blocks for half sheets, headers,
 * full-screen modals, listing tiles, filters and the back stack, one under the other. The page
 * holds no state and passes nothing to the blocks; they look up their own texts and open their own
 * modals or screens. Its own tasks are to report its appearance to analytics and to hand
 * componentId to the screen wrapper.
 */
import { StyleSheet, View } from 'react-native';
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { keys, string } from '@/foundation/i18n/i18n';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';
import { FoundationFilter } from './filters/FoundationFilter';
import { FoundationsHeaderComponent } from './headers/FoundationsHeaderComponent';
import { FoundationPLP } from './listing/FoundationPLP';
import { BackStackComponent } from './modals/BackStackComponent';
import { FullScreenFoundationsComponent } from './modals/FullScreenFoundationsComponent';
import { HalfSheetFoundationsComponent } from './modals/HalfSheetFoundationsComponent';
import { Description, SectionTitle } from './Section';

/** The design-system showcase, where the app's widgets can be tried one by one. */
export function Foundations({ componentId }: ScreenProps) {
  // The route path can be missing, and the listener then gets an empty string in its place.
  useCommonNavigationDidAppearListener(componentId, useRoutePath() ?? '', 'foundations', 'account');

  // The main description is trimmed at its end, so trailing line breaks in the translated text add
  // no height above the first block.
  return (
    <ScreenWrapper componentId={componentId} screenTitle="Foundations" skipLoader>
      <View style={styles.page}>
        <View style={styles.introduction}>
          <SectionTitle centred>{string(keys.foundations.mainTitle)}</SectionTitle>
          <Description>{string(keys.foundations.mainDescription).trimEnd()}</Description>
        </View>
        <HalfSheetFoundationsComponent />
        <FoundationsHeaderComponent />
        <FullScreenFoundationsComponent />
        <FoundationPLP />
        <FoundationFilter />
        <BackStackComponent />
      </View>
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  page: { padding: 20, paddingBottom: 40 },
  introduction: { gap: 10 },
});
