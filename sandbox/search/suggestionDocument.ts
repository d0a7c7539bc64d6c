/*
 * Suggests brands, categories, products and a corrected phrase for what has been typed so far. The
 * products match the phrase as typed; the correction is offered beside them and not searched for.
 * The count limits categories and products, but not brands.
 */
import { productsIn } from '@/sandbox/catalogue/catalogue';
import { categories } from '@/sandbox/catalogue/categories';
import { BRANDS } from '@/sandbox/catalogue/range/makeProduct';
import { API_VERSION } from '@/sandbox/shopApi/Fault';
import { correctedPhrase, matching } from './keywords';

/** What the search proxy passes on of a suggestion document. */
export function suggestionsFor(phrase: string, count: number) {
  // The space put before both texts makes the phrase match at the start of a word: "tie" finds
  // "Silk Ties" but not "Neckties".
  const mentions = (name: string) => ` ${name.toLowerCase()}`.includes(` ${phrase.toLowerCase()}`);
  const corrected = correctedPhrase(phrase);
  return {
    brand_suggestions: { brands: Object.values(BRANDS).filter(mentions) },
    category_suggestions: {
      categories: categories
        .filter(({ name }) => mentions(name))
        .slice(0, count)
        .map(({ id, name }) => ({ id, name })),
    },
    product_suggestions: {
      products: matching(productsIn('root'), phrase)
        .slice(0, count)
        .map(({ id, name }) => ({ product_id: id, product_name: name })),
      suggested_phrases: corrected
        ? [{ phrase: corrected, exact_match: corrected === phrase.toLowerCase() }]
        : undefined,
    },
  };
}

export const suggestionDocument = (phrase: string, count: number) => ({
  _v: API_VERSION,
  _type: 'suggestion_result',
  query: phrase,
  ...suggestionsFor(phrase, count),
});
