/*
 * Serves categories by id as documents, each with its path and with its subcategories nested as
 * deep as the request asks.
 */
import { Hono } from 'hono';
import { categoryPath, findCategory } from '@/sandbox/catalogue/categories';
import type { Category } from '@/sandbox/catalogue/types';
import { readDocuments } from '@/sandbox/shopApi/readDocuments';

/**
 * Each step down uses up one level. At 1, the default, the children appear without their own
 * children; at 0 the categories field is left out.
 */
function categoryDocument({ id, name, parentId, children, custom }: Category, levels: number): object {
  return {
    _type: 'category',
    id,
    name,
    page_title: name,
    parent_category_id: parentId,
    parent_category_tree: categoryPath(id).map((step) => ({ id: step.id, name: step.name })),
    ...(levels > 0 &&
      children.length > 0 && { categories: children.map((child) => categoryDocument(child, levels - 1)) }),
    ...custom,
  };
}

export const categoryRoutes = () =>
  new Hono().get('/categories/:ids', (c) =>
    readDocuments(c, 'Category', (id) => {
      const category = findCategory(id);
      return category && categoryDocument(category, Number(c.req.query('levels') ?? 1));
    }),
  );
