/*
 * Joins the search form, the member's saved store and the results into one finder. The form starts
 * a search through `useStoreSearch`, whose `search` then feeds the result list. Cards, whether
 * saved or found, hand their presses to `usePickUp`, and its state opens one of the two sheets at
 * the end: the question about another store, or the notice of what was added. The finder keeps
 * only the position of its results, which it needs for scrolling.
 */
import { type RefObject, useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { FindStoresForm } from '@/features/stores/form/FindStoresForm';
import { StoreLink } from '@/features/stores/StoreLink';
import type { FindStoreRouteData } from '@/features/stores/types';
import { useSavedStore } from '@/features/stores/useSavedStore';
import { AddedToCartModal } from '@/features/tiles/AddedToCart/AddedToCartModal';
import { toStorefrontPage } from '@/foundation/destinations/web';
import { keys, string } from '@/foundation/i18n/i18n';
import { useRouteData } from '@/framework/navigator/routeHooks';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { useAppSelector } from '@/state/hooks';
import { getCustomerId } from '@/state/selectors/account';
import { FindStoreReceivedModal } from './FindStoreReceivedModal';
import { SavedStore } from './SavedStore';
import { type ResultOptions, SearchResult } from './SearchResult';
import { usePickUp } from './usePickUp';
import { useStoreSearch } from './useStoreSearch';

const STORE_DIRECTORY = '/Stores-ShowStates?countryCode=US';

/**
 * What is not taken out by name in the component goes on to `SearchResult` untouched, so an option
 * added to `ResultOptions` needs no change here.
 */
interface Props extends ResultOptions {
  /** Shows the member's saved store above the results. */
  isThisStore?: boolean;
  hideViewAll?: boolean;
  /** The scroll view of which the finder is a direct child. */
  screenScrollViewRef?: RefObject<ScrollView | null>;
}

/** The store finder of every screen that has one. The route's data names the products in hand, if any. */
export function FindStoreFormComponent({ isThisStore, hideViewAll, screenScrollViewRef, ...options }: Props) {
  const route = useRouteData<FindStoreRouteData>();
  const navigator = useNavigator();
  const customerId = useAppSelector(getCustomerId);
  const { data: savedStore } = useSavedStore();
  const { search, isLoading, handleSearchStore, handleLocationSearch } = useStoreSearch(
    Boolean(options.isShop),
    route,
  );
  const pickUp = usePickUp(route);
  // A ref and not state: the position is read only when scrolling, and a new layout need not cause
  // another render.
  const resultTop = useRef(0);

  // Shared by the saved store's card and the results, so that a pick-up takes the same path from
  // either.
  const callbacks = { onShowReceivedModal: pickUp.handleOpenModal, pickUpInStore: pickUp.handleProceed };
  // A frame later: in a browser, redrawing the pressed button would stop the glide.
  const scrollScreenContentWrapper = () =>
    requestAnimationFrame(() =>
      screenScrollViewRef?.current?.scrollTo({ y: resultTop.current, animated: true }),
    );
  const viewAllStores = () =>
    navigator.open(...toStorefrontPage(STORE_DIRECTORY, { title: string(keys.screenTitles.storesFind) }));

  return (
    <>
      <FindStoresForm
        customerId={customerId}
        isLoading={isLoading}
        handleSubmit={handleSearchStore}
        handleLocationPress={handleLocationSearch}
      />
      {isThisStore && savedStore && (
        <SavedStore
          {...callbacks}
          store={savedStore}
          productIds={route.allProductIds ?? route.productVariantId}
        />
      )}
      <View
        onLayout={({ nativeEvent }) => {
          // This `y` counts from the parent. It serves as a scroll offset only because the finder
          // returns a fragment and sits directly in the scroll view; a `View` wrapped around it
          // all would make the glide stop at the wrong height.
          resultTop.current = nativeEvent.layout.y;
        }}
        style={styles.result}
      >
        {search && (
          <SearchResult
            {...options}
            {...callbacks}
            search={search}
            scrollScreenContentWrapper={scrollScreenContentWrapper}
          />
        )}
        {!hideViewAll && (
          <StoreLink
            aria-label={string(keys.accessibilityLabels.viewAllStores)}
            text={string(keys.stores.find.viewAll)}
            onPress={viewAllStores}
            style={styles.viewAll}
          />
        )}
      </View>
      <FindStoreReceivedModal
        receivedStoreData={pickUp.receivedStoreData}
        onProceed={pickUp.handleProceed}
        onCloseModal={pickUp.handleCloseModal}
      />
      <AddedToCartModal
        isOpen={Boolean(pickUp.addedLine)}
        item={pickUp.addedLine}
        closeModal={pickUp.closeAddedModal}
      />
    </>
  );
}

const styles = StyleSheet.create({
  result: { marginBottom: 40 },
  viewAll: { alignSelf: 'center' },
});
