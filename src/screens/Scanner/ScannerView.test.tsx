/*
 * Tests the scanner's view together with its two hooks, with the camera, the phone's settings and
 * the shop's service replaced by fakes. Codes are fed straight into the handler that the view
 * gives to the camera. The outcome is then judged by the requests sent, the pages opened, the
 * texts on screen and the analytics hits.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { BarcodeCamera } from '@/platform/barcodeCamera/BarcodeCamera';
import { InViewContext } from '@/platform/navigation/InViewContext';
import { samples } from '@/sandbox/catalogue/samples';
import { requestsTo } from '@/testing/commerce';
import { fakeDevice, setAppState } from '@/testing/device';
import { pressWhenShown } from '@/testing/interactions';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { adobeHits } from '@/testing/vendors';
import { ScannerView } from './ScannerView';

const { upc, variantId } = samples.polo;

const findCamera = () => waitFor(() => screen.UNSAFE_getByType(BarcodeCamera));
/**
 * Object() turns missing data into an empty object, so that reading actionName cannot throw.
 */
const reports = () => adobeHits('In Store').map(({ data }) => Object(data).actionName);

/**
 * The handler is taken once, so several texts in one call all reach the closure of the same
 * render, as quick reads from a camera would.
 */
async function read(...texts: string[]) {
  const { onBarCodeRead } = (await findCamera()).props;
  await act(async () => texts.map(onBarCodeRead));
}

test('a code that is read over and over is looked up and opened once', async () => {
  const { navigator } = renderWithApp(<ScannerView />);
  // The '0' is empty once its first digit is cut off and starts no lookup. The second full code
  // arrives while the first is being looked up and is dropped.
  await read('0', `0${upc}`, `0${upc}`);
  // The camera gives way to a spinner during a lookup, so its return marks the end.
  await findCamera();

  expect(requestsTo('product_search')).toHaveLength(1);
  expect(navigator.open.mock.calls).toEqual([[`/product/${variantId}`, undefined]]);
  await waitFor(() => expect(reports()).toEqual(['barcodescansuccess']));
});

test('an unknown code is reported; a failed lookup is not, and does not pass for one', async () => {
  renderWithApp(<ScannerView />);
  sandbox().breakRequest('product_search', { status: 500 });
  for (const [code, notice] of [
    [upc, 'Something went wrong, please try again later'],
    ['123', /no products were found for your search: "123"/],
  ] as const) {
    // The digit in front is the one the hook removes: '0123' is searched for as '123'.
    await read(`0${code}`);
    await screen.findByText(notice);
    // This clears the notice and brings back the camera that the next turn of the loop needs.
    await pressWhenShown('Scan Barcode');
  }
  // Two lookups leave one report, because the one that throws never gets as far as reporting.
  await waitFor(() => expect(reports()).toEqual(['barcodescanfail']));
});

test.each([
  ['leads', 1],
  ['need not lead', 0],
])(
  'a refused camera can be allowed in the settings, to which the app %s, and is off while the screen is covered',
  async (_, visits) => {
    fakeDevice.permissions.camera = 'blocked';
    const scanner = (isInView: boolean) => (
      <InViewContext value={isInView}>
        <ScannerView />
      </InViewContext>
    );
    renderWithApp(scanner(true));
    await screen.findByText('Allow Camera Access');
    if (visits > 0) await pressWhenShown('Allow Camera Access');
    expect(fakeDevice.settingsOpened).toBe(visits);

    fakeDevice.permissions.camera = 'granted';
    // Coming back to the foreground makes the hook check the permission again, whether or not the
    // app itself opened the settings.
    await act(async () => {
      setAppState('background');
      setAppState('active');
    });
    await findCamera();

    screen.rerender(scanner(false));
    expect(screen.UNSAFE_queryByType(BarcodeCamera)).toBeNull();
  },
);
