/*
 * Checks when a feature counts as on, and that the wrapper and the list filter follow that answer.
 * The cases swap parts of the shared environment and SDK objects instead of mocking modules.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { env } from '@/framework/env/env';
import { chat } from '@/platform/vendors/chat/chat';
import { featureEnabled } from './featureEnabled';
import { filterByFeature } from './filterByFeature';
import { Features } from './types';
import { withFeature } from './withFeature';

/**
 * Wrapped once, before any case changes the environment; this works because the wrapper asks for
 * the feature at each drawing.
 */
const Wishlist = withFeature(() => <Text>Wishlist</Text>, Features.WISHLIST);
const actions = [{ title: 'Remove' }, { title: 'Move' }, { title: 'Edit' }];

// Puts the replaced properties back, or a feature turned off in one case would stay off in the
// next.
afterEach(() => jest.restoreAllMocks());

it('knows every feature by the name that the environment uses', () => {
  expect(Object.values(Features).filter((feature) => !featureEnabled(feature))).toEqual([]);
});

// Each row takes away a single requirement. Live chat needs both its settings and its SDK, so it
// has two rows.
it.each([
  [Features.LIVECHAT, () => jest.replaceProperty(env.app, 'gladlyConfig', undefined)],
  [Features.LIVECHAT, () => jest.replaceProperty(chat, 'isAvailable', false)],
  [Features.APPS_FLYER, () => jest.replaceProperty(env.app, 'appsflyer', undefined)],
  [Features.REVIEWS, () => jest.replaceProperty(env.app.dataSource, 'bazaarvoice', undefined)],
])('%s is off in a build without its service', (feature, leaveOut) => {
  leaveOut();
  expect(featureEnabled(feature)).toBe(false);
});

it.each([
  ['listed for the locale', ['fr-FR', 'en-US'], true],
  ['listed for another locale', ['en-GB'], false],
  ['listed for no locale', [], false],
  ['not listed', undefined, false],
])('a feature %s', (_, locale, isOn) => {
  // An undefined `locale` leaves the feature out altogether, which differs from listing it with no
  // locales; both must read as off.
  jest.replaceProperty(env.app, 'features', locale ? { wishlist: { locale } } : {});
  render(<Wishlist />);

  expect(screen.queryByText('Wishlist') !== null).toBe(isOn);
  // When off, only the item titled 'Move' goes and the others keep their order.
  expect(filterByFeature(actions, Features.WISHLIST, 'title', 'Move')).toEqual(
    isOn ? actions : [{ title: 'Remove' }, { title: 'Edit' }],
  );
});
