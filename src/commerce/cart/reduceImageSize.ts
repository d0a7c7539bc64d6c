/** Asks the image server for a smaller picture. An address that names some other size is left alone. */
export function reduceImageSize(
  url: string | undefined,
  oldWidth: string,
  oldHeight: string,
  newWidth: string,
  newHeight: string,
): string | undefined {
  if (!url) return url;
  const newSize = `width=${newWidth}&height=${newHeight}`;
  if (url.includes('width=') || url.includes('height=')) {
    return url.replace(`width=${oldWidth}&height=${oldHeight}`, newSize);
  }
  return `${url}${url.includes('?') ? '&' : '?'}${newSize}`;
}
