import { categories } from '@/sandbox/catalogue/categories';
import type { Category } from '@/sandbox/catalogue/types';
import { addressesAt } from '@/sandbox/engagement/addresses';

/** The second brand's pages look their content up by department, so they share the main brand's. */
const hasOwnContent = ({ id, parentId }: Category) => parentId !== undefined && !id.startsWith('tamsel-app');

function editorialBlocks(origin: string, { id, children }: Category) {
  const [first] = children;
  if (!first) return [];
  const [, second = first, third = first] = children;

  const { picture } = addressesAt(origin);
  return [
    {
      id,
      'Location-Label': 'Top',
      'Image-1': { path: picture(`${third.id}-lookbook`) },
      'Image-2': { path: picture(`${second.id}-details`) },
      'Link-1': `/shop/${third.id}`,
      'Link-2': `/shop/${second.id}`,
    },
    {
      id,
      'Location-Label': 'Bottom',
      'Image-1': { path: `${picture(`${first.id}-campaign`)}?shade=hem` },
      'Link-1': `/shop/${first.id}`,
    },
  ];
}

/** A top and a bottom block for every category that opens as a page of subcategories. */
export const shopTabContent = (origin: string) =>
  categories.filter(hasOwnContent).flatMap((category) => editorialBlocks(origin, category));
