import { decodeHTML } from 'entities/decode';
import { escapeRegExp } from 'es-toolkit/string/escapeRegExp';

/** Strips the tags and marks the end of each list item with "#", at which callers split the text into lines. */
export const convertStrFromHTML = (html: string, replacement = ''): string =>
  html.replace(/<\/li>/g, '#').replace(/<[^>]+>/g, () => replacement);

/** The text of each one-line `<tag>…</tag>`, or undefined when there is none. */
export function getStrBetweenHTMLTags(html: string, tag: string): string[] | undefined {
  const name = escapeRegExp(tag);
  return html.match(new RegExp(`<${name}>.*?</${name}>`, 'g'))?.map((element) => convertStrFromHTML(element));
}

/** The table of entities is large, so it is not built for a text without any. */
export const decodeHTMLEntities = (text: string): string => (text.includes('&') ? decodeHTML(text) : text);

/** The text of a piece of HTML, on one line. */
export const plainTextOf = (html: string): string =>
  decodeHTMLEntities(convertStrFromHTML(html.replace(/<br\s*\/?>|<\/(?:p|li)>/gi, ' ')))
    .replace(/\s+/g, ' ')
    .trim();
