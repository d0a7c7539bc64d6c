import { Hono } from 'hono';
import { shopTabContent } from './shopTabContent';

/** The documents that each host holds, named by their environment's number. */
const DOCUMENTS = { development: ['1.json', '2.json', '3.json'], production: ['4.json'] };

const CALLER_LOCATION = {
  location: { latitude: 40.7506, longitude: -73.9972, time_zone: 'America/New_York' },
  postal: { code: '10001' },
  city: { names: { en: 'New York' } },
  subdivisions: [{ iso_code: 'NY' }],
  country: { iso_code: 'US' },
  continent: { names: { en: 'North America' } },
};

/** The two content hosts and the geo-IP service. */
export function createCms(): Hono {
  const cms = new Hono();

  for (const [host, documents] of Object.entries(DOCUMENTS)) {
    for (const document of documents) {
      cms.get(`/${host}/prod/property577/cms/${document}`, (c) => {
        const instances = shopTabContent(new URL(c.req.url).origin);
        return c.json({ shop: { 'Shop-Tab-Content': { instantiable: false, instances } }, _Targets: [] });
      });
    }
  }
  cms.get('/quarn/v2/geoip/', (c) => c.json(CALLER_LOCATION));
  // Answered here, or the storefront would serve a page for the unknown path.
  cms.all('*', (c) => c.text('Not Found', 404));

  return cms;
}
