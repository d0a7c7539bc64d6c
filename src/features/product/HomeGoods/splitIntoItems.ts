import { convertStrFromHTML, decodeHTMLEntities } from '@/foundation/utils/html';

const ITEM_MARKER = '<QM_HOME_DETAIL_ITEM>';

/** The texts between the tags of a description, whether those are real or written as entities. */
export const splitIntoItems = (html: string): string[] =>
  // The ends of list items go first: the conversion would make them a "#", which a text may hold too.
  convertStrFromHTML(decodeHTMLEntities(html).replaceAll('</li>', ITEM_MARKER), ITEM_MARKER)
    .split(ITEM_MARKER)
    .map((item) => item.trim())
    .filter(Boolean);
