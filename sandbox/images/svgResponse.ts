/**
 * Wraps SVG text in a response that any cache may keep for a day.
 */
export const svgResponse = (svg: string) =>
  new Response(svg, {
    headers: { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'public, max-age=86400' },
  });
