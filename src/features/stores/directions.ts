import type { NormalizedStore } from '@/commerce/records/store';
import { logError } from '@/foundation/errors/logError';
import { isIos } from '@/foundation/utils/os';
import { linking } from '@/platform/linking/linking';

/** `encodeURIComponent` leaves parentheses alone, and Android's label ends at the first one. */
const encodeName = (name: string) => encodeURIComponent(name).replace(/\(/g, '%28').replace(/\)/g, '%29');

/** Shows the store in the phone's maps app. */
export function handleStoreGetDirections({ name, latitude, longitude }: NormalizedStore): void {
  const url = isIos
    ? `maps://0,0?q=${encodeName(name)}@${latitude},${longitude}`
    : `geo:0,0?q=${latitude},${longitude}(${encodeName(name)})`;
  linking.openURL(url).catch(logError);
}
