import { Hono } from 'hono';
import type { Stock } from '@/sandbox/catalogue/createStock';
import { isTamselApp } from '@/sandbox/shopApi/access';
import { Fault } from '@/sandbox/shopApi/Fault';
import type { ColourFacetId } from './facets';
import { searchResultDocument } from './searchResultDocument';
import type { suggestionsFor } from './suggestionDocument';

const DEFAULT_SUGGESTIONS = 5;

/** The shop API and the search proxy answer alike, except for the id of the colour refinement and the frame of suggestions. */
export const searchRoutes = (stock: Stock, colourId: ColourFacetId, suggest: typeof suggestionsFor) =>
  new Hono()
    .on('GET', ['/product_search', '/product_search/availability'], (c) =>
      c.json(searchResultDocument(new URL(c.req.url), isTamselApp(c), colourId, stock)),
    )
    .get('/search_suggestion', (c) => {
      const phrase = c.req.query('q')?.trim();
      if (!phrase) throw new Fault(400, 'MissingParameterException', "The parameter 'q' is required.");
      return c.json(suggest(phrase, Number(c.req.query('count')) || DEFAULT_SUGGESTIONS));
    });
