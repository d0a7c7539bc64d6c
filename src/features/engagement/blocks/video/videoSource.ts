const EMBED_PAGES = {
  'youtube://': 'https://www.youtube.com/embed/',
  'facebook://': 'https://www.facebook.com/video/embed?video_id=',
};

/** A page to embed, a file to play, or nothing that can be shown. */
export function videoSource(src = ''): { kind: 'embed' | 'file'; uri: string } | undefined {
  const address = src.replaceAll(' ', '%20');
  for (const [prefix, page] of Object.entries(EMBED_PAGES)) {
    if (address.includes(prefix)) return { kind: 'embed', uri: page + address.replace(prefix, '') };
  }
  return /https?:\/\//.test(address) ? { kind: 'file', uri: address } : undefined;
}
