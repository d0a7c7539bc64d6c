import { convertStrFromHTML, decodeHTMLEntities } from '@/foundation/utils/html';

/** One line of plain text for each list item of a product's description. */
export const getDetailBullets = (description: string): string[] =>
  decodeHTMLEntities(description)
    .split('</li>')
    .map((item) => convertStrFromHTML(item).trim())
    .filter(Boolean);

/** The storefront's links lead nowhere inside a modal, so they go with their text. */
export const withoutLinks = (html: string): string => html.replace(/<a\b.*?<\/a>/g, '');
