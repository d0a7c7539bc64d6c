/*
 * Maps the names of alternative app icons to their bundled pictures. Metro resolves each require
 * while it bundles, so the paths must be literals: a new icon needs its own line and cannot be
 * looked up by a computed path.
 */
import { imageSet } from './imageSet';

/** The alternative home-screen icons, by their native names. */
export const qmAssetsAppIcons = imageSet({
  saskin: require('@/src/assets/app/alternatives/saskin.png'),
  ondrel: require('@/src/assets/app/alternatives/ondrel.png'),
  nibbert: require('@/src/assets/app/alternatives/nibbert.png'),
  rendalo: require('@/src/assets/app/alternatives/rendalo.png'),
  vellit: require('@/src/assets/app/alternatives/vellit.png'),
  tarnith: require('@/src/assets/app/alternatives/tarnith.png'),
  lumaro: require('@/src/assets/app/alternatives/lumaro.png'),
  espary: require('@/src/assets/app/alternatives/espary.png'),
  gavrel: require('@/src/assets/app/alternatives/gavrel.png'),
  fennock: require('@/src/assets/app/alternatives/fennock.png'),
  kazzle: require('@/src/assets/app/alternatives/kazzle.png'),
});

/**
 * Empty, so this set offers no name to choose.
 */
export const tamselAssetsAppIcons = {};
