/*
 * Renders the delivery block in the app's wrapper and checks the sentence it shows, the choice of
 * the variant it is about, and the life of the zip code sheet. `showBlock` supplies a master
 * product with the block switched on and mocked callbacks, which it returns for assertions. The
 * sheet is driven through its accessibility labels, as a shopper would use it.
 */
import { fireEvent, screen, waitForElementToBeRemoved } from '@testing-library/react-native';
import { pressButton } from '@/testing/interactions';
import { aProduct } from '@/testing/records';
import { renderWithApp } from '@/testing/renderWithApp';
import { type DeliveryFacts, getTargetVariantId } from './deliveryVerdict';
import { PDPSameNextDayDelivery, type PDPSameNextDayDeliveryProps } from './PDPSameNextDayDelivery';

const variant = (id: string, quantity?: number) => ({
  id,
  quantity,
  priceType: 'basic' as const,
  optionValues: [],
});
/**
 * Has the cut-off text but no `c_cutOffTimeInGMT`; the cases below add that where the clock
 * matters.
 */
const sameDay = { c_isEligibleForSDD: true, c_isEligibleForNDD: true, c_cutOffTime: '2:00 PM' };
/**
 * Times are relative to now, so the cases do not age.
 */
const inMinutes = (minutes: number) => new Date(Date.now() + minutes * 60_000).toISOString();
const RESULT_ERROR = 'We’re sorry, we couldn’t find results for your search';
const NEXT_DAY = 'Next Day Delivery Eligible for Next Day Delivery to 10001';

function showBlock(props: Partial<PDPSameNextDayDeliveryProps>) {
  const updates = {
    changeZipCode: jest.fn(async () => undefined),
    forgetRefusedZipCode: jest.fn(),
  };
  renderWithApp(
    <PDPSameNextDayDelivery
      masterZipCodeData={aProduct({ c_displaySDDBlock: true })}
      {...updates}
      {...props}
    />,
  );
  return updates;
}

const zipField = () => screen.getByLabelText('Enter your zip code*');
/**
 * The removal helper throws if the title is already gone when it is called, so call this right
 * after the press that closes the sheet.
 */
const sheetHasClosed = () => waitForElementToBeRemoved(() => screen.queryByText('Get It Fast'));

function submit(zipCode: string) {
  pressButton('Edit SDD zip code');
  fireEvent.changeText(zipField(), zipCode);
  pressButton('Submit SDD zip code');
}

describe('the verdict', () => {
  // The GMT time decides and the text is merely printed. Ten minutes before the cut-off the
  // verdict is same-day; one minute past it, the same variant falls back to next-day. A same-day
  // flag that is absent counts like one that is false.
  it.each<[DeliveryFacts, string]>([
    [
      { ...sameDay, c_cutOffTimeInGMT: inMinutes(10) },
      'Same Day Delivery Eligible for Same Day Delivery to 10001 if ordered by 2:00 PM',
    ],
    [{ ...sameDay, c_cutOffTimeInGMT: inMinutes(-1) }, NEXT_DAY],
    [{ c_isEligibleForNDD: true }, NEXT_DAY],
    [{ c_isEligibleForSDD: false, c_isEligibleForNDD: true }, NEXT_DAY],
    [
      { c_isEligibleForSDD: false, c_isEligibleForNDD: false },
      'Not Eligible for same day delivery to zip code 10001',
    ],
  ])('for %j is "%s"', (facts, line) => {
    showBlock({
      zipCode: '10001',
      selectedVariant: variant('V1'),
      variantsFullData: { V1: aProduct(facts) },
    });
    expect(screen.getByText(line)).toBeVisible();
  });

  // No record is passed, so the line names the service and the zip code without claiming
  // eligibility.
  it('is withheld while the variant’s record is loading', () => {
    showBlock({ zipCode: '10001', selectedVariant: variant('V1'), variantDataIsFetching: true });
    expect(screen.getByText('Same Day Delivery to zip code 10001')).toBeVisible();
  });

  it('is about the first eligible variant with a quantity, else the first with one', () => {
    // "a" is eligible but has quantity 0, so it is passed over. With a record for "c", that one
    // wins over the earlier "b", which has none. Without it no counted variant is eligible, and
    // "b" is taken as the first with a quantity.
    const chosen = [variant('a', 0), variant('b', 2), variant('c', 1)];
    expect(getTargetVariantId(chosen, { a: sameDay, c: sameDay })).toBe('c');
    expect(getTargetVariantId(chosen, { a: sameDay })).toBe('b');
  });
});

describe('the zip code sheet', () => {
  it('does not submit a short code', async () => {
    const { changeZipCode } = showBlock({});
    // Four characters, one below the minimum, so validation stops the submit before the callback.
    submit('1000');

    await screen.findByText('Zip code must be at least 5 characters');
    expect(changeZipCode).not.toHaveBeenCalled();
  });

  it('opens by itself for a refused code, and starts empty the next time', async () => {
    const { forgetRefusedZipCode, ...updates } = showBlock({ refusedZipCode: 'N1 9' });
    const block = (refusedZipCode: string) => (
      <PDPSameNextDayDelivery
        {...updates}
        masterZipCodeData={aProduct({ c_displaySDDBlock: true })}
        refusedZipCode={refusedZipCode}
        forgetRefusedZipCode={forgetRefusedZipCode}
      />
    );
    // Stands in for the page, which drops the refused code when told to. Without this rerender the
    // second opening would start with "N1 9" again.
    forgetRefusedZipCode.mockImplementation(() => screen.rerender(block('')));
    // "N1 9" is both refused and too short, so both messages show before anything is typed.
    await screen.findByText('Zip code must be at least 5 characters');
    expect(zipField()).toHaveDisplayValue('N1 9');
    expect(screen.getByText(RESULT_ERROR)).toBeOnTheScreen();

    pressButton('Close modal');
    // The form has to be unmounted before the next opening, or its old value would still be there.
    await sheetHasClosed();
    pressButton('Edit SDD zip code');
    expect(zipField()).toHaveDisplayValue('');
    expect(screen.queryByText(RESULT_ERROR)).toBeNull();
  });
});
