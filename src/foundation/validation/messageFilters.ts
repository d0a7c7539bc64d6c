import createEmojiRegex from 'emoji-regex';
import { offensiveTerms } from './offensiveTerms';

export const removeSpecialCharacters = (text: string): string => text.replace(/[^A-Za-z0-9 ]/g, '');

/** Finds a whole term, never one inside a longer word. */
export const offensiveLanguageRegex = new RegExp(`(?:^|[-/ ])(?:${offensiveTerms.join('|')})(?= |$)`, 'i');

/** Finds an emoji of Unicode 11. Rebuilt without the global flag, with which `test` would remember its place. */
export const emojiRegex = new RegExp(createEmojiRegex().source);

export const accentDiaDiacriticsRegex =
  /[\u00C0-\u00D6\u00D8-\u00F6\u00F8-\u012F\u0134-\u0151\u0154-\u017E\u0180-\u0193\u0197-\u019A\u019D-\u01A1\u01A4-\u01A5\u01AB-\u01B0\u01B2-\u01B6\u01CD-\u01F0\u01F4-\u01F5\u01F8-\u021B\u021E-\u021F\u0224-\u0233\u0243\u0246-\u024F\u1E00-\u1E9E\u1EA0-\u1EFF]+/;
