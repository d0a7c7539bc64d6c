/*
 * Renders the cart components and checks the text that a shopper reads, the state of the buttons
 * and the arguments that the callbacks receive. One shared line feeds the item tests, and each
 * varies it by spreading it and overriding single props. Changes of quantity are checked through
 * rerenders, because the number on screen is expected to follow the prop and not the press.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { makeCurrency } from '@/foundation/money/makeCurrency';
import { CartCount, CartItem, CartItemGhost, VariantCartItem } from '@/qvcomponents/dormant';
import { pressButton } from '@/testing/interactions';

/**
 * The data is incomplete on purpose in two places: the first image has no uri, and the variant's
 * "fit" has no entry in `options`. The total agrees with the line: 2 × 12 = 24.
 */
const line = {
  itemId: 'line-1',
  productId: '123',
  title: 'Oxford Shirt',
  quantity: 2,
  price: makeCurrency({ value: 12 }),
  totalPrice: makeCurrency({ value: 24 }),
  images: [{}, { uri: 'https://example.com/shirt.jpg' }],
  options: [
    { id: 'size', name: 'Size', values: [{ name: 'Medium', value: 'M' }] },
    { id: 'color', name: 'Color', values: [{ name: 'Navy', value: 'NVY' }] },
  ],
  variants: [
    {
      id: '123',
      available: true,
      optionValues: [
        { name: 'color', value: 'NVY' },
        { name: 'fit', value: 'slim' },
        { name: 'size', value: 'M' },
      ],
    },
  ],
};

const button = (name: string) => screen.getByRole('button', { name });

describe('CartItem', () => {
  it('asks its owner for each change, and shows only the quantity that comes back', () => {
    const props = { ...line, updateQty: jest.fn(), removeItem: jest.fn(), onImagePress: jest.fn() };
    render(<CartItem {...props} />);
    expect(button('Increase')).toBeDisabled();
    pressButton('Decrease');
    // The callback gets the full props and the wanted quantity, 2 - 1 = 1, not the difference.
    expect(props.updateQty.mock.calls).toEqual([[props, 1]]);
    // The 2 before "Remove" is still the old quantity, since the mock `updateQty` hands no new
    // prop back.
    expect(screen.root).toHaveTextContent('#123Unit Price:$12.00Total Price:$24.002Remove');

    pressButton('Remove');
    fireEvent.press(screen.getByRole('link', { name: 'Oxford Shirt' }));
    expect(props.removeItem).toHaveBeenCalledWith(props);
    expect(props.onImagePress).toHaveBeenCalledWith(props);

    // Zero must be drawn as a number and not be treated as a missing quantity.
    screen.rerender(<CartItem {...props} quantity={0} />);
    expect(screen.getByText('0')).toBeOnTheScreen();
    expect(button('Decrease')).toBeDisabled();
  });

  it('falls back to its own details and stepper, but not to its remove control', () => {
    // A renderer that returns null gives way to the built-in details and stepper, so the total and
    // the 2 remain. The remove control has no such fallback and disappears.
    const nothing = () => null;
    render(
      <CartItem
        {...line}
        price={makeCurrency({ value: Number.NaN })}
        renderDetails={nothing}
        renderStepper={nothing}
        renderRemoveButton={nothing}
        renderPromo={({ title }) => <Text> Save on {title}</Text>}
      />,
    );
    // The unit price is absent because its amount is NaN, while the valid total stays.
    expect(screen.root).toHaveTextContent('#123Total Price:$24.002 Save on Oxford Shirt');
  });
});

describe('VariantCartItem', () => {
  it('names the options of its variant, and hands back the line without the display options', () => {
    const onMoveToWishlist = jest.fn();
    render(<VariantCartItem {...line} titleStyle={{ color: 'red' }} onMoveToWishlist={onMoveToWishlist} />);
    // Color comes before Size because the variant lists them so, although `options` has them the
    // other way round. "fit" is left out for want of a display name.
    expect(screen.root).toHaveTextContent(/\$12\.00SKU#: 123Color: NavySize: Medium2$/);
    pressButton('Move to Wishlist');
    // The expected argument is the bare line, so `titleStyle` and the callback itself must have
    // been removed from it.
    expect(onMoveToWishlist.mock.calls).toEqual([[line]]);
  });

  it('is out of stock without an available variant', () => {
    render(<VariantCartItem {...line} variants={undefined} />);
    expect(screen.root).toHaveTextContent('Oxford Shirt$12.00SKU#: 123Out of Stock2');
  });

  it('does not show a quantity that was refused', async () => {
    const onQtyChange = jest.fn(() => Promise.reject(new Error('Sold out')));
    render(<VariantCartItem {...line} onQtyChange={onQtyChange} />);
    // The async `act` lets the rejected promise settle before the quantity is read again.
    await act(async () => pressButton('Increase'));
    expect(onQtyChange).toHaveBeenCalledWith('line-1', 3);
    expect(screen.getByText('2')).toBeOnTheScreen();
  });

  it.each([
    [3, 3],
    [0, 99],
    [undefined, 99],
  ])('with a stock of %s stops at %i', (stock, limit) => {
    // One below the limit must still allow a step. With a stock of 3 that means enabled at 2 and
    // disabled at 3; a stock of 0 or undefined moves the limit to 99.
    render(<VariantCartItem {...line} inventory={{ stock }} quantity={limit - 1} />);
    expect(button('Increase')).toBeEnabled();
    screen.rerender(<VariantCartItem {...line} inventory={{ stock }} quantity={limit} />);
    expect(button('Increase')).toBeDisabled();
  });
});

// A missing count is read out as 0 but leaves the badge empty.
it.each([
  [1200, '1,200 Items In Your Cart', '1200'],
  [undefined, '0 Items In Your Cart', ''],
])('CartCount of %s is read as "%s"', (count, label, badge) => {
  render(<CartCount count={count} />);
  expect(screen.getByLabelText(label)).toHaveTextContent(badge);
});

it('CartItemGhost takes the size that it is given, and is hidden from screen readers', () => {
  // With no height given, the default of 232 is expected to stay.
  render(<CartItemGhost width={300} />);
  expect(screen.root).toHaveStyle({ width: 300, height: 232 });
  expect(screen.root).toHaveProp('aria-hidden', true);
});
