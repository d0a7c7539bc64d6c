/*
 * Shows a row that opens a modal with the shipping and returns text, taken from the caller or read
 * once the modal is open.
 */
import { HtmlText } from '@/components/HtmlText/HtmlText';
import { Link } from '@/components/Link/Link';
import { ReadState } from '@/components/ReadState/ReadState';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { useModals } from '@/framework/modals/useModals';
import { makeInfoModal } from './makeInfoModal';
import { withoutLinks } from './productTexts';
import { useReturnText } from './useReturnText';

/**
 * Shared by the row and its modal, so the two cannot drift apart.
 */
const TITLE = string(keys.pdp.shipping);
interface Props {
  /** HTML. Without it, the shopper's press has it read. */
  returnText?: string;
}

function ShippingText({ returnText }: Props) {
  // The hook runs when the modal's body mounts, not with the row, so a product page that is never
  // pressed here starts no read from this component. Links are cut from the HTML just before it is
  // shown.
  return (
    <ReadState read={useReturnText(returnText)}>{(html) => <HtmlText html={withoutLinks(html)} />}</ReadState>
  );
}

const ShippingModal = makeInfoModal(TITLE, ShippingText);

export function ShippingAndReturnBar({ returnText }: Props) {
  const { showModal } = useModals();
  return (
    <Link
      icon={assetsImages.shippingIcon}
      title={TITLE}
      onPress={() => showModal(ShippingModal, { returnText })}
    />
  );
}
