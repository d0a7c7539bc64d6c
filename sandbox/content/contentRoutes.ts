/*
 * Serves content assets by id, with the id as the name too; an unknown id yields undefined in
 * place of a document.
 */
import { Hono } from 'hono';
import { readDocuments } from '@/sandbox/shopApi/readDocuments';
import { originOf } from '@/sandbox/shopApi/requests';
import { contentAssets } from './contentAssets';

export const contentRoutes = () =>
  new Hono().get('/content/:ids', (c) =>
    readDocuments(c, 'Content', (id) => {
      const attributes = contentAssets.get(id)?.(originOf(c));
      return attributes && { _type: 'content', id, name: id, ...attributes };
    }),
  );
