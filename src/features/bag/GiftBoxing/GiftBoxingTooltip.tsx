/*
 * Explains gift boxing through InfoTooltip, fixing the translated label, title and body so that
 * callers decide nothing but the look.
 */
import { keys, string } from '@/foundation/i18n/i18n';
import { InfoTooltip, type TooltipLook } from './InfoTooltip';

export function GiftBoxingTooltip(look: TooltipLook) {
  return (
    <InfoTooltip
      {...look}
      label={string(keys.accessibilityLabels.giftBoxingTooltip)}
      title={string(keys.giftOptions.giftBoxingModalTitle)}
      body={string(keys.giftOptions.giftBoxingModalSubtitle)}
    />
  );
}
