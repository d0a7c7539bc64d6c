/*
 * Chooses what stands in the place of the pieces: a loading notice, a failure with a retry button,
 * a notice that the wardrobe is empty, or the carousel. It keeps no state. The parent passes the
 * flags, the items and the choice in, and retries and selections go back to it through callbacks.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import type { NormalizedProduct } from '@/commerce/records/product';
import { Spinner } from '@/components/Loading/Spinner';
import { keys, string } from '@/foundation/i18n/i18n';
import { RetryButton } from '@/foundation/navigation/RetryButton';
import { AlertText } from '@/foundation/theme/AlertText';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { LIGHT, lettering } from '@/screens/Wardrobe/wardrobeLook';
import { ClothingCarousel } from './ClothingCarousel';

const Loading = () => (
  <View style={styles.notice}>
    <Spinner color={LIGHT} style={styles.spinner} />
    <Text style={lettering.name}>{string(keys.wardrobe.loadingWardrobeText)}</Text>
  </View>
);

const Failure = ({ onRetry }: { onRetry: () => unknown }) => (
  <View style={[styles.notice, styles.ruled]}>
    <AlertText style={lettering.name}>{string(keys.errors.common)}</AlertText>
    <RetryButton color={LIGHT} onPress={onRetry} />
  </View>
);

const EmptyScroll = () => (
  <View style={[styles.notice, styles.ruled]}>
    <Image source={assetsImages.bagLight} resizeMode="contain" style={styles.bag} />
    <Text style={lettering.name}>{string(keys.wardrobe.wardrobeIsEmpty)}</Text>
  </View>
);

interface Props {
  wardrobeItems: NormalizedProduct[];
  loadingWardrobeItems: boolean;
  hasFailed: boolean;
  loadAgain: () => unknown;
  selectedItem: NormalizedProduct | undefined;
  selectItem: (id: string) => void;
}

/** The pieces, or why there are none. */
export function WardrobeScroll({ wardrobeItems, selectedItem, selectItem, ...load }: Props) {
  // The order of these checks matters. Loading comes first, so a retry shows the spinner even if
  // the failure flag is still set. It also replaces a carousel already on screen, which then loses
  // its scroll position.
  if (load.loadingWardrobeItems) return <Loading />;
  if (load.hasFailed) return <Failure onRetry={load.loadAgain} />;
  // An empty list means an empty wardrobe only once loading and failure are ruled out.
  if (wardrobeItems.length === 0) return <EmptyScroll />;
  return <ClothingCarousel items={wardrobeItems} selectedId={selectedItem?.id} selectItem={selectItem} />;
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: 18, marginHorizontal: 20 },
  ruled: { paddingTop: 30, paddingBottom: 40, borderBottomWidth: 1, borderBottomColor: LIGHT },
  spinner: { marginTop: 16 },
  bag: { width: 21, height: 20 },
});
