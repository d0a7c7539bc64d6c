/*
 * Turns the state of a store search into what the shopper sees: a notice when nothing was found,
 * or a heading with the count above a list or a map. ReadState picks the branch and passes the
 * found stores to the render function. SearchResult holds the chosen tab, while the list holds how
 * far it has been opened. The options and pick-up callbacks travel through the rest props to the
 * list; the map gets just the stores and the scroll callback.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { ReadState } from '@/components/ReadState/ReadState';
import { ResultStoreItem } from '@/features/stores/card/ResultStoreItem';
import { handleStoreGetDirections } from '@/features/stores/directions';
import { storeStyles } from '@/features/stores/storeStyles';
import type { FoundStore, PickUpCallbacks } from '@/features/stores/types';
import { useAnnouncement } from '@/foundation/hooks/useAnnouncement';
import { useChangeAnnouncement } from '@/foundation/hooks/useChangeAnnouncement';
import { keys, string } from '@/foundation/i18n/i18n';
import { ArrivingHeading } from '@/foundation/theme/ArrivingHeading';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { BalancedText } from '@/platform/text/BalancedText';
import type { FindStoreFields } from '@/state/types';
import { FindStoreMap } from './FindStoreMap';
import type { StoreSearch } from './useStoreSearch';

/**
 * These names do three jobs: they are the possible values of the tab state, the keys of the
 * buttons and the keys under keys.stores for their texts. A new name needs a text there and a
 * branch in SearchResult, where whatever is not 'list' shows the map.
 */
const TABS = ['list', 'map'] as const;
/** How many stores the list starts with, and each "Show More" adds. */
const PAGE_SIZE = 5;

export interface ResultOptions {
  /** Searches pick-up stores only, tells their stock and offers pick-up. */
  isShop?: boolean;
  /** Leaves the map out. */
  hideTabs?: boolean;
  /** Lists all stores at once. */
  hideMore?: boolean;
}

function EmptyResultComponent({ filters }: { filters: FindStoreFields }) {
  // The filters of the search fill the placeholders of the text, so the notice names what was
  // searched for and not what the form holds by now.
  const title = string(keys.stores.noResult, { ...filters });
  useAnnouncement(title);

  return (
    <View role="alert" style={styles.notice}>
      <BalancedText style={[storeStyles.heading, storeStyles.centred]}>{title}</BalancedText>
      <BalancedText style={[storeStyles.text, storeStyles.secondary, storeStyles.centred]}>
        {string(keys.stores.noResultSubtitle)}
      </BalancedText>
    </View>
  );
}

/**
 * The list needs the stores already loaded; SearchResult renders it inside ReadState's function,
 * where they are at hand.
 */
type ListProps = ResultOptions & PickUpCallbacks & { findResult: FoundStore[] };

function FindStoreList({ findResult, isShop, hideMore, onShowReceivedModal, pickUpInStore }: ListProps) {
  // The count lives in the list itself. A change to the map unmounts the list, so a return to it
  // starts again at PAGE_SIZE.
  const [shownCount, setShownCount] = useState(PAGE_SIZE);
  // The count may run past the end, because slice stops at the last store. With 12 stores the list
  // shows 5, then 10, and after the next press the count is 15 but 12 are shown; 12 < 12 is false,
  // so the button goes.
  const shown = hideMore ? findResult : findResult.slice(0, shownCount);
  // Built from shown.length and not from shownCount, so that the last page reads 12 of 12 and not
  // 15 of 12.
  useChangeAnnouncement(string(keys.pagination.title, { current: shown.length, total: findResult.length }));

  return (
    <>
      {shown.map((store) => (
        <ResultStoreItem
          key={store.id}
          isShop={isShop}
          storeInfo={store}
          handlePressGetDirections={handleStoreGetDirections}
          onShowReceivedModal={onShowReceivedModal}
          pickUpInStore={pickUpInStore}
        />
      ))}
      {shown.length < findResult.length && (
        <CTAButton
          type={CTAButtonTypes.secondary}
          text={string(keys.pagination.loadMore)}
          handleOnPress={() => setShownCount(shownCount + PAGE_SIZE)}
          style={styles.block}
        />
      )}
    </>
  );
}

/**
 * The rest props are spread onto the list, so an option added to ResultOptions reaches
 * FindStoreList without a change here.
 */
interface Props extends ResultOptions, PickUpCallbacks {
  search: StoreSearch;
  scrollScreenContentWrapper: () => void;
}

/** What a search has found, as a list or on a map. The choice of the two outlasts the search. */
export function SearchResult({ search: { filters, read }, scrollScreenContentWrapper, ...props }: Props) {
  // The state sits above ReadState, so it is kept while the content below is replaced. With
  // hideTabs set from the start nothing can change it, and the list is what shows.
  const [tab, setTab] = useState<(typeof TABS)[number]>('list');

  return (
    <ReadState read={read} ghost={null} empty={<EmptyResultComponent filters={filters} />}>
      {(findResult) => (
        <>
          <ArrivingHeading style={[storeStyles.heading, styles.block]}>
            {string(keys.stores.result, { stores: findResult.length, ...filters })}
          </ArrivingHeading>
          {!props.hideTabs && (
            <View style={[styles.block, styles.tabs]}>
              {TABS.map((name) => (
                <CTAButton
                  key={name}
                  type={CTAButtonTypes.secondary}
                  text={string(keys.stores[name])}
                  isDown={name === tab}
                  handleOnPress={() => setTab(name)}
                  style={[styles.tab, name === tab && styles.activeTab]}
                  styleText={styles.tabText}
                />
              ))}
            </View>
          )}
          {tab === 'list' ? (
            <FindStoreList {...props} findResult={findResult} />
          ) : (
            <FindStoreMap storesData={findResult} scrollScreenContentWrapper={scrollScreenContentWrapper} />
          )}
        </>
      )}
    </ReadState>
  );
}

const styles = StyleSheet.create({
  block: { marginHorizontal: 20, marginBottom: 20 },
  notice: { gap: 8, marginHorizontal: 30, marginTop: 10, marginBottom: 30 },
  tabs: { flexDirection: 'row', gap: 15 },
  tab: { flex: 1, minHeight: 40, borderColor: palette.separatorPrimary },
  activeTab: { borderColor: palette.bordersPrimary, backgroundColor: palette.systemBackgroundSecondary },
  tabText: { fontSize: textSize.small },
});
