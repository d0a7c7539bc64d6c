/*
 * Asks a whole sandbox for pictures by their paths and checks what comes back: the type, the size,
 * the colour, and a 404 for names that stand for nothing. Most requests go out with `BROWSER`,
 * whose accept header names SVG, because the answer can then be read as text.
 */
import { uniqBy } from 'es-toolkit/array/uniqBy';
import { allProducts } from '@/sandbox/catalogue/catalogue';
import { colour } from '@/sandbox/catalogue/colours';
import { samples } from '@/sandbox/catalogue/samples';
import { createSandbox } from '@/sandbox/createSandbox';
import { imageGroups } from '@/sandbox/products/imageGroups';
import { editorialImageUrl } from './imageUrl';

const { request } = createSandbox();
const BASE = '/images/is/image/DavrinOlvesk';
const BROWSER = { headers: { accept: 'image/webp,image/svg+xml,image/*' } };
const svgAt = async (path: string) => (await request(path, BROWSER)).text();

it('draws every view of every garment and pattern', async () => {
  // The first product of each garment and of each pattern: every one is drawn at least once, but
  // not every combination.
  const products = [
    ...uniqBy(allProducts(), ({ garment }) => garment),
    ...uniqBy(allProducts(), ({ pattern }) => pattern),
  ];
  // Only the last colour of each product is asked for, and links to videos and tear sheets are
  // left out.
  const links = products
    .flatMap((product) =>
      imageGroups(
        '',
        product,
        product.colours.slice(-1).map(({ name }) => name),
      ),
    )
    .flatMap(({ images }) => images.map(({ link }) => link))
    .filter((link) => !/_(video|qm-tearsheetpdf)$/.test(link));
  const editorials = ['men', 'women', 'kids', 'home', 'shoes'].map((name) =>
    editorialImageUrl('', name, 'wide'),
  );

  // Their words are drawn too: which fonts a computer has is anybody's guess.
  const lettered = ['/images/banners/gift-boxing', `${BASE}/style_quiz_men_brands_atelier_img`];

  for (const link of [...links, ...editorials, ...lettered]) {
    const response = await request(link, BROWSER);
    // The link stands on both sides so that a failure names it.
    expect([link, response.headers.get('content-type')]).toEqual([link, 'image/svg+xml']);
    // `NaN` and `undefined` betray a failed sum inside a path.
    expect(await response.text()).not.toMatch(/NaN|undefined|<filter|<text/);
  }
});

it('gives a phone, which does not ask for vector pictures, a bitmap', async () => {
  const response = await request(`${BASE}/s7-${samples.polo.id}_lifestyle`);
  expect(response.headers.get('content-type')).toBe('image/webp');
  // A WebP file begins with "RIFF" and four bytes of length, so its own mark is at bytes 8 to 11.
  expect(Buffer.from(await response.arrayBuffer()).toString('latin1', 8, 12)).toBe('WEBP');
});

it('paints the colour of the address, or of the variant', async () => {
  const red = colour('Red').hex;
  expect(await svgAt(`${BASE}/s7-${samples.polo.id}~red_lifestyle`)).toContain(red);
  expect(await svgAt(`${BASE}/s7-${samples.polo.id}403_lifestyle`)).toContain(red);
  // Red must not be the first colour, or the two checks above would prove nothing.
  expect(await svgAt(`${BASE}/s7-${samples.polo.id}_lifestyle`)).not.toContain(red);
});

it.each([
  ['lifestyle?%24qm_1x1_ctl%24', 600, 600],
  ['lifestyle?$qma10_506_630$&crop=195,0,1605,2000', 506, 630],
  ['lifestyle?$qmapp$?$qm_df_zoom_lif$', 2000, 2500],
  ['swatch?$plpSwatch$', 60, 60],
  ['swatch', 120, 120],
])('sizes %s', async (view, width, height) => {
  const response = await request(`${BASE}/s7-${samples.polo.id}_${view}`, BROWSER);
  expect(response.headers.get('cache-control')).toContain('max-age');
  expect(await response.text()).toContain(`width="${width}" height="${height}"`);
});

// An unknown product, a colour that the product lacks, and a view whose name every plain object
// inherits.
it.each(['s7-1_lifestyle', 's7-100001~teal_lifestyle', 's7-100001_constructor'])(
  'has no %s',
  async (name) => {
    expect((await request(`${BASE}/${name}`)).status).toBe(404);
  },
);
