/*
 * Builds the search suggestions on top of the shared base normalizer, adding suggested phrases to
 * the brand, category and product groups and titles to the custom ones.
 */
import { compact } from 'es-toolkit/array/compact';
import type { SearchSuggestion } from '@/commerce/records/listing';
import type { SearchSuggestionResult, SuggestionGroupDocument } from '@/commerce/wire/search';
import { searchSuggestion as baseSuggestion, titles } from './base/suggestions';

function withPhrases<Group>(document: SuggestionGroupDocument | undefined, group: Group) {
  // A group that is missing from the answer stays undefined, even though the caller always passes
  // an object spread from the base.
  if (!document) return undefined;
  const phrases = document.suggested_phrases?.map(({ phrase }) => phrase);
  // Entries without a phrase are dropped. No phrase list gives undefined, and an empty one stays
  // empty.
  return { ...group, suggestedPhrases: phrases && compact(phrases) };
}

export function searchSuggestion(answer: SearchSuggestionResult): SearchSuggestion {
  const base = baseSuggestion(answer);
  const { custom_suggestions: custom } = answer;
  return {
    query: base.query,
    brandSuggestions: withPhrases(answer.brand_suggestions, { ...base.brandSuggestions }),
    categorySuggestions: withPhrases(answer.category_suggestions, { ...base.categorySuggestions }),
    productSuggestions: withPhrases(answer.product_suggestions, { ...base.productSuggestions }),
    customSuggestions: custom && {
      customSuggestions: custom.custom_suggestions && titles(custom.custom_suggestions),
    },
  };
}
