/*
 * Joins the two pagination components into one, with `withBrand` choosing between them.
 */
import { withBrand } from '@/foundation/brand/withBrand';
import { QMPaginationComponent } from './QMPaginationComponent';
import { TamselPaginationComponent } from './TamselPaginationComponent';

export const Pagination = withBrand(TamselPaginationComponent, QMPaginationComponent);
