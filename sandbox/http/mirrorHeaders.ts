// A page may not set these request headers nor read Set-Cookie, so the browser build carries them under other names.
const MIRRORED = ['cookie', 'origin', 'user-agent'];

export function restoreMirroredHeaders(sent: Headers): Headers {
  const headers = new Headers(sent);
  for (const name of MIRRORED) {
    const value = sent.get(`x-mirror-${name}`);
    if (value === null) continue;
    headers.set(name, value);
    headers.delete(`x-mirror-${name}`);
  }
  return headers;
}

export function mirrorSetCookie(response: Response): Response {
  const cookies = response.headers.getSetCookie();
  if (cookies.length > 0) response.headers.set('x-mirror-set-cookie', JSON.stringify(cookies));
  return response;
}
