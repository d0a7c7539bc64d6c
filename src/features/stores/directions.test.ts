/*
 * Each test compares the whole list of opened links with one iOS address. With coordinates, the
 * bare "@" marks where the encoded name ends; without them, name and address are encoded as one
 * text.
 */
import { fakeDevice } from '@/testing/device';
import { handleStoreGetDirections } from './directions';

test('a store’s name cannot change the maps address', () => {
  handleStoreGetDirections({
    id: '1',
    name: 'Bar & Grill #1 (East)',
    address: {},
    latitude: 40.5,
    longitude: -74,
  });
  expect(fakeDevice.openedLinks).toEqual(['maps://0,0?q=Bar%20%26%20Grill%20%231%20%28East%29@40.5,-74']);
});

test('a store without coordinates is looked up by its address', () => {
  handleStoreGetDirections({ id: '1', name: 'East', address: { address1: '5 Elm St', city: 'Troy' } });
  expect(fakeDevice.openedLinks).toEqual(['maps://0,0?q=East%2C%205%20Elm%20St%2C%20Troy']);
});
