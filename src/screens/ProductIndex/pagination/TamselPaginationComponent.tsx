/*
 * Draws the counts with a bordered "load more" button under them. The button is there only while
 * the data has a next page, and a press goes straight to the caller's `loadMore`. It takes the
 * same props as its sibling but leaves the teaser products and `viewAll` unused.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { reportFailure } from '@/foundation/errors/reportFailure';
import { keys, string } from '@/foundation/i18n/i18n';
import { BrandText } from '@/foundation/theme/BrandText';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { CountsLine } from './CountsLine';
import type { PaginationProps } from './types';

/**
 * `loadMore` rejects when a page cannot be loaded; the `catch` on the press turns that into a
 * report instead of an unhandled rejection.
 */
export function TamselPaginationComponent({ productIndexData, loadMore, isLoadingMore }: PaginationProps) {
  return (
    <View style={styles.block}>
      <CountsLine productIndexData={productIndexData} />
      {productIndexData.hasNextPage ? (
        <Pressable
          role="button"
          aria-busy={isLoadingMore}
          onPress={() => loadMore().catch(reportFailure)}
          style={styles.button}
        >
          <BrandText style={styles.label}>{string(keys.pagination.loadMore)}</BrandText>
        </Pressable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 14, paddingBottom: 40 },
  button: {
    minHeight: 55,
    marginHorizontal: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 28,
    borderColor: palette.buttonBorderSecondary,
  },
  label: { fontSize: textSize.label, letterSpacing: 1, textTransform: 'uppercase' },
});
