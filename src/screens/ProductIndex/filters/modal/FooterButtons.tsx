/*
 * Draws the clear and apply buttons and derives their texts and disabled state from the query
 * alone. It keeps no state, so the labels follow a pick only when the parent passes a new query.
 */
import { StyleSheet } from 'react-native';
import type { ProductQuery } from '@/commerce/records/listing';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { FullScreenModalButtons } from '@/components/FullScreenModal/FullScreenModalButtons';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';
import { getSelectedRefinementsTotalCount } from '@/screens/ProductIndex/filters/refinements';

const { applyEmptyTitle, applyTitle, clear, clearAll } = keys.filtersModal;

interface FooterButtonsProps {
  query: ProductQuery;
  onApply: () => void;
  onClear: () => void;
}

export function FooterButtons({ query, onApply, onClear }: FooterButtonsProps) {
  // Counts refinements only, as the apply text speaks of filters and not of the sort.
  const count = getSelectedRefinementsTotalCount(query.refinements);
  // A chosen sort can be cleared too, so it adds one. Two sizes and a sort give a count of 2 and a
  // clearable of 3, hence clearAll; a sort alone gives 0 and 1, so apply has its empty title while
  // clear stays enabled.
  const clearable = count + (query.sortBy ? 1 : 0);

  return (
    <FullScreenModalButtons layout="row" disableBottomBarCompensation>
      <CTAButton
        type={CTAButtonTypes.secondary}
        text={string(clearable > 1 ? clearAll : clear)}
        disabled={clearable === 0}
        handleOnPress={onClear}
        style={[styles.button, clearable === 0 && styles.disabled]}
        styleText={clearable === 0 && styles.disabledText}
      />
      <CTAButton
        type={CTAButtonTypes.primary}
        text={count > 0 ? string(applyTitle, { count }) : string(applyEmptyTitle)}
        handleOnPress={onApply}
        style={styles.button}
      />
    </FullScreenModalButtons>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1, minHeight: 52 },
  disabled: { borderColor: palette.separatorPrimary },
  disabledText: { color: palette.buttonInactive },
});
