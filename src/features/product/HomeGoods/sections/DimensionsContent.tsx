/*
 * Lists a product's measurements row by row, followed by advice on fitting the piece into a room,
 * a mail link and, for some variants, a tear sheet to download. The tear sheet's address is looked
 * up from the image groups with the selected options, so it depends on a variant being named.
 * Download state lives in `TearSheetLink`, which keeps the rows from being drawn again as a
 * download goes on.
 */
import { StyleSheet, Text, View } from 'react-native';
import { getUriFormProductImageGroup } from '@/commerce/products/home/homeImages';
import type { ProductDimension, ProductImageGroups } from '@/commerce/records/product';
import type { SelectedOptions } from '@/commerce/records/selection';
import { BusyVeil } from '@/components/Loading/BusyVeil';
import { homeStyles } from '@/features/product/HomeGoods/homeStyles';
import { TextLink } from '@/features/product/HomeGoods/TextLink';
import { ProductImageGroupsType } from '@/foundation/constants/product';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import { AlertText } from '@/foundation/theme/AlertText';
import { palette } from '@/foundation/theme/palette';
import { env } from '@/framework/env/env';
import { linking } from '@/platform/linking/linking';
import { useTearSheetDownload } from './useTearSheetDownload';

const { TEAR_SHEET_PDF } = ProductImageGroupsType;
const texts = keys.pdp.dimensionsSection;

function TearSheetLink({ uri }: { uri: string }) {
  // The hook belongs to this component, so its state starts afresh whenever the link is mounted
  // again. `status` is undefined while there is nothing to tell, which hides the text below.
  const { isDownloading, status, onDownloadSpecifications } = useTearSheetDownload();
  return (
    <>
      <View style={styles.download}>
        <TextLink
          text={string(texts.downloadSpecifications)}
          style={homeStyles.capitals}
          onPress={() => onDownloadSpecifications(uri)}
        />
        {isDownloading && <BusyVeil />}
      </View>
      {status && (
        <AlertText style={[homeStyles.body, homeStyles.centered, status === 'error' && homeStyles.error]}>
          {string(status === 'error' ? keys.errors.common : keys.pdp.fileDownloaded)}
        </AlertText>
      )}
    </>
  );
}

interface Props {
  /**
   * Shown in the order given, without sorting or removing repeats.
   */
  dimensionsData: ProductDimension[];
  productImageGroups?: ProductImageGroups;
  /** Given only while they name a variant. */
  selectedOptions?: SelectedOptions;
}

export function DimensionsContent({ dimensionsData, productImageGroups, selectedOptions }: Props) {
  // Without selected options there is no lookup at all, and `tearSheet` stays undefined.
  const tearSheet =
    selectedOptions && getUriFormProductImageGroup(productImageGroups?.[TEAR_SHEET_PDF], selectedOptions);

  // A bed lists a width for each of its ends.
  const rows = dimensionsData.map((row, place) => ({ ...row, place }));

  // Rows use their position as React key because `key` may repeat: two rows named `Width` at
  // places 0 and 1 still count as two. The tear sheet link needs an address that contains the
  // group's own name; any other address, or none, leaves the link out.
  return (
    <>
      <Text role="heading" style={homeStyles.capitals}>
        {string(keys.pdp.product)}
      </Text>
      {rows.map(({ key, imperial, place }) => (
        <View key={place} style={styles.row}>
          <Text style={[homeStyles.body, homeStyles.secondary, styles.half]}>{key}</Text>
          <Text style={[homeStyles.body, styles.half]}>{imperial}</Text>
        </View>
      ))}
      <View style={styles.instructions}>
        <Text style={homeStyles.body}>{string(texts.pieceFitInSpace)}</Text>
        <View style={styles.contact}>
          <Text style={homeStyles.body}>{string(texts.please)}</Text>
          <TextLink
            text={string(texts.contactUs)}
            style={[homeStyles.body, styles.lowerCase]}
            onPress={() => linking.openURL(`mailto:${env.app.contactEmail}`).catch(logError)}
          />
        </View>
        {!!tearSheet?.includes(TEAR_SHEET_PDF) && <TearSheetLink uri={tearSheet} />}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: palette.borderTertiary,
  },
  half: { flex: 1 },
  instructions: { alignItems: 'center', marginTop: 28 },
  contact: { flexDirection: 'row', gap: 5 },
  lowerCase: { textTransform: 'lowercase' },
  download: { marginTop: 16, padding: 8 },
});
