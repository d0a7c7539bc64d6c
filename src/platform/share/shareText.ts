import type { ShareContent } from './types';

/** The message and the link as one text, with the link in it once. */
export const shareText = ({ message = '', url = '' }: ShareContent): string =>
  message.includes(url) ? message : `${message} ${url}`.trim();
