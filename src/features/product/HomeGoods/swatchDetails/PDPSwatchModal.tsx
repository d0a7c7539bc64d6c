/*
 * Reads a product by its id and shows it as a swatch page in a full-screen modal. The query's
 * state goes to the read-state wrapper, whose child turns the loaded product into the page.
 * Closing rejects the modal, and no value is handed back.
 */
import { useQuery } from '@tanstack/react-query';
import { commerceDataSource } from '@/commerce/dataSource';
import { TopBarModalFrame } from '@/components/FullScreenModal/TopBarModalFrame';
import { ReadState } from '@/components/ReadState/ReadState';
import { GlobalLoader } from '@/features/shell/ScreenWrapper/GlobalLoader';
import { keys, string } from '@/foundation/i18n/i18n';
import { type ModalProps, makeModal } from '@/framework/modals/makeModal';
import { PDPSwatchComponent } from './PDPSwatchComponent';

interface Props {
  /** The product that describes the swatch. */
  productId: string;
  /**
   * Comes from the opener, as the bar stands outside the part that waits for the product.
   */
  title: string;
}

function SwatchDetails({ productId, title, reject }: Props & ModalProps) {
  const read = useQuery({
    queryKey: ['product', productId],
    // The id is part of the key above, so another swatch gets a cache entry of its own.
    queryFn: () => commerceDataSource.fetchProduct(productId),
  });

  return (
    <GlobalLoader>
      <TopBarModalFrame
        title={title}
        titleMode="persist"
        hideLeftActions={false}
        hideRightActions
        closeButtonHandler={() => reject()}
      >
        <ReadState read={read}>{(product) => <PDPSwatchComponent productData={product} />}</ReadState>
      </TopBarModalFrame>
    </GlobalLoader>
  );
}

export const PDPSwatchModal = makeModal<void, Props>(SwatchDetails, {
  presentationStyle: 'fullScreen',
  accessibilityLabel: string(keys.accessibilityLabels.seeSwatchDetails),
});
