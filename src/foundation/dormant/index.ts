// What other apps of the house read from this floor.

export * from './constants';
export { flexStyle } from './flexStyle';
export { getDeviceBottomBarHeight } from './getDeviceBottomBarHeight';
export { getLatestBasketId } from './getLatestBasketId';
