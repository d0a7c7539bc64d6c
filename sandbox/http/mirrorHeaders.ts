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

/** A page cannot see a redirect either. The browser's web view asks to be told, and follows it itself. */
export function mirrorRedirect(sent: Headers, response: Response): Response {
  const isRedirect = response.status >= 300 && response.status < 400 && response.headers.has('location');
  if (!isRedirect || sent.get('x-mirror-redirect') !== 'manual') return response;
  const mirrored = new Response(null, { headers: response.headers });
  mirrored.headers.delete('content-length');
  mirrored.headers.set('x-mirror-status', String(response.status));
  return mirrored;
}
