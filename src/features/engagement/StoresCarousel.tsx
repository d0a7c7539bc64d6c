import { pendingComponent } from '@/foundation/pending/pending';

export const StoresCarousel = pendingComponent('engagement');
