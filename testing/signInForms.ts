/*
 * Opens a sign-in route in the running app and fills in its form as a user would. Importing it
 * also registers a hook that ends the member session after each test of the importing file.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { BrazeAnalyticsSingleton } from '@/analytics/braze/BrazeAnalyticsSingleton';
import type { Credentials } from '@/commerce/tokens/types';
import { endMemberSession } from '@/state/account/memberSession';
import { shareTestStore } from './createTestStore';
import { pressWhenShown } from './interactions';
import { launchApp } from './launchApp';

// The loads that follow a sign-in must not reach the next test.
afterEach(() => act(endMemberSession));

/** Starts the app with a route open over the account tab. */
export async function launchAt(path: string, data?: object) {
  const { app, navigator } = await launchApp();
  if (!app.store) throw new Error('The app has no store.');
  shareTestStore(app.store);
  BrazeAnalyticsSingleton.createInstance();
  // Each opening is finished before the next starts, so the route lands on top of the account tab.
  await act(() => navigator.open('/account'));
  await act(() => navigator.open(path, data));
  return { navigator, store: app.store };
}

export async function type(label: string, text: string) {
  const input = await screen.findByLabelText(label);
  await act(async () => fireEvent.changeText(input, text));
}

/**
 * The fields are filled before the button is sought. Forms with another label on their button pass
 * it in.
 */
export async function submitCredentials({ email, password }: Credentials, button = 'Sign In') {
  await type('Email Address', email);
  await type('Password', password);
  await pressWhenShown(button);
}
