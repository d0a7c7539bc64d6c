/*
 * Shows the chosen refinements in a row that scrolls sideways, with a button in front that clears
 * them. The selection comes in as a prop, while the changes go out through the provider: the
 * button resets the filters, and a chip applies the selection without itself. Nothing is kept
 * here, so a chip goes away only when the parent passes a new selection.
 */
import { Image, Pressable, StyleSheet, Text } from 'react-native';
import type { SelectedRefinements } from '@/commerce/records/listing';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontText } from '@/foundation/theme/fonts';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { ScrollView } from '@/platform/scroll/ScrollView';
import { getSelectedRefinementsTotalCount } from '@/screens/ProductIndex/filters/refinements';
import { usePIPProvider } from '@/screens/ProductIndex/provider/usePIPProvider';
import { getChips, removeFilter } from './chips';

/**
 * Includes the hairline at the top, since a border counts within the height.
 */
const APPLIED_REFINE_BAR_CONTAINER_HEIGHT = 60;

interface ClearButtonProps {
  onClearRefinements: () => void;
  selectedRefinementsCount: number;
}

function ClearButton({ onClearRefinements, selectedRefinementsCount: count }: ClearButtonProps) {
  // A count of 3 gives the "clear all" wording followed by (3), and a count of 1 the shorter
  // wording followed by (1). The accessibility label uses the "clear all" wording for both.
  const title = string(count > 1 ? keys.filtersModal.clearAll : keys.filtersModal.clear);
  return (
    <Pressable
      role="button"
      aria-label={string(keys.filtersModal.clearAll)}
      onPress={onClearRefinements}
      style={styles.clear}
    >
      <Text style={[styles.text, styles.underlined]}>{`${title} (${count})`}</Text>
    </Pressable>
  );
}

/** The listing's refinements, as chips that remove them. */
export function SelectedRefinementsBar({
  selectedRefinements,
}: {
  selectedRefinements: SelectedRefinements;
}) {
  const { applyFilters, resetFilters } = usePIPProvider();

  // The count and the chips come from separate helpers over the same selection, so a change to
  // what one of them leaves out has to be matched in the other. The key joins id and value,
  // because two refinements may share a value. A chip hands over the whole remaining selection,
  // not just the part that changed.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.bar}
      contentContainerStyle={styles.content}
    >
      <ClearButton
        onClearRefinements={resetFilters}
        selectedRefinementsCount={getSelectedRefinementsTotalCount(selectedRefinements)}
      />
      {getChips(selectedRefinements).map((chip) => (
        <Pressable
          key={`${chip.id}=${chip.value}`}
          role="button"
          aria-label={string(keys.accessibilityLabels.removePlpFilter, { value: chip.title })}
          onPress={() => applyFilters(removeFilter(selectedRefinements, chip))}
          style={styles.chip}
        >
          <Image source={assetsImages.close} resizeMode="contain" style={styles.cross} />
          <Text style={styles.text}>{chip.title}</Text>
        </Pressable>
      ))}
    </ScrollView>
  );
}

/**
 * The radius of 16 is half the chip's minimum height of 32, which makes its ends fully round. The
 * clear button is text only, so its minimum height of 44 gives it a larger area to press.
 */
const styles = StyleSheet.create({
  bar: {
    height: APPLIED_REFINE_BAR_CONTAINER_HEIGHT,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: palette.separatorPrimary,
  },
  content: { alignItems: 'center', gap: 8, paddingHorizontal: 20 },
  clear: { minHeight: 44, justifyContent: 'center', paddingRight: 8 },
  chip: {
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 14,
    borderRadius: 16,
    backgroundColor: palette.buttonPillSecondary,
  },
  cross: { width: 8, height: 8 },
  text: { fontFamily: fontText, fontSize: textSize.label, lineHeight: 16, color: palette.textPrimary },
  underlined: { textDecorationLine: 'underline' },
});
