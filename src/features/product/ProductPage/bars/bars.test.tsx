/*
 * Covers two rows of the product page: the bullets made from a description, and the border of the
 * feedback row.
 */
import { screen } from '@testing-library/react-native';
import { commerceDataSource } from '@/commerce/dataSource';
import { samples } from '@/sandbox/catalogue/samples';
import { renderWithApp } from '@/testing/renderWithApp';
import { AppFeedbackBar } from './AppFeedbackBar';
import { ProductDetails } from './ProductDetailsBar';

test('details that read the same each keep their bullet', async () => {
  const product = await commerceDataSource.fetchProduct(samples.polo.id);
  // The repeated item would lose a bullet if the list were made unique.
  const description = '<li>Imported.</li><li>Cotton.</li><li>Imported.</li>';
  renderWithApp(<ProductDetails selectedProduct={{ ...product, description }} />);

  expect(screen.getAllByText('Imported.')).toHaveLength(2);
});

test('the feedback row is outlined', () => {
  // No containerStyles are passed, so the border seen is the row's own and not a caller's
  // override.
  renderWithApp(<AppFeedbackBar location="ACCOUNT" />);

  expect(screen.getByRole('button')).toHaveStyle({ borderWidth: 1 });
});
