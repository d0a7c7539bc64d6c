import type { ImageSourcePropType } from 'react-native';
import { keys, string } from '@/foundation/i18n/i18n';
import { qmAssetsAppIcons } from '@/foundation/theme/images/appIcons';

/** The native names of the icons that the app carries. Not all are on offer. */
export type AppIconName = keyof typeof qmAssetsAppIcons;

export interface AppIcon {
  /** What the device stores of a choice. The ids leave no gaps. */
  id: number;
  name: AppIconName;
  imageSource: ImageSourcePropType;
  title: string;
  copy?: string;
  /** The chooser leaves the brand's name out of this icon's heading. */
  useSecondaryIntroTitle?: boolean;
}

/** An icon's picture and texts are looked up when it is shown: each launch checks the choice, and shows none. */
const icon = (
  id: number,
  name: AppIconName & keyof typeof keys.changeAppIcon.iconNames,
  useSecondaryIntroTitle?: boolean,
): AppIcon => ({
  id,
  name,
  useSecondaryIntroTitle,
  get imageSource() {
    return qmAssetsAppIcons[name];
  },
  get title() {
    return string(keys.changeAppIcon.iconNames[name]);
  },
  get copy() {
    return name === 'saskin' ? undefined : string(keys.changeAppIcon.selectedIntro.notes[name]);
  },
});

export const defaultAppIcon = icon(1, 'ondrel');

/** The icons in the order that the chooser shows them. */
export const appIconsSet: readonly AppIcon[] = [
  icon(0, 'saskin'),
  defaultAppIcon,
  icon(2, 'nibbert', true),
  icon(6, 'rendalo', true),
  icon(3, 'vellit'),
  icon(4, 'tarnith'),
  icon(5, 'lumaro'),
];
