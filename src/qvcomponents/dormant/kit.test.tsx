/*
 * Renders the kit's components through its public index and checks what a user would read, press
 * or hear announced. Callbacks are mocks whose flattened calls give the sequence of reported
 * values, so a press that should do nothing shows up as a missing entry. Alerts are read from
 * `fakeDevice`, the newest one last.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Decimal } from 'decimal.js';
import { Image, Text } from 'react-native';
import { doNothing } from '@/foundation/utils/noop';
import { fakeDevice } from '@/testing/device';
import { pressButton } from '@/testing/interactions';
import {
  Accordion,
  ActionBar,
  AddToCart,
  Alert,
  Breadcrumbs,
  Button,
  CategoryBox,
  MoreText,
  NestingButtons,
  PayPalCheckoutButton,
  Price,
  ProductItem,
  ProductItemImage,
  StatelessStepper,
  Stepper,
  Swatches,
  ToggleButton,
  TooltipDisplay,
  Totals,
  withDigitalWallet,
} from './index';

const usd = (amount: number) => ({ value: new Decimal(amount), currencyCode: 'USD' });

// An original price is drawn only beside a different current price: 80 against 80 gives one
// amount. Without a usable price, missing or NaN, nothing is drawn, not even the original.
it.each([
  [{ price: usd(0) }, '$0.00'],
  [{ price: usd(59.5), originalPrice: usd(80) }, '$59.50 $80.00'],
  [{ price: usd(59.5), originalPrice: usd(80), originalPriceFirst: true }, '$80.00 $59.50'],
  [{ price: usd(80), originalPrice: usd(80), originalPriceFirst: true }, '$80.00'],
  [{ price: usd(Number.NaN), originalPrice: usd(80) }, ''],
  [{ originalPrice: usd(80) }, ''],
])('Price draws %j as "%s"', (props, expected) => {
  // The brackets mark both ends of the drawn text, so an empty price must give exactly "[]".
  render(
    <Text testID="line">
      [<Price {...props} />]
    </Text>,
  );
  expect(screen.getByTestId('line')).toHaveTextContent(`[${expected}]`);
});

it('Totals formats money and leaves texts as they are', () => {
  render(
    <Totals
      totals={[
        { keyName: 'Subtotal', value: usd(1234.5) },
        { keyName: 'Shipping', value: 'FREE' },
      ]}
    />,
  );
  expect(screen.root).toHaveTextContent('Subtotal$1,234.50ShippingFREE');
});

// With two captions, index 1 picks "Added" and index 2 is past the end, so the title returns. The
// accessible label stays "Add" throughout, which is why each lookup can use it.
it('Button shows the chosen caption under its own label, and the title past the end of the list', () => {
  const button = (state: number) => (
    <Button title="Add" dynamicTitleStates={['Adding', 'Added']} selectedTitleState={state} />
  );
  render(button(1));
  expect(screen.getByLabelText('Add')).toHaveTextContent('Added');
  screen.rerender(button(2));
  expect(screen.getByLabelText('Add')).toHaveTextContent('Add');
  screen.rerender(<Button title="Add" loading />);
  expect(screen.getByLabelText('Add')).toBeBusy();
});

it('Accordion shows its body only while open, whatever `state` says later', () => {
  const section = (state: 'open' | 'closed') => (
    <Accordion title="Care" state={state} content={<Text>Dry clean</Text>} />
  );
  render(section('closed'));
  // `state` counts only at the first render, so this rerender must leave the section closed.
  screen.rerender(section('open'));
  expect(screen.queryByText('Dry clean')).toBeNull();
  pressButton('Care');
  expect(screen.getByText('Dry clean')).toBeOnTheScreen();
});

it('MoreText cuts a long text until asked for more', () => {
  render(<MoreText text="abcdef" numberOfCharacters={3} />);
  expect(screen.getByText('abc')).toBeOnTheScreen();
  pressButton('Read More');
  // The whole text replaces the cut one, and the same control now offers to fold it again.
  expect(screen.root).toHaveTextContent('abcdefRead Less');
});

it('Swatches folds a long list, refuses an unavailable value and outlives a failing callback', () => {
  const onChangeSwatch = jest.fn();
  const items = [{ value: 's', available: false }, { value: 'm', name: 'Medium' }, { value: 'l' }];
  const failing = () => {
    throw new Error('no');
  };
  render(
    <Swatches label items={items} maxSwatches={2} onColorPress={failing} onChangeSwatch={onChangeSwatch} />,
  );
  expect(screen.queryByLabelText('l')).toBeNull();

  // The toggle has to come first, because "l" is the third of three items and only two are drawn
  // until then. Pressing "s" reports nothing, being unavailable. "Medium" is found by its name but
  // reported by its value, "m".
  for (const name of ['Toggle More/Less Swatches', 'l', 's', 'Medium']) pressButton(name);
  // `onColorPress` throws on a press, yet `onChangeSwatch` must still hear of it.
  expect(onChangeSwatch.mock.calls.flat()).toEqual(['l', 'm']);
  expect(screen.root).toHaveTextContent(/^Selected: Medium/);
});

it('Stepper stays within its limits, pressed or typed', () => {
  const onChange = jest.fn();
  render(<Stepper editable count={1} countUpperLimit={5} onChange={onChange} />);
  // The first press goes from 1 to 0; the second is already at the lower limit and reports
  // nothing.
  pressButton('Decrease');
  pressButton('Decrease');
  // "a3b" keeps its digit and gives 3, "x" has no digits and reports nothing, and "12" is cut to
  // the limit of 5. The increase that follows is therefore silent too.
  for (const typed of ['a3b', 'x', '12']) fireEvent.changeText(screen.getByLabelText('Quantity'), typed);
  pressButton('Increase');
  expect(onChange.mock.calls.flat()).toEqual([0, 3, 5]);
});

it('StatelessStepper never steps to 0', () => {
  const onChange = jest.fn();
  render(<StatelessStepper prefix="Qty" count={1} countUpperLimit={5} onChange={onChange} />);
  expect(screen.getByText('Qty 1')).toBeOnTheScreen();
  // The count comes from the props and is not rerendered here, so both presses start from 1: down
  // would give 0 and is refused, up reports 2.
  pressButton('Decrease');
  pressButton('Increase');
  expect(onChange.mock.calls.flat()).toEqual([2]);
});

it('AddToCart adds the chosen variant, and refuses a choice that matches none', async () => {
  // Size L is offered as an option but has no variant, which sets up the refusal below.
  const product = {
    options: [{ id: 'size', name: 'Size', values: [{ value: 'S' }, { value: 'M' }, { value: 'L' }] }],
    variants: ['S', 'M'].map((value) => ({ id: `polo-${value}`, optionValues: [{ name: 'size', value }] })),
  };
  // Each promise is caught as it arrives, so a refusal becomes its message and `Promise.all` can
  // compare successes and failures in one list.
  const outcomes: Promise<string>[] = [];
  render(
    <AddToCart
      product={product}
      commerceDataSource={{ addToCart: async (id, quantity) => `${quantity} × ${id}` }}
      onAddToCart={(added) => outcomes.push(added.catch((error) => error.message))}
    />,
  );
  // The order matters: the first add comes before any choice and takes S, the second follows M,
  // and the third follows L.
  for (const name of ['Add to Cart', 'M', 'Add to Cart', 'L', 'Add to Cart']) pressButton(name);
  expect(await Promise.all(outcomes)).toEqual([
    '1 × polo-S',
    '1 × polo-M',
    'Quantity and VariantID must be defined to add to cart',
  ]);
});

it('ToggleButton reports the value after each press', () => {
  const onPress = jest.fn();
  render(<ToggleButton state disableAnimation accessibilityLabel="News" onPress={onPress} />);
  // The `state` prop stays true, so the second press can report true only if the button keeps its
  // own value.
  pressButton('News');
  pressButton('News');
  expect(onPress.mock.calls.flat()).toEqual([false, true]);
});

it('NestingButtons moves more than three buttons into a sheet', async () => {
  const onPress = jest.fn();
  const buttons = [...'abcd'].map((title) => ({ title, onPress }));
  render(<NestingButtons showMoreTitle="More" buttonsProps={buttons} />);
  // With four buttons, "d" is not drawn until the sheet opens.
  expect(screen.queryByText('d')).toBeNull();
  pressButton('More');
  expect(screen.getByText('d')).toBeOnTheScreen();
  pressButton('Close');
  // The sheet is still sliding away.
  fireEvent.press(screen.getByText('d'));
  // The button can still be found while the sheet closes, but a press on it must not count.
  expect(onPress).not.toHaveBeenCalled();
  // Waits for the sheet to be gone, so that its closing ends within this test.
  await waitFor(() => expect(screen.queryByText('d')).not.toBeOnTheScreen());
});

// `hideTitle` removes "Polo", the empty `promotions` does not keep `promos` from being drawn, and
// `buttonText` without a press handler adds no button. The brand is put in capitals.
it('ProductItem draws only the parts that have data and are not hidden', () => {
  render(
    <ProductItem
      brand="summer edit"
      title="Polo"
      hideTitle
      price={usd(98)}
      promotions={[]}
      promos={['Final sale']}
      buttonText="Add"
      reviewValue={3}
      review={{ statistics: { averageRating: 4.2, reviewCount: 7 } }}
    />,
  );
  expect(screen.root).toHaveTextContent('SUMMER EDIT$98.00★★★★★(7)Final sale');
  // The average of 4.2 from `review` wins over `reviewValue` 3, and is announced as 4.
  expect(screen.getByLabelText('4 out of 5 stars')).toBeOnTheScreen();
});

it('ProductItemImage takes the shape of the picture it shows now', async () => {
  // Holds each picture's size callback by its address, so the test decides when and in which order
  // the sizes arrive.
  const answers: Record<string, (width: number, height: number) => void> = {};
  jest.spyOn(Image, 'getSize').mockImplementation((uri, onSize) => {
    answers[uri] = onSize ?? doNothing;
  });
  render(<ProductItemImage image={{ uri: 'tall' }} />);
  screen.rerender(<ProductItemImage image={{ uri: 'wide' }} />);
  // The picture shown now answers first and the replaced one last. The late answer must be
  // ignored, leaving 400 / 200 = 2.
  await act(async () => {
    answers.wide?.(400, 200);
    answers.tall?.(200, 400);
  });
  expect(screen.UNSAFE_getByType(Image).props.style).toEqual({ width: '100%', aspectRatio: 2 });
});

it('Alert puts Cancel before OK', () => {
  // No button texts are given, so both captions are the defaults.
  Alert.alert({ title: 'Remove?', showCancelButton: true });
  expect(fakeDevice.alerts.at(-1)?.buttons?.map(({ text }) => text)).toEqual(['Cancel', 'OK']);
});

it('withDigitalWallet says so when Apple Pay cannot be set up', async () => {
  const Screen = withDigitalWallet(({ applePaySetupPress }) => (
    <Button title="Set up" onPress={applePaySetupPress} />
  ));
  render(<Screen applePayMerchantIdentifier="merchant" />);
  pressButton('Set up');
  // The alert appears only after the setup promise has rejected, so the check has to wait for it.
  await waitFor(() =>
    expect(fakeDevice.alerts.at(-1)?.title).toBe('Apple Pay was unable to complete your request.'),
  );
});

it('Breadcrumbs leads to the levels that take a press', () => {
  const onPress = jest.fn();
  render(
    <Breadcrumbs items={[{ title: 'Men', onPress }, { title: 'Shirts', onPress }, { title: 'Linen' }]} />,
  );
  expect(screen.root).toHaveTextContent('Men>Shirts>Linen');
  // "Linen" has no `onPress`, so it is drawn as text and does not count as a link.
  expect(screen.getAllByRole('link')).toHaveLength(2);
  fireEvent.press(screen.getByText('Shirts'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

it('CategoryBox hands its category to the press, and draws its picture unless told not to', () => {
  const category = { title: 'Rugs', image: { uri: 'rug.jpg' }, onPress: jest.fn() };
  render(<CategoryBox {...category} />);
  expect(screen.UNSAFE_queryAllByType(Image)).toHaveLength(1);
  fireEvent.press(screen.getByRole('imagebutton', { name: 'Rugs' }));
  // The handler gets the category's own fields, title, image and callback, in place of a press
  // event.
  expect(category.onPress).toHaveBeenCalledWith(category);

  screen.rerender(<CategoryBox {...category} showImage={false} />);
  expect(screen.UNSAFE_queryAllByType(Image)).toHaveLength(0);
});

it('PayPalCheckoutButton has words of its own for those that are missing or empty', () => {
  const onPress = jest.fn();
  // The tag line is empty and the title is missing; both must fall back to the default words.
  render(<PayPalCheckoutButton tagLine="" shape="pill" theme="black" onPress={onPress} />);
  expect(screen.getByText('The safer, easier way to pay')).toBeOnTheScreen();
  pressButton('Checkout');
  expect(onPress).toHaveBeenCalledTimes(1);
});

it('ActionBar shares its width equally, and TooltipDisplay shows only when asked to', () => {
  const bar = (show: boolean) => (
    <ActionBar>
      <Text style={{ color: 'red' }}>Sort</Text>
      <Text>Filter</Text>
      <TooltipDisplay show={show}>
        <Text>Narrow it down</Text>
      </TooltipDisplay>
    </ActionBar>
  );
  render(bar(false));
  // The equal share is added to the child's own style, so the red colour has to survive.
  expect(screen.getByText('Sort')).toHaveStyle({ flex: 1, color: 'red' });
  expect(screen.getByText('Filter')).toHaveStyle({ flex: 1 });
  expect(screen.queryByText('Narrow it down')).toBeNull();
  screen.rerender(bar(true));
  expect(screen.getByText('Narrow it down')).toBeOnTheScreen();
});
