import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { commerceDataSource } from '@/commerce/dataSource';
import type { NormalizedProduct } from '@/commerce/records/product';
import { TopBarModalFrame } from '@/components/FullScreenModal/TopBarModalFrame';
import { homeStyles } from '@/features/product/HomeGoods/homeStyles';
import { GlobalLoader } from '@/features/shell/ScreenWrapper/GlobalLoader';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import { AlertText } from '@/foundation/theme/AlertText';
import { followRequest } from '@/foundation/utils/followRequest';
import { type ModalProps, makeModal } from '@/framework/modals/makeModal';
import { PDPSwatchComponent } from './PDPSwatchComponent';

interface Props {
  /** The product that describes the swatch. */
  productId: string;
  title: string;
}

const loadProductData = (id: string) =>
  commerceDataSource.fetchProduct(id).catch((error) => void logError(error));

function SwatchDetails({ productId, title, reject }: Props & ModalProps) {
  const [loaded, setLoaded] = useState<{ productData?: NormalizedProduct }>();
  useEffect(
    () => followRequest(loadProductData(productId), (productData) => setLoaded({ productData })),
    [productId],
  );

  return (
    <GlobalLoader>
      <TopBarModalFrame
        title={title}
        titleMode="persist"
        hideLeftActions={false}
        hideRightActions
        closeButtonHandler={() => reject()}
      >
        {loaded?.productData && <PDPSwatchComponent productData={loaded.productData} />}
        {loaded && !loaded.productData && (
          <AlertText style={[homeStyles.body, homeStyles.error, styles.failure]}>
            {string(keys.errors.common)}
          </AlertText>
        )}
      </TopBarModalFrame>
    </GlobalLoader>
  );
}

export const PDPSwatchModal = makeModal<void, Props>(SwatchDetails, {
  presentationStyle: 'fullScreen',
  accessibilityLabel: string(keys.accessibilityLabels.seeSwatchDetails),
});

const styles = StyleSheet.create({
  failure: { padding: 40, textAlign: 'center' },
});
