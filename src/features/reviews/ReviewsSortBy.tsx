/*
 * Lets the shopper pick the order of the reviews from the options that the reviews service module
 * defines. It keeps no state of its own: the choice is reported through onSelected, and the caller
 * passes the new sort back in.
 */
import { StyleSheet, Text, View } from 'react-native';
import { sortOptionsForReviews } from '@/commerce/reviews/fetchReviews';
import { SelectPickerField } from '@/components/SelectPickerField/SelectPickerField';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';

interface Props {
  sort: string | undefined;
  onSelected: (sort: string) => void;
}

/**
 * An undefined sort shows the first option as selected without reporting it through onSelected.
 * The picker also passes a field name, which is ignored, as there is a single field here.
 */
export function ReviewsSortBy({ sort = sortOptionsForReviews[0].value, onSelected }: Props) {
  return (
    <View>
      <Text style={styles.caption}>{string(keys.reviews.sortBy)}</Text>
      <SelectPickerField
        items={sortOptionsForReviews}
        formFieldName="sortBy"
        selectedValue={sort}
        setFormField={(_, value) => onSelected(value)}
        title={string(keys.reviews.selectSort)}
        accessibilityLabel={string(keys.accessibilityLabels.sortReviewsPicker)}
        containerStyles={styles.picker}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  caption: fontStyle('small', { marginBottom: 10, letterSpacing: 1, textTransform: 'uppercase' }),
  picker: { marginBottom: 10 },
});
