import { HtmlText } from '@/components/HtmlText/HtmlText';
import { Link } from '@/components/Link/Link';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { useModals } from '@/framework/modals/useModals';
import { makeInfoModal } from './makeInfoModal';
import { withoutLinks } from './productTexts';

const TITLE = string(keys.pdp.shipping);
const ShippingModal = makeInfoModal(TITLE, HtmlText);

/** `returnText` is HTML. */
export function ShippingAndReturnBar({ returnText = '' }: { returnText?: string }) {
  const { showModal } = useModals();
  return (
    <Link
      icon={assetsImages.shippingIcon}
      title={TITLE}
      onPress={() => showModal(ShippingModal, { html: withoutLinks(returnText) })}
    />
  );
}
