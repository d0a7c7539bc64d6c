/*
 * Frames the wardrobe with its top bar, blurred background and main page. The pieces and the
 * selection are held here because the header needs them as well as the page: the selection decides
 * the title and what going back does. The selection lives in hooks rather than in a route of its
 * own, so leaving a piece means clearing it.
 */
import { StyleSheet, View } from 'react-native';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { DEFAULT_CUSTOM_TOP_BAR_HEIGHT } from '@/foundation/constants/layout';
import { useSystemBack } from '@/foundation/hooks/useSystemBack';
import { useTopBarHeight } from '@/foundation/hooks/useTopBarHeight';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import type { ScreenProps } from '@/framework/router/types';
import { Image } from '@/platform/image/Image';
import { CrossFadingTitle } from './CrossFadingTitle';
import { MainPage } from './MainPage';
import { useSelectedItem, useWardrobeItems } from './useWardrobe';

const LANDING_TITLE = 'QM WARDROBE';

/** What the shopper has bought. Choosing a piece turns this same screen into that piece's page. */
export function WardrobeScreen({ componentId }: ScreenProps) {
  const wardrobe = useWardrobeItems();
  const selection = useSelectedItem();
  // The content starts below both bars, since the full-screen wrapper is told not to keep to the
  // safe area.
  const paddingTop = useTopBarHeight() + DEFAULT_CUSTOM_TOP_BAR_HEIGHT;

  // Only a function while a piece is chosen. The system's back and the header's button get the
  // same value, so the two act alike.
  const backToLanding = selection.selectedItem && selection.clearSelection;
  useSystemBack(componentId, backToLanding);

  return (
    <ScreenWrapper
      componentId={componentId}
      fullScreen
      skipLoader
      scroll={false}
      needInSafeArea={false}
      style={styles.screen}
      headerComponentProps={{
        inverseTopBar: true,
        backButtonHandler: backToLanding,
        // The landing title also stands in for a chosen piece whose title is missing or empty.
        customTitle: () => <CrossFadingTitle title={selection.selectedItem?.title || LANDING_TITLE} />,
      }}
    >
      <View style={[styles.page, { paddingTop }]}>
        <Image source={assetsImages.wardrobeLaunchBackground} blurRadius={8} style={styles.background} />
        <MainPage {...wardrobe} {...selection} />
      </View>
    </ScreenWrapper>
  );
}

/**
 * The page clips its overflow, which is what hides the 24 units of background that reach past each
 * edge.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: palette.buttonPrimary },
  page: { flex: 1, overflow: 'hidden' },
  // A blurred picture has soft edges, which are kept out of sight.
  background: { position: 'absolute', inset: -24 },
});
