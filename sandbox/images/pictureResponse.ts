import type { Context } from 'hono';

const CACHING = { 'Cache-Control': 'public, max-age=86400', Vary: 'Accept' };

/** A browser asks for SVG by name. A phone's image views read it only in part or not at all, and get a bitmap. */
export async function pictureResponse(c: Context, svg: string): Promise<Response> {
  if (c.req.header('accept')?.includes('image/svg+xml')) {
    return new Response(svg, { headers: { ...CACHING, 'Content-Type': 'image/svg+xml' } });
  }
  const { default: sharp } = await import('sharp');
  const bitmap = await sharp(Buffer.from(svg)).webp({ effort: 0 }).toBuffer();
  return new Response(new Uint8Array(bitmap), { headers: { ...CACHING, 'Content-Type': 'image/webp' } });
}
