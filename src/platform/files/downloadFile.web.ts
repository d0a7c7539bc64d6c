/*
 * Fetches a file into memory and, when opened, has the browser save it through a temporary link.
 */
import type { DownloadFile } from './types';

const TIME_TO_SAVE = 60_000;

export const downloadFile: DownloadFile = async ({ url, fileName, headers, signal }) => {
  const response = await fetch(url, { headers, signal });
  // fetch resolves for a status such as 404 too, so a refusal has to be turned into an error here.
  if (!response.ok) throw new Error(`Unable to download a file: the response has status ${response.status}`);
  const content = await response.blob();

  return {
    size: content.size,
    async open() {
      const href = URL.createObjectURL(content);
      Object.assign(document.createElement('a'), { href, download: fileName }).click();
      // The browser may still be reading the content after the click, so the address outlives it
      // by a minute.
      setTimeout(() => URL.revokeObjectURL(href), TIME_TO_SAVE);
    },
  };
};
