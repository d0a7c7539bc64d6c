/*
 * Finds the variant that the delivery verdict is about, passes its record to `DeliveryLine`, and
 * owns the open state of the zip code sheet and of the explanation. Records and zip code belong to
 * the parent: this component calls `changeZipCode` and waits for new props to bring the new
 * verdict. A successful change closes the sheet, while a rejected one leaves it open for the form
 * to explain.
 */
import { useEffect, useState } from 'react';
import { Image, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { clickSameDayDeliveryAnalyticsEvent } from '@/analytics/events/product';
import type { NormalizedProduct, ProductVariant } from '@/commerce/records/product';
import type { MultiSelectedVariant } from '@/commerce/records/selection';
import { Spinner } from '@/components/Loading/Spinner';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { RetryButton } from '@/foundation/navigation/RetryButton';
import { AlertText } from '@/foundation/theme/AlertText';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { DeliveryLine } from './DeliveryLine';
import { getTargetVariantId, isNextDay } from './deliveryVerdict';
import { SddNddTooltipModal } from './SddNddTooltipModal';
import { ZipCodeModal } from './ZipCodeModal';

export interface PDPSameNextDayDeliveryProps {
  /** The master product as the backend gave it for the current zip code. */
  masterZipCodeData: NormalizedProduct;
  zipCode?: string;
  /**
   * Read for products that are not sold in quantities; the others use `multiSelectedVariants`.
   */
  selectedVariant?: ProductVariant;
  multiSelectedVariants?: MultiSelectedVariant[];
  /**
   * Records by variant id. A missing entry means that the record has not been had.
   */
  variantsFullData?: Record<string, NormalizedProduct | undefined>;
  variantDataIsFetching?: boolean;
  /** Given when a record could not be had. */
  retryVariantData?: () => void;
  /** A zip code that the backend has refused. Until it is forgotten, the sheet asks for another. */
  refusedZipCode?: string;
  forgetRefusedZipCode: () => void;
  /** Rejects when the backend refuses the zip code. */
  changeZipCode: (zipCode: string) => Promise<unknown>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Tells whether the chosen item can reach a zip code today or tomorrow, and lets the shopper change the code. */
export function PDPSameNextDayDelivery(props: PDPSameNextDayDeliveryProps) {
  const { masterZipCodeData: master, multiSelectedVariants = [], variantsFullData = {} } = props;
  const { refusedZipCode = '', retryVariantData } = props;
  // Read on mount alone: a page that starts with a refused code opens the sheet at once, unless
  // the product does not show the block. Later changes of `refusedZipCode` do not open it.
  const [isZipSheetOpen, setZipSheetOpen] = useState(
    refusedZipCode !== '' && Boolean(master.c_displaySDDBlock),
  );
  const [isTooltipOpen, setTooltipOpen] = useState(false);

  // Runs for every opening, including the one on mount, and so covers ways in that involve no
  // press.
  useEffect(() => {
    if (isZipSheetOpen) void clickSameDayDeliveryAnalyticsEvent();
  }, [isZipSheetOpen]);

  const isSoldInQuantities = master.c_isTowelProduct || master.c_sheetingPDP;
  // Several variants can be picked at once here, yet the block gives one verdict. With quantities
  // a: 0, b: 2, c: 1 and eligible records for a and c, the target is c.
  const targetId = isSoldInQuantities
    ? getTargetVariantId(multiSelectedVariants, variantsFullData)
    : props.selectedVariant?.id;
  // An id without a record means chosen but not loaded. That is why `isChosen` below is taken from
  // `targetId`, and why the retry is offered only while `target` is missing.
  const target = targetId ? variantsFullData[targetId] : undefined;
  // Without a record this yields the same-day wording.
  const isNDD = isNextDay(target);
  const showZipCodeModal = () => setZipSheetOpen(true);
  // Serves both dismissal and success. Forgetting the code matters in both cases, since the next
  // opening would otherwise start with the refused one. After a rejection `then` skips this, and
  // the error travels on to `ZipCodeForm`, which catches it.
  const closeZipCodeModal = () => {
    setZipSheetOpen(false);
    props.forgetRefusedZipCode();
  };

  // Both sheets stand outside the condition, so a master product that arrives without the block
  // replaces the block with a gap and does not unmount an open sheet.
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
              isChosen={targetId !== undefined}
              variant={target}
              isNDD={isNDD}
              onPressZipCode={showZipCodeModal}
              onPressInfo={() => setTooltipOpen(true)}
            />
            {retryVariantData && !target && (
              <>
                <AlertText style={styles.failure}>{string(keys.errors.common)}</AlertText>
                <RetryButton onPress={retryVariantData} />
              </>
            )}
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
        handleSubmitZipCode={(zipCode) => props.changeZipCode(zipCode).then(closeZipCodeModal)}
      />
      <SddNddTooltipModal
        isNDD={isNDD}
        showModal={isTooltipOpen}
        onCloseModal={() => setTooltipOpen(false)}
      />
    </>
  );
}

/**
 * `icon` also sizes the spinner's place, which is kept when empty so that the sentence does not
 * change width as loading starts and ends.
 */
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
  failure: fontStyle('small', { fontSize: textSize.small, lineHeight: 18, paddingVertical: 8 }),
  gap: { marginTop: 30 },
});
