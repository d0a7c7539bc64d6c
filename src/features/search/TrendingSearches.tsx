/*
 * Lists the trending terms under a heading, each as a button with a search icon. The icon and the
 * term are covered by one spoken label, made of a translated prefix and the term. Terms serve as
 * React keys, so the list must not hold the same one twice.
 */
import { Image, Text, TouchableOpacity, View } from 'react-native';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { brandStyles } from './searchStyles';

interface Props {
  terms: string[];
  /**
   * Called once per term while rendering, and the function that it returns runs on the press. The
   * outer call must therefore have no effects of its own.
   */
  handleSearchSelection: (term: string) => () => void;
}

export function TrendingSearches({ terms, handleSearchSelection }: Props) {
  return (
    <View style={brandStyles.idleStateWrap}>
      <Text role="heading" style={brandStyles.trendingTitle}>
        {string(keys.search.trending)}
      </Text>
      {terms.map((term) => (
        <TouchableOpacity
          key={term}
          accessibilityRole="button"
          aria-label={`${string(keys.accessibilityLabels.trendingSearch)} ${term}`}
          onPress={handleSearchSelection(term)}
          style={brandStyles.trendingItem}
        >
          <Image
            source={assetsImages.searchHeaderIcon}
            resizeMode="contain"
            style={brandStyles.trendingItemIcon}
          />
          <Text style={brandStyles.trendingCtaTitle}>{term}</Text>
        </TouchableOpacity>
      ))}
    </View>
  );
}
