import * as safeArea from '@/platform/safeArea/safeArea';
import { getDeviceBottomBarHeight, getDeviceTopBarHeight } from './deviceBarHeights';

it.each([
  [{ top: 47, bottom: 20 }, [47, 20]],
  [{ top: 0, bottom: 0 }, [44, 34]],
])('on iOS, insets of %j give bars of %j', async (insets, heights) => {
  jest.spyOn(safeArea, 'getRootInsets').mockReturnValue({ ...insets, left: 0, right: 0 });
  expect([await getDeviceTopBarHeight(), await getDeviceBottomBarHeight()]).toEqual(heights);
});
