import type { TextProps } from 'react-native';
import { keys, string } from '@/foundation/i18n/i18n';
import { readAs } from '@/platform/accessibility/readAs';

const { formerPrice, presentPrice } = keys.accessibilityLabels;

/** Has a screen reader tell which price is to be paid: only the eye sees the line through the former one. */
export const readPrices = (former?: string, present?: string, before = ''): TextProps =>
  readAs(
    before +
      [former && string(formerPrice, { price: former }), present && string(presentPrice, { price: present })]
        .filter(Boolean)
        .join(', '),
  );
