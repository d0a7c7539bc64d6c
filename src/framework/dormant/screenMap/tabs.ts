/*
 * Works out a tab's stack id and its navigation options from the tab's configuration.
 */
import type { Options } from '@/platform/navigation/types';
import type { Tab } from './types';

/**
 * `home` gives `HOME_TAB`.
 */
const defaultIdFromName = (name: string) => `${name.toUpperCase()}_TAB`;

export const stackIdOf = ({ id, name }: Tab): string => id ?? defaultIdFromName(name);

/** A tab's options, with its short-hand `label` and icons laid over them. */
export function deprecatedOptions({ options, label, icon, selectedIcon }: Tab): Options | undefined {
  // Without an `icon`, a `selectedIcon` has no effect and a `label` sets just the title, not the
  // text in the tab bar.
  if (!label && !icon) return options;
  const { topBar, bottomTab } = options ?? {};
  return {
    ...options,
    ...(label && { topBar: { ...topBar, title: { ...topBar?.title, text: label } } }),
    ...(icon && {
      bottomTab: { ...bottomTab, icon, ...(label && { text: label }), ...(selectedIcon && { selectedIcon }) },
    }),
  };
}
