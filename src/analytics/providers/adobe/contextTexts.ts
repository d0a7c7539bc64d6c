import type { AdobeContextData } from '@/platform/vendors/adobe/types';

/** Context data as the SDK takes it. */
export const contextTexts = (data: Record<string, unknown>): AdobeContextData =>
  Object.fromEntries(
    Object.entries(data).flatMap(([key, value]) => (value == null ? [] : [[key, String(value)]])),
  );
