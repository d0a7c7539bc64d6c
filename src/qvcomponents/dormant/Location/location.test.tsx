/*
 * Checks the hours and distance texts through the plain functions, then renders `LocationItem` to
 * see which controls each format shows and what they call. The rendering tests share the `store`
 * fixture, which supplies handlers and icons, so that the format or a removed prop decides the
 * outcome.
 */
import { render, screen } from '@testing-library/react-native';
import { DistanceUnit, formatDistance, formatHours, LocationItem } from '@/qvcomponents/dormant';
import { pressButton } from '@/testing/interactions';

/**
 * A date-time string without a zone is parsed as local time, matching the local getters in
 * `formatHours`, so the results don't depend on the machine's time zone. The day is a Sunday,
 * weekday 0.
 */
const sundayAt = (time: string) => new Date(`2026-03-01T${time}:00`);

// Covers the edges: the closing minute still counts as open and the next one doesn't, 12 AM and 12
// PM are told apart, and a midnight close lasts through 23:59.
it.each([
  ['9:00 AM', '9:00 PM', '08:59', 'Closed'],
  ['9:00 AM', '9:00 PM', '21:00', 'Open'],
  ['9:00 AM', '9:00 PM', '21:01', 'Closed'],
  ['9 AM', '6 PM', '17:59', 'Open'],
  ['12:30 PM', '6 PM', '12:30', 'Open'],
  ['12:15 AM', '6 AM', '00:20', 'Open'],
  ['09:00', '17:00', '10:00', 'Open'],
  ['09:00', '17:00', '17:01', 'Closed'],
  ['10:00 AM', '12:00 AM', '23:59', 'Open'],
  ['Closed', 'Closed', '12:00', 'Closed'],
])('a store with the hours %s to %s is at %s: %s', (open, close, time, state) => {
  expect(formatHours([{ dayOfWeek: 0, open, close }], sundayAt(time), '3')).toBe(
    `${state} | Closes ${close}`,
  );
});

// The last row has hours for Monday only, so a Sunday finds no entry and reads as empty.
it.each([
  [0, undefined, 'Open 9 AM to 6 PM'],
  [0, '2', 'Open until 6 PM'],
  [1, '3', ''],
])('the hours of weekday %i in form %s read "%s" on a Sunday', (dayOfWeek, form, text) => {
  expect(formatHours([{ dayOfWeek, open: '9 AM', close: '6 PM' }], sundayAt('12:00'), form)).toBe(text);
});

it.each([
  [1, DistanceUnit.Mile, undefined, '1 mi'],
  [1, DistanceUnit.Mile, 'full', '1 mile'],
  [12.25, DistanceUnit.Kilometer, 'full', '12.25 kilometers'],
])('%d %s in form %s reads "%s"', (value, unit, form, text) => {
  expect(formatDistance({ value, unit }, form)).toBe(text);
});

/**
 * With no `hours` the details lack that line. The distance reads "2.5 mi | New York" in the
 * details but "2.5 mi" under the icon, so exact text matches tell the two places apart.
 */
const store = {
  locationName: 'SoHo',
  address: { address1: '1 Prince St', city: 'New York' },
  hours: [],
  distance: { value: 2.5, unit: DistanceUnit.Mile },
  phone: '555',
  buttonTitle: 'Choose',
  phoneIcon: { uri: 'phone.png' },
  navIcon: { uri: 'nav.png' },
  onPhoneButtonPress: jest.fn(),
  onNavButtonPress: jest.fn(),
  onButtonPress: jest.fn(),
};
const NAV = 'Start navigating to SoHo';
const CALL = 'Call SoHo';

// Labels are listed in drawing order: link, icons, then the bottom button. An unknown format falls
// back to the layout of "1".
it.each([
  ['unknown', ['call 555', NAV], false, true],
  ['2', ['call 555', NAV, 'Choose'], false, true],
  ['3', [NAV, 'Choose'], false, true],
  ['4', [CALL, 'Choose'], false, false],
  ['5', [CALL, NAV], true, false],
  ['6', [CALL, NAV, 'Choose'], true, false],
  ['7', [NAV, CALL], true, false],
  ['8', [NAV, CALL, 'Choose'], true, false],
  ['9', [NAV, 'Choose'], true, false],
  ['10', [CALL, 'Choose'], true, false],
  ['11', ['Choose', NAV, CALL], true, true],
])('LocationItem in format %s has the controls %j', (format, labels, inDetails, underIcon) => {
  render(<LocationItem {...store} format={format} />);
  const controls = screen.getAllByRole('button');
  expect(controls.map(({ props }) => props.accessibilityLabel ?? props['aria-label'])).toEqual(labels);
  expect(screen.queryByText('2.5 mi | New York') !== null).toBe(inDetails);
  expect(screen.queryByText('2.5 mi') !== null).toBe(underIcon);
});

it('LocationItem reports each press to its own callback', () => {
  render(<LocationItem {...store} format="2" />);
  for (const [name, callback] of [
    [NAV, store.onNavButtonPress],
    ['call 555', store.onPhoneButtonPress],
    ['Choose', store.onButtonPress],
  ] as const) {
    pressButton(name);
    // The mocks are shared by the whole file, so a count of one holds only while no other test
    // presses these buttons.
    expect(callback).toHaveBeenCalledTimes(1);
  }
});

// An explicit `undefined` overrides the value spread from `store`.
it.each([
  { format: '1', onPhoneButtonPress: undefined },
  { format: '11', buttonTitle: undefined },
])('LocationItem stays empty when the link of format $format has nothing to do', (props) => {
  render(<LocationItem {...store} {...props} />);
  expect(screen.root).toBeEmptyElement();
});
