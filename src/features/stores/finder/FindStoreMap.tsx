/*
 * Keeps a map and a single store card in step. A marker's press sets the active store, which goes
 * to both the map and the card, while the card's directions button scrolls the screen and moves
 * the map to that store.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { NormalizedStore } from '@/commerce/records/store';
import { ResultStoreItem } from '@/features/stores/card/ResultStoreItem';
import { MapComponent, regionAround } from '@/features/stores/MapComponent';
import { palette } from '@/foundation/theme/palette';
import type { MapHandle } from '@/platform/map/types';

interface Props {
  storesData: NormalizedStore[];
  scrollScreenContentWrapper?: () => void;
}

/** The found stores on a map, over the card of the one whose marker was pressed. */
export function FindStoreMap({ storesData, scrollScreenContentWrapper }: Props) {
  const map = useRef<MapHandle>(null);
  const [pressed, setPressed] = useState<NormalizedStore>();
  // `includes` compares objects, so a press counts only while that very record is in the list.
  // After a search with other records the first one takes over, with no need to reset the state.
  const activeStore = pressed && storesData.includes(pressed) ? pressed : storesData[0];
  // An empty list has no first store, so nothing is drawn. The hooks stand above this return
  // because they must run at every render.
  if (!activeStore) return null;

  function showOnMap(store: NormalizedStore) {
    scrollScreenContentWrapper?.();
    const region = regionAround(store);
    // A store may yield no region, and then the map stays where it is.
    if (region) map.current?.animateToRegion(region);
  }

  return (
    <View style={styles.tab}>
      <MapComponent ref={map} activeStore={activeStore} markerArray={storesData} onMarkerPress={setPressed} />
      <ResultStoreItem
        key={activeStore.id}
        storeInfo={activeStore}
        handlePressGetDirections={showOnMap}
        containerStyle={styles.card}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { borderTopWidth: 1, borderTopColor: palette.separatorPrimary },
  card: { borderTopWidth: 0 },
});
