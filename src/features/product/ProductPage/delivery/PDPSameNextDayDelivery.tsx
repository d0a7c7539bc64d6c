import { useEffect, useState } from 'react';
import { Image, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { clickSameDayDeliveryAnalyticsEvent } from '@/analytics/events/product';
import { commerceDataSource } from '@/commerce/dataSource';
import type { NormalizedProduct, ProductVariant } from '@/commerce/records/product';
import type { MultiSelectedVariant } from '@/commerce/records/selection';
import { Spinner } from '@/components/Loading/Spinner';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { DeliveryLine } from './DeliveryLine';
import { getTargetVariantId, isNextDay } from './deliveryVerdict';
import { SddNddTooltipModal } from './SddNddTooltipModal';
import { ZipCodeModal } from './ZipCodeModal';

export interface PDPSameNextDayDeliveryProps {
  /** The master product as the backend gave it for the current zip code. */
  masterZipCodeData: NormalizedProduct;
  zipCode?: string;
  selectedVariant?: ProductVariant;
  multiSelectedVariants?: MultiSelectedVariant[];
  variantsFullData?: Record<string, NormalizedProduct | undefined>;
  variantDataIsFetching?: boolean;
  /** A zip code that the backend has refused. Until it is forgotten, the sheet asks for another. */
  refusedZipCode?: string;
  forgetRefusedZipCode: () => void;
  updateZipCode: (zipCode: string) => void;
  updateVariantFullData: (record: NormalizedProduct) => void;
  updateVariantsFullData: (records: NormalizedProduct[]) => void;
  updateMasterZipCodeData: (zipCode: string) => Promise<unknown>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Tells whether the chosen item can reach a zip code today or tomorrow, and lets the shopper change the code. */
export function PDPSameNextDayDelivery(props: PDPSameNextDayDeliveryProps) {
  const { masterZipCodeData: master, multiSelectedVariants = [], variantsFullData = {} } = props;
  const { refusedZipCode = '' } = props;
  const [isZipSheetOpen, setZipSheetOpen] = useState(
    refusedZipCode !== '' && Boolean(master.c_displaySDDBlock),
  );
  const [isTooltipOpen, setTooltipOpen] = useState(false);

  useEffect(() => {
    if (isZipSheetOpen) clickSameDayDeliveryAnalyticsEvent();
  }, [isZipSheetOpen]);

  const isSoldInQuantities = master.c_isTowelProduct || master.c_sheetingPDP;
  const targetId = isSoldInQuantities
    ? getTargetVariantId(multiSelectedVariants, variantsFullData)
    : props.selectedVariant?.id;
  const target = targetId ? variantsFullData[targetId] : undefined;
  const isNDD = isNextDay(target);
  const showZipCodeModal = () => setZipSheetOpen(true);
  const closeZipCodeModal = () => {
    setZipSheetOpen(false);
    props.forgetRefusedZipCode();
  };

  const handleChangeZipCode = async (zipCode: string) => {
    const fetchVariant = (id: string) => commerceDataSource.fetchProduct(id, zipCode);
    if (!targetId) {
      await props.updateMasterZipCodeData(zipCode);
    } else if (isSoldInQuantities) {
      const wanted = multiSelectedVariants.filter(({ quantity }) => quantity);
      const records = await Promise.all(wanted.map(({ id }) => fetchVariant(id)));
      props.updateZipCode(records[0]?.c_zipCodeForSDDOrNDD || zipCode);
      props.updateVariantsFullData(records);
    } else {
      const record = await fetchVariant(targetId);
      props.updateZipCode(record.c_zipCodeForSDDOrNDD || zipCode);
      props.updateVariantFullData(record);
    }
    closeZipCodeModal();
  };

  return (
    <>
      {master.c_displaySDDBlock ? (
        <View style={[styles.block, props.containerStyle]}>
          <Image source={assetsImages.deliveryTime} resizeMode="contain" style={styles.icon} />
          {/* The link in the sentence is too low for a finger, so the whole sentence takes presses for it. */}
          <Pressable
            accessible={false}
            tabIndex={-1}
            hitSlop={HIT_SLOP}
            onPress={showZipCodeModal}
            style={styles.column}
          >
            <DeliveryLine
              zipCode={props.zipCode}
              variant={target}
              isNDD={isNDD}
              onPressZipCode={showZipCodeModal}
              onPressInfo={() => setTooltipOpen(true)}
            />
          </Pressable>
          <View style={styles.icon}>{props.variantDataIsFetching && <Spinner />}</View>
        </View>
      ) : (
        <View style={styles.gap} />
      )}
      <ZipCodeModal
        showModal={isZipSheetOpen}
        initInvalidZipCode={refusedZipCode}
        handleCloseModal={closeZipCodeModal}
        handleSubmitZipCode={handleChangeZipCode}
      />
      <SddNddTooltipModal
        isNDD={isNDD}
        showModal={isTooltipOpen}
        onCloseModal={() => setTooltipOpen(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  block: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 20,
    backgroundColor: palette.warmGrey,
  },
  icon: { width: 20, height: 20 },
  column: { flex: 1 },
  gap: { marginTop: 30 },
});
