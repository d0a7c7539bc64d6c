/*
 * Draws the shop's front page: the root categories as a list of titles over a background picture,
 * with a shop window below. The list comes from useRootCategories and can be loaded again by
 * pulling. Choosing a title fades the content, takes the list down and opens the category; the
 * screen's next appearance undoes both. Either half without the other would leave the page empty.
 */
import { useState } from 'react';
import { Animated, Image, StyleSheet, View } from 'react-native';
import { getRootCategoryPath } from '@/commerce/categories/categoryPaths';
import { getCategoryLevel } from '@/commerce/categories/getCategoryLevel';
import type { CategoryRecord } from '@/commerce/records/category';
import { ShopBackdrop } from '@/components/ShopBackdrop/ShopBackdrop';
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { TOP_BAR_HEIGHT } from '@/foundation/constants/layout';
import { toCategory } from '@/foundation/destinations/browsing';
import { reportFailure } from '@/foundation/errors/reportFailure';
import { useAnnouncement } from '@/foundation/hooks/useAnnouncement';
import { useOneAtATime } from '@/foundation/hooks/useOneAtATime';
import { useTopBarHeight } from '@/foundation/hooks/useTopBarHeight';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontFamilyDisplay, fontText } from '@/foundation/theme/fonts';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { useNavigator } from '@/framework/navigator/useNavigator';
import type { ScreenProps } from '@/framework/router/types';
import { useComponentDidAppear } from '@/platform/navigation/hooks';
import { RefreshControl } from '@/platform/scroll/RefreshControl';
import { ScrollView } from '@/platform/scroll/ScrollView';
import { BalancedText } from '@/platform/text/BalancedText';
import { Rising } from './Rising';
import { RootCategoryItem } from './RootCategoryItem';
import { useRootCategories } from './useRootCategories';
import { useRootCategoryAnimate } from './useRootCategoryAnimate';

/**
 * Takes the place of the list when nothing could be loaded. Both texts are announced as one
 * string, so that the hint is not cut off from its title.
 */
function LoadFailure() {
  const title = string(keys.rootCategories.pullDown);
  const hint = string(keys.rootCategories.refresh);
  useAnnouncement(`${title} ${hint}`);

  return (
    <View role="alert" style={styles.failure}>
      <BalancedText style={styles.failureTitle}>{title}</BalancedText>
      <BalancedText style={styles.failureHint}>{hint}</BalancedText>
    </View>
  );
}

export function RootCategoryComponent({ componentId }: ScreenProps) {
  const navigator = useNavigator();
  const topBarHeight = useTopBarHeight();
  const { data: rootCategories, isFetching, isError, refetch } = useRootCategories();
  const { backgroundOpacity, showContent, hideContent } = useRootCategoryAnimate();
  // It starts as true, so the first list need not wait for the appear event.
  const [isListShown, setIsListShown] = useState(true);

  // Setting the flag mounts the titles afresh after a visit to a category.
  useComponentDidAppear(componentId, () => {
    showContent();
    setIsListShown(true);
    // This tries again after a failed load each time the screen appears, while a list already at
    // hand is left alone. The result is not awaited, as the hook's own state brings it to the
    // screen.
    if (!rootCategories) void refetch();
  });

  // This tells a pull by the shopper from any other fetch. While a list is on show, isFetching
  // alone does not turn the refresh spinner; a pull does.
  const pull = useOneAtATime();
  const refresh = () =>
    void pull.runAlone(async () => {
      // The error comes back in the result instead of being thrown, so it has to be looked at
      // here. Just a pull reports it; the reload on appearing stays quiet.
      const { error } = await refetch();
      if (error) reportFailure(error);
    });

  const handleNavigateToSubCategory = (category: CategoryRecord) => {
    // The category's page begins on the same ground.
    hideContent();
    // With the list gone, its titles and the window unmount and cannot show through while the next
    // page comes in.
    setIsListShown(false);
    void navigator.open(
      ...toCategory(getRootCategoryPath(category), {
        title: category.title,
        ...getCategoryLevel(category.parentId),
      }),
    );
  };

  // A failed reload keeps the older categories on screen, and the failure text needs both an error
  // and no data. That text sits inside the scroll view, so it can be pulled as well. The window
  // has index 0 and therefore rises along with the first title, not after the last.
  return (
    <ShopBackdrop>
      <Animated.Image
        source={assetsImages.shopBackground}
        resizeMode="cover"
        style={[styles.picture, { opacity: backgroundOpacity }]}
      />
      <View style={[styles.body, { marginTop: topBarHeight + TOP_BAR_HEIGHT }]}>
        <ScrollView
          contentContainerStyle={styles.content}
          showsVerticalScrollIndicator={false}
          refreshControl={
            <RefreshControl
              // A reload by age leaves the list where it is.
              refreshing={pull.isRunning || (isFetching && !rootCategories)}
              onRefresh={refresh}
              tintColor={palette.textPrimary}
            />
          }
        >
          {isError && !rootCategories ? (
            <LoadFailure />
          ) : (
            isListShown &&
            rootCategories && (
              <>
                {rootCategories.map((category, index) => (
                  <RootCategoryItem
                    key={category.id}
                    data={category}
                    index={index}
                    categoryCount={rootCategories.length}
                    onItemPress={handleNavigateToSubCategory}
                  />
                ))}
                <Rising index={0} style={styles.window}>
                  <Image source={assetsImages.shopWindow} resizeMode="cover" style={styles.display} />
                </Rising>
              </>
            )
          )}
        </ScrollView>
      </View>
    </ShopBackdrop>
  );
}

/**
 * content grows to the height of the scroll view, which gives the window's automatic top margin
 * some room to push it to the bottom. If the titles need more than the view has, the window keeps
 * its minHeight and the page scrolls.
 */
const styles = StyleSheet.create({
  picture: { position: 'absolute', width: '100%', height: '100%' },
  body: { flex: 1 },
  content: { flexGrow: 1, paddingTop: 25 },
  // It takes what height the titles leave, up to its own.
  window: {
    flex: 1,
    marginTop: 'auto',
    paddingTop: 10,
    ...getBrandObject({
      vevozadurodu: { minHeight: 74, maxHeight: 160 },
      tamsel: { minHeight: 154, maxHeight: 346 },
    }),
  },
  display: { flex: 1, width: '100%' },
  failure: { width: '60%', height: 240, alignSelf: 'center', justifyContent: 'center', gap: 6 },
  failureTitle: {
    fontFamily: fontFamilyDisplay,
    fontSize: textSize.title,
    lineHeight: 28,
    color: palette.textPrimary,
    textAlign: 'center',
  },
  failureHint: {
    fontFamily: fontText,
    fontSize: textSize.base,
    color: palette.textPrimary,
    textAlign: 'center',
  },
});
