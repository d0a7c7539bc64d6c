/*
 * Maps each alternative icon's name to its picture, which is loaded when that name is read.
 */
import { imageSet } from './imageSet';

/** The alternative home-screen icons, by their native names. */
export const qmAssetsAppIcons = imageSet({
  // A name that the icon chooser offers needs an entry here, and the theme test compares the two.
  // Listing the keys loads no picture.
  saskin: () => require('@/assets/app/alternatives/saskin.png'),
  ondrel: () => require('@/assets/app/alternatives/ondrel.png'),
  nibbert: () => require('@/assets/app/alternatives/nibbert.png'),
  rendalo: () => require('@/assets/app/alternatives/rendalo.png'),
  vellit: () => require('@/assets/app/alternatives/vellit.png'),
  tarnith: () => require('@/assets/app/alternatives/tarnith.png'),
  lumaro: () => require('@/assets/app/alternatives/lumaro.png'),
  espary: () => require('@/assets/app/alternatives/espary.png'),
  gavrel: () => require('@/assets/app/alternatives/gavrel.png'),
  fennock: () => require('@/assets/app/alternatives/fennock.png'),
  kazzle: () => require('@/assets/app/alternatives/kazzle.png'),
});
