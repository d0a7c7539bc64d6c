import { PortableStateContainer } from '@/foundation/utils/PortableStateContainer';

/** The path of the last screen that reported a view. The next report sends it as the previous page. */
export const previousRoute = new PortableStateContainer<string | undefined>(undefined);
