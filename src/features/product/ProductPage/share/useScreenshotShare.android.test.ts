/**
 * @os android
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { device } from '@/platform/device/device';
import type { PermissionStatus } from '@/platform/permissions/types';
import { deviceEvents, fakeDevice } from '@/testing/device';
import { useScreenshotShare } from './useScreenshotShare';

// Puts back the replaced apiLevel too, so Android 13 does not leak into other tests.
afterEach(() => jest.restoreAllMocks());

test.each<[PermissionStatus, boolean]>([
  ['granted', true],
  ['denied', false],
])(
  'on Android 13 the permission is asked for, and when it is %s a screenshot opens the panel: %s',
  async (answer, isShared) => {
    // The level and the answer are set before rendering, because the hook decides during its first
    // render whether a permission is needed.
    jest.replaceProperty(device, 'apiLevel', 33);
    fakeDevice.permissionAnswer = answer;

    const { result } = renderHook(useScreenshotShare);
    await waitFor(() => expect(fakeDevice.permissionPrompts).toEqual(['readMediaImages']));
    // Lets the permission promise settle, so that a granted answer has the screenshot listener in
    // place before the event is emitted.
    await act(async () => undefined);
    act(() => deviceEvents.screenshot.emit());

    expect(result.current.showShareModal).toBe(isShared);
  },
);
