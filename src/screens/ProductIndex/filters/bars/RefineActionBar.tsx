/*
 * Draws the bar with the button that opens the filters. The bar takes both the opener and the
 * disabled flag from useRefinementsModal and passes them down, so the button holds no state of its
 * own.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { keys, string } from '@/foundation/i18n/i18n';
import { BrandText } from '@/foundation/theme/BrandText';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { textSize } from '@/foundation/theme/textSize';
import { useRefinementsModal } from '@/screens/ProductIndex/filters/useRefinementsModal';

/**
 * The exact height of the bar, not a minimum, so its content has to fit within 56.
 */
export const REFINE_BAR_CONTAINER_HEIGHT = 56;

interface FilterButtonProps {
  disableButton: boolean;
  showFilterSortModal: () => void;
}

/**
 * One flag both blocks the press and fades the button to half opacity. The same string serves as
 * label and as text; the capitals come from the style alone, so the label keeps its own case.
 */
function FilterButton({ disableButton, showFilterSortModal }: FilterButtonProps) {
  const title = string(keys.filtersModal.filterAndSort);
  return (
    <Pressable
      role="button"
      aria-label={title}
      disabled={disableButton}
      onPress={showFilterSortModal}
      style={[styles.button, disableButton && styles.disabled]}
    >
      <Image source={assetsImages.filterButton} resizeMode="contain" style={styles.icon} />
      <BrandText style={styles.title}>{title}</BrandText>
    </Pressable>
  );
}

export function RefineActionBar() {
  const { showFilterModal, disableShowFilterModalButton } = useRefinementsModal();
  return (
    <View style={styles.bar}>
      <FilterButton disableButton={disableShowFilterModalButton} showFilterSortModal={showFilterModal} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: REFINE_BAR_CONTAINER_HEIGHT, flexDirection: 'row', justifyContent: 'flex-end' },
  button: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 20 },
  disabled: { opacity: 0.5 },
  icon: { width: 14, height: 14 },
  title: { fontSize: textSize.small, lineHeight: 14, letterSpacing: 1, textTransform: 'uppercase' },
});
