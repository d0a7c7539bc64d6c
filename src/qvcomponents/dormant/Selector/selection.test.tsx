/*
 * Renders the selectors, lists, filter, step and tab components and checks them from outside,
 * through roles, labels, visible text and callbacks. One shared mock, `report`, stands in for the
 * owners' callbacks and is cleared before each test, so its recorded calls belong to the running
 * test. Fake timers are on throughout, and tests that depend on a delay move the clock with
 * `passTime`. Several cases render a fixed value and press something else, which shows whether the
 * component or its owner holds the state.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList, Text, View } from 'react-native';
import {
  FilterList,
  RadioButtonLine,
  RefineActionBar,
  SelectableList,
  Selector,
  SelectorList,
  StepIndicator,
  TabbedContainer,
} from '@/qvcomponents/dormant';
import { passTime, pressButton } from '@/testing/interactions';

const report = jest.fn();
beforeEach(() => {
  report.mockClear();
  jest.useFakeTimers();
});
// The pending timers run inside `act` so that state updates they cause are applied while the tree
// is still under test. This has to come before `useRealTimers`, because the fake clock is what
// holds those timers.
afterEach(async () => {
  await act(() => jest.runOnlyPendingTimersAsync());
  jest.useRealTimers();
});

/**
 * Gives the labels of the selected buttons in the order they are rendered. The `queryAll` form
 * yields an empty array when nothing is selected, where `getAll` would throw.
 */
const marked = () =>
  screen.queryAllByRole('button', { selected: true }).map(({ props }) => props.accessibilityLabel);

describe('Selector', () => {
  const sizes = [
    { label: 'Small', value: 'S' },
    { label: 'Medium', value: 'M' },
    { label: 'Large', value: 'L', disabled: true },
  ];

  // The rows fix the order of precedence. The label of the matching item wins; a value without a
  // match, such as 'XL', falls to the placeholder even though a title is given; then comes the
  // title; with no props at all the first item is shown.
  it.each([
    [{ selectedValue: 'M', placeholder: 'Choose' }, 'Medium'],
    [{ selectedValue: 'XL', placeholder: 'Choose', title: 'Size' }, 'Choose'],
    [{ title: 'Size' }, 'Size'],
    [{}, 'Small'],
  ])('with %j shows "%s"', (props, text) => {
    render(<Selector items={sizes} {...props} />);
    expect(screen.getByRole('button')).toHaveTextContent(text);
  });

  // The press on Large leaves no trace because that item is disabled, so 'M' is the single call.
  // The button still reads Small at the end, since `selectedValue` stays "S" throughout.
  it('reports an enabled choice and closes, but goes on showing the value of its owner', async () => {
    render(<Selector items={sizes} selectedValue="S" onValueChange={report} />);
    pressButton('Small');
    await passTime(500);
    expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('Small');
    fireEvent.press(screen.getByRole('radio', { name: 'Large' }));
    fireEvent.press(screen.getByRole('radio', { name: 'Medium' }));
    await passTime(500);
    expect(report.mock.calls).toEqual([['M']]);
    expect(screen.queryByRole('radio')).toBeNull();
    expect(screen.getByRole('button')).toHaveTextContent('Small');
  });
});

// The index asked for can be smaller than that of the chosen row: among ten rows, '8' scrolls to 7
// while '2' scrolls to 2 itself. Two rows cause no scroll, and neither does a value that matches
// no row.
it.each([
  [10, '8', [7]],
  [10, '2', [2]],
  [2, '1', []],
  [10, 'none', []],
])('SelectorList of %i rows with "%s" chosen scrolls to %j', async (length, selectedValue, rows) => {
  // Spying on the prototype catches the call whichever list instance makes it. `spyOn` returns the
  // existing spy when the method is already spied on, so `mockClear` is needed to drop the calls
  // of the earlier cases.
  const scroll = jest.spyOn(FlatList.prototype, 'scrollToIndex').mockClear();
  const items = Array.from({ length }, (_, index) => ({ label: `Row ${index}`, value: `${index}` }));
  render(<SelectorList items={items} selectedValue={selectedValue} onSelectChange={() => report} />);
  await passTime(50);
  expect(scroll.mock.calls.map(([{ index }]) => index)).toEqual(rows);
});

describe('SelectableList', () => {
  const newest = { id: 'new', title: 'Newest' };
  const cheapest = { id: 'price', title: 'Cheapest' };
  const items = [newest, cheapest];

  // The press reports Cheapest, yet Newest stays marked because `selectedId` is still "new". The
  // mark moves with the rerender that passes "price".
  it('reports at once without an Apply button, and marks the row that its owner names', () => {
    render(<SelectableList items={items} selectedId="new" onChange={report} />);
    pressButton('Cheapest');
    expect(report.mock.calls).toEqual([[cheapest]]);
    expect(marked()).toEqual(['Newest']);
    screen.rerender(<SelectableList items={items} selectedId="price" onChange={report} />);
    expect(marked()).toEqual(['Cheapest']);
  });

  // The first Apply comes before any choice and must report nothing. After the press on Cheapest
  // the row is marked at once, but the callback waits for the second Apply.
  it('holds a choice until it is applied', () => {
    render(<SelectableList items={items} applyButton onChange={report} />);
    pressButton('Apply');
    pressButton('Cheapest');
    expect(report).not.toHaveBeenCalled();
    expect(marked()).toEqual(['Cheapest']);
    pressButton('Apply');
    expect(report.mock.calls).toEqual([[cheapest]]);
  });
});

// The text is passed as "standard" and expected as "Standard", so the capital is part of what is
// checked. Both lines are pressed, and the disabled one must add no call.
it('RadioButtonLine is as active as its owner says, and takes no press while disabled', () => {
  render(
    <View>
      <RadioButtonLine text="standard" active onPress={() => report('standard')} />
      <RadioButtonLine text="express" disabled onPress={() => report('express')} />
    </View>,
  );
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('Standard');
  for (const line of screen.getAllByRole('radio')) fireEvent.press(line);
  expect(report.mock.calls).toEqual([['standard']]);
});

describe('FilterList', () => {
  // Each value is the lower-case form of its title, so pressing the row 'Red' should hand over
  // 'red'. The 'Fit' entry below has no `values`, which the list must accept.
  const filter = (id: string, title: string, ...titles: string[]) => ({
    id,
    title,
    values: titles.map((name) => ({ title: name, value: name.toLowerCase() })),
  });
  const items = [
    filter('cgid', 'Category', 'Shirts', 'Coats'),
    filter('color', 'Color', 'Blue', 'Green', 'Red'),
    { id: 'fit', title: 'Fit' },
  ];
  const onReset = jest.fn();
  const list = (selectedItems?: Record<string, string[]>) => (
    <FilterList {...{ items, selectedItems, onReset }} onApply={report} accordionProps={{ state: 'open' }} />
  );
  const pressRows = (...labels: string[]) => {
    for (const label of labels) fireEvent.press(screen.getByLabelText(label));
  };

  // Coats replaces Shirts, and a second press on Coats does not clear it, so `cgid` ends as
  // ['coats']. Colors toggle: Red, Green, Blue, Green leaves ['red', 'blue'] in the order pressed,
  // while the visible summary reads "Blue, Red", in the order of the items. After RESET the next
  // APPLY hands over an empty object.
  it('hands over the choices in the order made, and only one category', () => {
    render(list());
    pressRows('Shirts', 'Coats', 'Coats', 'Red', 'Green', 'Blue', 'Green');
    expect(screen.getByText('Blue, Red')).toBeOnTheScreen();
    expect(report).not.toHaveBeenCalled();
    pressRows('APPLY', 'RESET', 'APPLY');
    expect(report.mock.calls).toEqual([[{ cgid: ['coats'], color: ['red', 'blue'] }], [{}]]);
    expect(onReset.mock.calls).toEqual([[]]);
  });

  // The first rerender passes a new object with equal contents, and the unsaved Red must survive
  // it, so identity alone does not count as another choice. Different contents, ['green'], replace
  // the draft. The check on `given` makes sure that the caller's object is not changed.
  it('works on a copy of the given choice, until it is given another', () => {
    const given = { color: ['blue'] };
    render(list(given));
    pressRows('Red');
    screen.rerender(list({ color: ['blue'] }));
    expect(marked()).toEqual(['Blue', 'Red']);
    expect(given).toEqual({ color: ['blue'] });
    screen.rerender(list({ color: ['green'] }));
    expect(marked()).toEqual(['Green']);
  });
});

it('RefineActionBar leaves a button without a callback idle', () => {
  render(<RefineActionBar onSortPress={report} />);
  pressButton('Filter');
  expect(report).not.toHaveBeenCalled();
  pressButton('Sort');
  expect(report).toHaveBeenCalledTimes(1);
});

describe('StepIndicator', () => {
  const stepTitles = [{ id: 1, name: 'Address' }, 'Delivery', { id: 3, name: 'Payment' }, 'Review'];

  // With `currentStep` 2, positions 0 and 1 are finished, hence two buttons. The callback receives
  // the position counted from 0 together with the title as shown, number included.
  it('lets only the finished boxes be pressed', () => {
    render(<StepIndicator stepTitles={stepTitles} currentStep={2} onStepPressed={report} />);
    expect(screen.getAllByRole('button')).toHaveLength(2);
    pressButton('1. Address, Step Completed.');
    expect(report.mock.calls).toEqual([[0, '1. Address']]);
  });

  // At step 2 the current marker adds its id, which puts the 3 before Payment in the text. Step 4
  // lies past the last entry, so all four are finished; -1 lies before the first, so none is
  // finished or current.
  it.each([
    [2, 2, 'AddressDelivery3PaymentReview'],
    [4, 4, 'AddressDeliveryPaymentReview'],
    [-1, 0, 'AddressDeliveryPaymentReview'],
  ])('as a line at step %i has %i checks', (currentStep, checks, text) => {
    render(<StepIndicator line stepTitles={stepTitles} currentStep={currentStep} />);
    expect(screen.queryAllByLabelText('Step Completed.')).toHaveLength(checks);
    expect(screen.root).toHaveTextContent(text);
  });
});

// The second press lands on the tab that is already selected and is still reported, hence two
// calls with 0. Starting at index 1 makes no call.
it('TabbedContainer shows only the selected tab, and reports every press', () => {
  const tabs = ['Details', 'Care'].map((name) => ({
    tab: <Text>{name}</Text>,
    activeTab: <Text>[{name}]</Text>,
    renderContent: () => <Text>: all about {name}</Text>,
  }));
  render(<TabbedContainer tabs={tabs} initialIndex={1} onTabSwitch={report} />);
  expect(screen.root).toHaveTextContent('Details[Care]: all about Care');
  fireEvent.press(screen.getByRole('tab', { name: 'Details' }));
  fireEvent.press(screen.getByRole('tab', { selected: true }));
  expect(screen.root).toHaveTextContent('[Details]Care: all about Details');
  expect(report.mock.calls).toEqual([[0], [0]]);
});
