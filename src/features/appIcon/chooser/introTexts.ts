/*
 * Words the chooser's intro: an invitation naming the alternatives before a choice, the chosen
 * icon's own texts after it.
 */
import { type AppIcon, appIconsSet, defaultAppIcon } from '@/features/appIcon/appIconsSet';
import { keys, string } from '@/foundation/i18n/i18n';

const { notSelectedIntro, selectedIntro } = keys.changeAppIcon;

function namesOfAlternatives(): string {
  const titles = appIconsSet.filter((icon) => icon !== defaultAppIcon).map(({ title }) => title);
  // Three titles give "A, B and C". A single title stands alone, as the filter drops the empty
  // first part.
  return [titles.slice(0, -1).join(', '), titles.at(-1)].filter(Boolean).join(' and ');
}

export function introTexts(selected: AppIcon | undefined): { title: string; note: string } {
  if (!selected) {
    return {
      title: string(notSelectedIntro.title),
      note: string(notSelectedIntro.note, { names: namesOfAlternatives() }),
    };
  }
  const { title: name, copy, useSecondaryIntroTitle } = selected;
  // An icon without copy gets the default note, with its name in lower case.
  return {
    title: string(useSecondaryIntroTitle ? selectedIntro.secondaryTitle : selectedIntro.title, { name }),
    note: copy ?? string(selectedIntro.notes.default, { name: name.toLowerCase() }),
  };
}
