import { env } from '@/framework/env/env';

/** A storefront address becomes the app's link to the same path; any other stays as it is. */
export function toAppLink(link: string): string {
  const { siteName, urlScheme } = env.app;
  const address = link.startsWith('www') ? `https://${link}` : link;
  return address.startsWith(`${siteName}/`) ? address.replace(`${siteName}/`, `${urlScheme}://`) : address;
}
