/*
 * Chooses the wording of a text for the language held in the engagement context.
 */
import { useContext } from 'react';
import { EngagementContext } from '@/features/engagement/renderer/EngagementContext';

export interface LocalizedText {
  text?: string;
  localization?: { language?: string; value?: string }[];
}

/**
 * The first entry for the language wins. `??` falls back to `text` when there is no such entry or
 * it has no value, but keeps a translation that is an empty string.
 */
export function useShownText({ text, localization }: LocalizedText): string | undefined {
  const { language } = useContext(EngagementContext);
  return localization?.find((entry) => entry.language === language)?.value ?? text;
}
