import { editorialImageUrl } from '@/sandbox/images/imageUrl';
import type { EditorialShape } from '@/sandbox/images/types';

/** The addresses that content refers to, on the sandbox of this origin. */
export const addressesAt = (origin: string) => ({
  /** Words in the name choose what is drawn: see `editorialPicture`. */
  picture: (name: string, shape: EditorialShape = 'tall') => editorialImageUrl(origin, name, shape),
  /** An editorial picture, darkened towards its foot so that white words can stand on it. */
  coverPicture: (name: string, shape: EditorialShape = 'tall') =>
    `${editorialImageUrl(origin, name, shape)}?shade=foot`,
  /** An editorial picture, dark all over. */
  darkPicture: (name: string) => `${editorialImageUrl(origin, name, 'tall')}?shade=all`,
  /** Nothing but a deep colour, to lie behind the carousel that shows this picture. */
  backdrop: (name: string) => editorialImageUrl(origin, `backdrop-${name}`, 'tall'),
  /** Nine silent seconds, four wide by five high. */
  film: `${origin}/images/is/content/editorial/season.mp4`,
  productService: `${origin}/engagement/products/`,
  page: (pathOnSite: string) => `${origin}/${pathOnSite}`,
  productLink: (id: string) => `${origin}/shop/product/${id}.html`,
  categoryLink: (id: string) => `${origin}/pindex/${id}`,
  storyLink: (idOrTag: string) => `${origin}/core/${idOrTag}`,
});

export type Addresses = ReturnType<typeof addressesAt>;
