import { screen } from '@testing-library/react-native';
import { pressWhenShown } from '@/testing/interactions';
import { sandbox } from '@/testing/sandbox';
import { startWholeApp } from '@/testing/startWholeApp';

test('with the editorial service down the shopper is greeted all the same, over the notice', async () => {
  const outage = sandbox().breakRequest(/fetchInbox|pages/, { status: 503 }, { times: Infinity });
  await startWholeApp();
  await screen.findByText('Something went wrong, please try again later');
  expect(screen.getByText('Sign in for a personalized experience.')).toBeOnTheScreen();

  outage.mend();
  await pressWhenShown('Try again');
  await screen.findByText('Town and Country');
});
