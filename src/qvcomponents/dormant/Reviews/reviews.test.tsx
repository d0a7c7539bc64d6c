/*
 * Checks the review components through the text and labels they render, not through their
 * internals. Tables cover the recommendation rules and the summary's rows, while single cases
 * cover a full review, syndication and voting.
 */
import { render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { RecommendationDisplayTypes, ReviewItem, ReviewsList, ReviewsSummary } from '@/qvcomponents/dormant';
import { pressButton } from '@/testing/interactions';

const { Never, PositiveOnly, NegativeOnly } = RecommendationDisplayTypes;

// Each row gives the answer, the display rule and the expected text, where undefined means that
// nothing is shown. The first row leaves the rule out, so it also fixes that a positive answer
// shows by default.
it.each([
  [true, undefined, 'Yes, I recommend this product.'],
  [false, NegativeOnly, 'No, I do not recommend this product.'],
  [false, PositiveOnly, undefined],
  [true, NegativeOnly, undefined],
  [true, Never, undefined],
  [undefined, undefined, undefined],
])('a recommendation of %s under the rule %s reads: %s', (isRecommended, rule, text) => {
  // `queryByText` gives null when nothing matches, and the optional chain turns that into the
  // undefined used in the table.
  render(<ReviewItem rating={4} isRecommended={isRecommended} showRecommendations={rule} />);
  expect(screen.queryByText(/recommend/)?.props.children).toBe(text);
});

it('ReviewItem shows what is known of a review, and cuts a long text', () => {
  // Month 2 is March. The date is built in local time and the expected text is formatted in local
  // time too, so the result does not depend on the machine's time zone.
  const created = new Date(2026, 2, 5);
  render(
    <ReviewItem
      rating={5}
      title="Soft"
      text={'a'.repeat(326)}
      user={{ name: 'Maya', isVerifiedBuyer: true }}
      created={created.toISOString()}
      feedback={{ positive: 1 }}
      onHelpful={jest.fn()}
    />,
  );
  // The text is 326 letters long, one over the limit, so 325 remain and the button to read more
  // appears.
  expect(screen.root).toHaveTextContent(
    `★★★★★SoftBy Maya on ${created.toLocaleDateString()}Verified Purchase${'a'.repeat(325)}Read MoreOne person found this helpful`,
  );
});

it('ReviewItem names the site of a syndicated review only when that has a logo', async () => {
  // Reports a size of 80 by 20 without loading anything, so the logo can be drawn in the test.
  jest.spyOn(Image, 'getSize').mockImplementation(async (_uri, onSize) => onSize(80, 20));
  const review = (LogoImageUrl?: string) => (
    <ReviewItem
      rating={4}
      isSyndicated
      indicateSyndicated
      syndicationSource={{ Name: 'Outlet', LogoImageUrl }}
    />
  );
  // The first render has no logo address and must not name the site. The second adds one to the
  // same review, and the label then appears at once while the logo is awaited.
  render(review());
  expect(screen.queryByText('Originally posted on Outlet')).toBeNull();
  screen.rerender(review('https://example.com/logo.png'));
  expect(screen.getByText('Originally posted on Outlet')).toBeOnTheScreen();
  expect(await screen.findByLabelText('Outlet logo')).toHaveStyle({ width: 80, height: 20 });
});

it('ReviewsList reports a vote with its review, and lays its item properties over every review', () => {
  // Both callbacks are given, because the vote buttons do not show with only one.
  const votes = { onHelpful: jest.fn(), onNotHelpful: jest.fn() };
  render(
    <ReviewsList
      {...votes}
      reviews={[{ id: 'r1', rating: 3, title: 'Own' }]}
      reviewItemProps={{ title: 'Given' }}
    />,
  );
  expect(screen.getByText('Given')).toBeOnTheScreen();
  pressButton('Not Helpful');
  // The callback receives the properties of the item, so the `id` tells the owner which review was
  // voted on.
  expect(votes.onNotHelpful).toHaveBeenCalledWith(expect.objectContaining({ id: 'r1' }));
  expect(votes.onHelpful).not.toHaveBeenCalled();
});

// The rows cover a `recommend` of 0, which shows no line, a replaced subtitle with 3.96 rounded to
// 4, and a hidden subtitle with 87.5 percent kept unrounded.
it.each([
  [{ recommend: 0 }, '4 / 5based on 12 reviews'],
  [{ value: 3.96, base: 10, reviewIndicatorSubtitle: 'So far' }, '4 / 10So far'],
  [
    { value: 4.14, hideReviewIndicatorSubtitle: true, recommend: 87.5 },
    '4.1 / 587.5% of respondents would recommend this to a friend',
  ],
])('ReviewsSummary with %j reads "%s"', (props, text) => {
  // The row's properties come after the defaults, so a row may replace `value`, while `count`
  // stays 12 throughout.
  render(<ReviewsSummary value={4} count={12} {...props} />);
  expect(screen.root).toHaveTextContent(`★★★★★${text}`);
});
