/*
 * Runs the picker together with the real useAmountChoice, to check when an amount is tested, what
 * is handed over and what is left afterwards.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { donationNormalizer } from '@/commerce/normalizers/donationNormalizer';
import { pressWhenShown } from '@/testing/interactions';
import { CustomAmountComponent } from './CustomAmountComponent';
import { useAmountChoice } from './useAmountChoice';

const amounts = donationNormalizer(['25', '50']);

/**
 * useAmountChoice is a hook and needs a component to run in; this one joins it to the picker as a
 * page would.
 */
function Picker({ onAddAmount }: { onAddAmount: (amount: string) => Promise<unknown> }) {
  const choice = useAmountChoice(amounts, undefined, jest.fn());
  return <CustomAmountComponent choice={choice} description="For good care" onAddAmount={onAddAmount} />;
}

test('with a button of its own, the picker checks an amount and hands it over at a press, then starts afresh', async () => {
  const onAddAmount = jest.fn().mockResolvedValue(undefined);
  render(<Picker onAddAmount={onAddAmount} />);
  const field = screen.getByLabelText('Custom amount');

  await act(async () => fireEvent.changeText(field, '7'));
  // With a button of its own the picker has no blur check, so 7 must stay without an error until
  // the press.
  fireEvent(field, 'blur');
  expect(screen.queryByText(/multiple of/)).toBeNull();
  await pressWhenShown('Add your donation');
  expect(screen.getByText(/multiple of/)).toBeOnTheScreen();
  expect(onAddAmount).not.toHaveBeenCalled();

  await act(async () => fireEvent.changeText(field, '35'));
  expect(screen.queryByText(/multiple of/)).toBeNull();
  await pressWhenShown('Add your donation');
  fireEvent.press(screen.getByRole('radio', { name: '$50' }));
  await pressWhenShown('Add your donation');
  // The refused 7 left no call. 35 came from the field and 50 from a chip, each handed over as
  // text.
  expect(onAddAmount.mock.calls).toEqual([['35'], ['50']]);
  // The picker is cleared once the add has resolved, which also unchecks the $50 chip.
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();
});
