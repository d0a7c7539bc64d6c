/*
 * Checks the mock reviews and questions by their shape and sums, not by their wording. The
 * expected figures are worked out from the reviews in the same answer, so they hold whatever the
 * reviews say.
 */
import { sumBy } from 'es-toolkit/math/sumBy';
import { Products } from '@/commerce/mock/fixtures/catalogue';
import { MockReviewDataSource } from './MockReviewDataSource';

const source = new MockReviewDataSource();
const ids = Products.map(({ id }) => id);

it("has one to nine reviews of every product, and counts each product's own", async () => {
  // Without a limit each entry holds all its reviews, which the average and the distribution below
  // rely on.
  const details = await source.fetchReviewDetails({ ids });
  expect(details.map(({ id }) => id)).toEqual(ids);

  for (const { id, reviews, statistics, summaries, total } of details) {
    expect(String(total)).toMatch(/^[1-9]$/);
    for (const { title, rating, isRecommended } of reviews) {
      // Four to nine words without a full stop, the first with a capital letter.
      expect(title).toMatch(/^[A-Z][^ .]*( [^ .]+){3,8}$/);
      expect([1, 2, 3, 4, 5]).toContain(rating);
      expect(isRecommended).toBe(rating >= 4);
    }
    expect(summaries).toEqual({
      id,
      reviewCount: total,
      averageRating: sumBy(reviews, ({ rating }) => rating) / total,
    });
    expect(sumBy(statistics?.ratingDistribution ?? [], ({ count }) => count)).toBe(total);
  }
});

it('pages through the same reviews on every call', async () => {
  const all = await source.fetchReviewDetails({ ids });
  const second = await source.fetchReviewDetails({ ids, page: 2, limit: 2 });
  // Page 2 with a limit of 2 covers positions 2 and 3, counted from zero, while the total stays
  // that of the whole list. A product with one or two reviews has an empty second page.
  expect(second.map(({ reviews, total }) => [reviews, total])).toEqual(
    all.map(({ reviews }) => [reviews.slice(2, 4), reviews.length]),
  );
});

it('has questions for the fixture products and nothing for any other', async () => {
  const questions = await source.fetchQuestions({ ids });
  expect(questions.length).toBeGreaterThanOrEqual(ids.length);
  // Collects the offending questions, so that a failure shows them.
  expect(questions.filter(({ text, answers }) => !text.endsWith('?') || !answers.length)).toEqual([]);

  // A single id in place of a list, which the source must accept as well.
  const other = { ids: 'other' };
  expect(await source.fetchReviewSummary(other)).toEqual([]);
  expect(await source.fetchReviewDetails(other)).toEqual([{ id: 'other', reviews: [], page: 1, total: 0 }]);
  await expect(source.fetchQuestions(other)).rejects.toThrow('other');
  await expect(source.writeReview()).rejects.toThrow('Not implemented');
});
