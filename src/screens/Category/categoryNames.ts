import { upperFirst } from 'es-toolkit/string/upperFirst';
import { getBrandObject } from '@/foundation/brand/getBrandObject';

/** A title for a page that was opened by a link: "men-linen-shirts" gives "Men Linen Shirts". */
export const getTitle = (categoryId: string): string => categoryId.split('-').map(upperFirst).join(' ');

/** The second brand's content is filed by department: "tamsel-app-men" shows that of "men". */
export const getContentId = (categoryId: string): string =>
  getBrandObject({
    vevozadurodu: categoryId,
    tamsel: categoryId.slice(categoryId.lastIndexOf('-') + 1),
  });
