import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import type { SelectedRefinements } from '@/commerce/records/listing';
import { pendingComponent } from '@/foundation/pending/pending';
import { palette } from '@/foundation/theme/palette';
import { isIos } from '@/foundation/utils/os';
import { FooterButtons } from './FooterButtons';
import { RefinementsGroups } from './RefinementsGroups';
import { SortByGroup } from './SortByGroup';
import type { FilterAndSortProps } from './types';
import { useWorkingQuery } from './useWorkingQuery';

const ShopYourStyleFilterItem = pendingComponent<{
  accordionOpened?: boolean;
  selectedCategory: FilterAndSortProps['selectedCategory'];
  selectedFilters: SelectedRefinements;
  applySelectedFilters: (refinements: SelectedRefinements) => void;
}>('styleQuiz');

/** Every pick takes effect at once, so "Apply" only closes. */
export function FilterAndSort({ onClose, ...props }: FilterAndSortProps & { onClose: () => void }) {
  const { query, details, loading, applyQuery } = useWorkingQuery(props);
  const selectedRefinements = query.refinements ?? {};
  const updateRefinements = (refinements: SelectedRefinements) => void applyQuery({ refinements });

  return (
    <View aria-busy={loading} style={styles.body}>
      <ScrollView contentContainerStyle={styles.content}>
        {details ? (
          <SortByGroup
            activatedRoutePath={props.activatedRoutePath}
            selectedSortingOptionId={query.sortBy}
            sortingOptions={details.sortingOptions}
            updateSortingOption={(sortBy) => void applyQuery({ sortBy })}
          />
        ) : null}
        <ShopYourStyleFilterItem
          accordionOpened={props.expandShopYourStyle}
          selectedCategory={props.selectedCategory}
          selectedFilters={selectedRefinements}
          applySelectedFilters={updateRefinements}
        />
        <RefinementsGroups
          activatedRoutePath={props.activatedRoutePath}
          refinements={details?.refinements ?? []}
          selectedRefinements={selectedRefinements}
          updateRefinements={updateRefinements}
        />
      </ScrollView>
      <FooterButtons
        query={query}
        onApply={onClose}
        onClear={() => void applyQuery({ refinements: undefined, sortBy: undefined })}
      />
      {loading ? (
        <View testID="filters-veil" style={[StyleSheet.absoluteFill, styles.veil]}>
          <ActivityIndicator aria-hidden color={palette.textPrimary} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  // Room for the footer, which floats over the content.
  content: { paddingBottom: isIos ? 87 : 97 },
  veil: { zIndex: 2, justifyContent: 'center', backgroundColor: palette.transparentWhite },
});
