/*
 * Checks the closing time and opening hours read from HTML, and which store events are listed.
 */
import { normalizeStore } from './store';

const store = { id: 's1', name: 'Madison' };

afterEach(() => jest.useRealTimers());

it.each([
  ['Sunday', 3, ''],
  ['Monday', 4, '7.00 PM'],
  ['Tuesday', 5, 'CLOSED'],
  ['Wednesday', 6, ''],
])('reads the closing time on a %s', (_, day, openTime) => {
  // 3 March 2024 was a Sunday, so days 3 to 6 match the weekdays named in the rows.
  jest.useFakeTimers({ now: new Date(2024, 2, day, 12) });
  // Sunday has no line, and Wednesday's line has no time, so both give an empty text.
  const store_hours = 'MON: 10:00 AM -&nbsp;7:00 PM<br>\r\nTUE: Closed<br />WED: By appointment';
  expect(normalizeStore({ ...store, store_hours })).toMatchObject({
    openTime,
    openHours: 'MON: 10:00 AM - 7:00 PM\nTUE: Closed\nWED: By appointment',
  });
});

it('lists the events that have a picture, while events are switched on', () => {
  const events = {
    ...store,
    c_storeEvent1: 'No picture',
    c_storeEvent3: 'Trunk show',
    c_storeEvent3Image: '/show',
  };
  // The first event lacks a picture and is left out.
  expect(normalizeStore({ ...events, c_storeEventsEnabled: true }).storeEvent).toEqual({
    header: '',
    items: [{ title: 'Trunk show', imageUrl: '/show' }],
  });
  expect(normalizeStore(events)).not.toHaveProperty('storeEvent');
});
