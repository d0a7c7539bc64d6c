/*
 * Draws the foot of a grid: a faded teaser of held-back products, a button for the next page, the
 * counts and a "view all" link. The data's `hasNextPage` decides whether the button and link
 * appear, while the loading flags come from the caller. Presses go to the caller's `loadMore` and
 * `viewAll`, and this component adds the analytics, monitoring and failure reports around them.
 */
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { plpViewAllClickAnalyticsEvent, plpViewMoreClickAnalyticsEvent } from '@/analytics/events/listing';
import { Spinner } from '@/components/Loading/Spinner';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { reportFailure } from '@/foundation/errors/reportFailure';
import { keys, string } from '@/foundation/i18n/i18n';
import { BrandText } from '@/foundation/theme/BrandText';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import { Dynatrace } from '@/platform/vendors/dynatrace/dynatrace';
import { isViewAllListing } from '@/screens/ProductIndex/grid/pages';
import { usePIPProvider } from '@/screens/ProductIndex/provider/usePIPProvider';
import { CountsLine } from './CountsLine';
import { getNextCount } from './paginationCounts';
import { Teaser } from './Teaser';
import type { PaginationProps } from './types';

export function QMPaginationComponent({
  productIndexData,
  paginationProducts,
  loadMore,
  viewAll,
  isLoadingMore,
  viewAllLoading,
}: PaginationProps) {
  const routePath = useRoutePath();
  const breadcrumbs = usePIPProvider().category?.parentCategoryTree;
  const { hasNextPage } = productIndexData;
  const hasTeaser = paginationProducts.length > 0;
  // Worked out on each render, but shown only with a next page. With 60 products, a limit of 24
  // and page 2 loaded, the count is 12.
  const viewMoreTitle = string(keys.pagination.viewMore, { count: getNextCount(productIndexData) });

  // The analytics event is sent only after the page has loaded. A rejection is reported here, so
  // the press handler does not reject, and `finally` closes the monitoring action on either
  // outcome.
  const onViewMore = async () => {
    const action = Dynatrace.enterManualAction('View More');
    try {
      await loadMore();
      plpViewMoreClickAnalyticsEvent(routePath, breadcrumbs);
    } catch (error) {
      reportFailure(error);
    } finally {
      action.leaveAction();
    }
  };

  // `viewAll` returns nothing to wait for, so this event records the press and not a finished
  // load.
  const onViewAll = () => {
    viewAll();
    plpViewAllClickAnalyticsEvent(routePath, breadcrumbs);
  };

  // The spinner takes the place of the teaser, counts and both controls, so neither can be pressed
  // during a full load.
  if (viewAllLoading) {
    return (
      <View style={styles.block}>
        <Spinner label={string(keys.pagination.viewAll)} />
      </View>
    );
  }

  return (
    <>
      {hasTeaser ? <Teaser products={paginationProducts} /> : null}
      <View style={[styles.block, hasTeaser && styles.overTeaser]}>
        {hasNextPage ? (
          <Pressable
            role="button"
            aria-label={viewMoreTitle}
            aria-busy={isLoadingMore}
            disabled={isLoadingMore}
            hitSlop={HIT_SLOP}
            onPress={onViewMore}
            style={({ pressed }) => [styles.pill, pressed && styles.pressed]}
          >
            {isLoadingMore ? (
              <ActivityIndicator aria-hidden color={palette.textButtonLabelPrimary} />
            ) : (
              <>
                <BrandText style={[styles.light, styles.plus]}>+</BrandText>
                <BrandText style={[styles.label, styles.light]}>{viewMoreTitle}</BrandText>
              </>
            )}
          </Pressable>
        ) : null}
        <CountsLine productIndexData={productIndexData} />
        {hasNextPage && !isViewAllListing(productIndexData) ? (
          <Pressable role="button" hitSlop={HIT_SLOP} onPress={onViewAll} style={styles.link}>
            <BrandText style={[styles.label, styles.underlined]}>{string(keys.pagination.viewAll)}</BrandText>
          </Pressable>
        ) : null}
      </View>
    </>
  );
}

/**
 * `overTeaser` pulls the controls up over the pictures: the teaser is 240 high, so a margin of
 * -140 starts the block 100 below its top. Changing either height means changing the other. The
 * pill's radius of 15 is half its minimum height, which rounds its ends fully.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 10, paddingBottom: 40 },
  overTeaser: { marginTop: -140 },
  pill: {
    minHeight: 30,
    minWidth: 152,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 16,
    borderRadius: 15,
    backgroundColor: palette.buttonPrimary,
  },
  pressed: { opacity: 0.8 },
  label: { fontSize: textSize.fine, lineHeight: 14, letterSpacing: 1, textTransform: 'uppercase' },
  light: { color: palette.textButtonLabelPrimary },
  plus: { fontSize: textSize.name, lineHeight: 18 },
  link: { padding: 10 },
  underlined: { textDecorationLine: 'underline' },
});
