/*
 * Tests the review pages against the sandbox, with the real useReviewPages hook feeding
 * PDPReviewComponent, and ReviewsList alone in the last test. Most cases break one of two
 * requests, reviews.json or products.json, and check what stays on screen and what a second try
 * brings.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { ReviewsList } from '@/features/reviews/ReviewsList';
import { Picker } from '@/platform/picker/Picker';
import { samples } from '@/sandbox/catalogue/samples';
import { pressButton } from '@/testing/interactions';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { PDPReviewComponent } from './PDPReviewComponent';
import { useReviewPages } from './useReviewPages';

/**
 * Joins hook and component, so a press on a button runs through the actual paging state.
 */
function ReviewsOf({ productId }: { productId: string }) {
  return <PDPReviewComponent productId={productId} {...useReviewPages(productId)} />;
}
/**
 * Returns once the spinner is gone, which is also the case when the first load has failed.
 */
async function openPages(productId: string = samples.polo.id) {
  renderWithApp(<ReviewsOf productId={productId} />);
  await waitFor(() => expect(screen.queryByLabelText('Loading')).not.toBeOnTheScreen());
}
const ERROR = 'Something went wrong, please try again later';
const BASED_ON = 'Based on 25 Reviews';
/**
 * The ids in the order shown stand for a page: equal lists mean that the page did not change.
 */
const shownIds = () => screen.queryAllByTestId(/^review-/).map(({ props }) => props.testID);
const sortPicker = () => screen.getByRole('spinbutton', { name: 'Sort reviews picker' });

test('a page that failed to load is not skipped, and a retry brings it', async () => {
  await openPages();
  const firstPage = shownIds();
  // Broken only after the first page has loaded, so that the failure hits the turn to page 2. The
  // retry below expects success without any call to undo it.
  sandbox().breakRequest('reviews.json', { status: 500 });
  pressButton('Next page');
  await screen.findByText(ERROR);
  expect(shownIds()).toEqual(firstPage);

  pressButton('Try again');
  await waitFor(() => expect(shownIds()).not.toEqual(firstPage));
  expect(screen.queryByText(ERROR)).toBeNull();
  // The spy is cleared here so that just the announcement of the last turn is counted. The 25
  // reviews make pages of 10, 10 and 5, hence 21–25 and a disabled next button.
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  pressButton('Next page');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Next page' })).toBeDisabled());
  expect(say.mock.calls).toEqual([['Showing 21–25 of 25', { queue: true }]]);
});

test('a sort that failed leaves the old page under its own name, and can be chosen again, from its first page on', async () => {
  await openPages();
  pressButton('Next page');
  // An enabled previous button shows that page 2 has arrived; the sort has to be chosen away from
  // page 1 for the last check to mean anything.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Previous page' })).toBeEnabled());
  const bestFirst = shownIds();
  // Used twice with the same value: the second choice must send a request although the first one
  // failed.
  const chooseLowest = () => {
    fireEvent.press(sortPicker());
    fireEvent(screen.UNSAFE_getByType(Picker), 'valueChange', 'Rating:asc');
  };
  sandbox().breakRequest('reviews.json', { status: 500 });
  chooseLowest();
  await screen.findByText(ERROR);
  // The picker still names the old sort, because the reviews on screen are still in that order.
  expect(sortPicker()).toHaveAccessibilityValue({ text: 'Highest Rated' });
  expect(shownIds()).toEqual(bestFirst);

  chooseLowest();
  await waitFor(() => expect(shownIds()).not.toEqual(bestFirst));
  expect(sortPicker()).toHaveAccessibilityValue({ text: 'Lowest Rated' });
  // A disabled previous button proves the return to page 1.
  expect(screen.getByRole('button', { name: 'Previous page' })).toBeDisabled();
});

test('reviews that fail alone say so under their summary', async () => {
  // Broken before the first load, while the statistics still arrive through products.json.
  sandbox().breakRequest('reviews.json', { status: 500 });
  await openPages();
  expect(screen.getByText(BASED_ON)).toBeOnTheScreen();
  expect(screen.getByText(ERROR)).toBeOnTheScreen();

  pressButton('Try again');
  // A full first page has 10 reviews.
  await waitFor(() => expect(shownIds()).toHaveLength(10));
});

test('reviews show without their statistics', async () => {
  // The reverse case: the statistics fail, and the reviews still fill their page.
  sandbox().breakRequest('products.json', { status: 500 });
  await openPages();
  expect(screen.queryByText(BASED_ON)).toBeNull();
  expect(shownIds()).toHaveLength(10);
});

test('a product that the service does not know has no reviews yet, which is no failure', async () => {
  await openPages('unknown');
  expect(screen.queryByText(ERROR)).toBeNull();
  // The summary shows a count of 0, so the statistics are present here, unlike in the test above.
  expect(screen.getByText('Based on 0 Reviews')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Write a Review' })).toBeOnTheScreen();
});

// The first review lacks a title, a date and a name; the second has them all.
test('a review shows what it has, its text even without a title', () => {
  const badges = { verifiedPurchaser: {} };
  const onHelpful = jest.fn();
  render(
    <ReviewsList
      onHelpful={onHelpful}
      reviews={[
        { id: '1', rating: 4, text: 'Wears well.', user: {}, badges },
        {
          id: '2',
          rating: 5,
          title: 'Fine',
          created: '2025-03-07T12:00:00',
          user: { name: 'Ada', location: 'Bath' },
          badges,
          dimensions: [{ id: 'Fit', value: 7 }],
        },
      ]}
    />,
  );
  // Exactly one match each: the bare review must not add a date or an author line of its own. Both
  // reviews carry the badge, yet its label is expected once.
  for (const text of ['Wears well.', 'Fine', '3/7/2025', 'Ada from Bath', 'Verified Buyer']) {
    expect(screen.getAllByText(text)).toHaveLength(1);
  }
  expect(screen.getAllByRole('img', { name: 'Fit: 3/5' })).toHaveLength(1);

  // Index 1 is the second review's button. If it were missing, the press would go to the root and
  // the check for id 2 would fail.
  fireEvent.press(screen.getAllByRole('button', { name: 'Helpful review' })[1] ?? screen.root);
  expect(onHelpful).toHaveBeenCalledWith(expect.objectContaining({ id: '2' }));
});
