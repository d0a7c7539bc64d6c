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

const { iconNames, selectedIntro } = keys.changeAppIcon;

const icon = (
  id: number,
  name: AppIconName & keyof typeof iconNames,
  fields?: Partial<AppIcon>,
): AppIcon => ({
  id,
  name,
  imageSource: qmAssetsAppIcons[name],
  title: string(iconNames[name]),
  copy: name === 'saskin' ? undefined : string(selectedIntro.notes[name]),
  ...fields,
});

export const defaultAppIcon = icon(1, 'ondrel');

/** In the order that the chooser shows them. */
export const appIconsSet: readonly AppIcon[] = [
  icon(0, 'saskin'),
  defaultAppIcon,
  icon(2, 'nibbert', { useSecondaryIntroTitle: true }),
  icon(6, 'rendalo', { useSecondaryIntroTitle: true }),
  icon(3, 'vellit'),
  icon(4, 'tarnith'),
  icon(5, 'lumaro'),
];
