import { Dimensions, PixelRatio } from 'react-native';

const { width, height } = Dimensions.get('window');

const percentageOf = (length: number, percentage: string | number): number =>
  PixelRatio.roundToNearestPixel((length * Number.parseFloat(String(percentage))) / 100);

/** A share of the window's width, such as "3.5%", rounded to a whole physical pixel. */
export const widthPercentage = (percentage: string | number): number => percentageOf(width, percentage);

/** A share of the window's height, rounded to a whole physical pixel. */
export const heightPercentage = (percentage: string | number): number => percentageOf(height, percentage);
