/*
 * Shows the topics of an order that is picked up: what to bring, where the store is, its hours,
 * curbside pickup and collection by somebody else. One query for the order's store feeds both the
 * location and the hours. The other topics are fixed text, so they stand while the store is
 * loading or when there is none.
 */
import { useQuery } from '@tanstack/react-query';
import { compact } from 'es-toolkit/array/compact';
import type { PropsWithChildren } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { commerceDataSource } from '@/commerce/dataSource';
import type { PlacedOrder } from '@/commerce/records/order';
import type { NormalizedStore } from '@/commerce/records/store';
import { BulletList } from '@/components/BulletList';
import { ReadState } from '@/components/ReadState/ReadState';
import { keys, string } from '@/foundation/i18n/i18n';
import type { TranslationKey } from '@/foundation/i18n/types';
import { sectionStyles } from '@/screens/OrderReview/sectionStyles';

const INSTRUCTIONS = [
  'We will email you as soon as your order is available for pick up.',
  'Credit card orders will be authorized at purchase and charged when your order has been picked up.',
  'At pick up, you will need to present your order confirmation email with your order number and a valid photo ID.',
  'If your order is not picked up within a week, it will be cancelled and you will not be charged.',
];
const CURBSIDE =
  'Please call the store at least 30 minutes before your arrival to arrange for curbside pickup.';
const SOMEONE_ELSE =
  'Please have them present your order confirmation email with your order number and a valid photo ID.';

const headings = keys.orderReviewComponent.pickUpInfo;

/**
 * City "New York", state "NY" and postal code "10011" give "New York, NY 10011". The defaults
 * replace undefined only, and keep that word out of the row.
 */
const combineCityStateZip = ({ city = '', stateCode = '', postalCode = '' }: NormalizedStore['address']) =>
  `${city}, ${stateCode} ${postalCode}`;

/**
 * Compacting drops an absent name, street or phone, so that no blank row is drawn. PickUpInfo uses
 * each row's text as its React key, so the rows have to differ from one another.
 */
const generatePickUpLocationInfo = ({ name, address, phone }: NormalizedStore) =>
  compact([name, address.address1, combineCityStateZip(address), phone]);

function Topic({ heading, children }: PropsWithChildren<{ heading: TranslationKey }>) {
  return (
    <View>
      <Text role="heading" style={sectionStyles.heading}>
        {string(heading)}
      </Text>
      {children}
    </View>
  );
}

/**
 * An order without a store arrives here as the empty string, which disables the query. No request
 * is made then, and the data stays undefined.
 */
const usePickUpStore = (storeId = '') =>
  useQuery({
    queryKey: ['store', storeId],
    queryFn: () => commerceDataSource.getStoreDetails(storeId),
    enabled: storeId !== '',
  });

/** How, where and when to collect the order. */
export function PickUpInfo({ order }: { order: PlacedOrder }) {
  // The whole query result is kept, not just its data: ReadState needs it for the location, while
  // the hours look at the data directly and leave their row out until it has a value.
  const read = usePickUpStore(order.pickup?.storeId);

  return (
    <View style={styles.topics}>
      <Topic heading={headings.info}>
        <BulletList items={INSTRUCTIONS} textStyle={sectionStyles.text} style={styles.list} />
      </Topic>
      <Topic heading={headings.location}>
        <ReadState read={read} ghost={null}>
          {(store) =>
            generatePickUpLocationInfo(store).map((row) => (
              <Text key={row} style={sectionStyles.text}>
                {row}
              </Text>
            ))
          }
        </ReadState>
      </Topic>
      <Topic heading={headings.hours}>
        {!!read.data?.openHours && <Text style={sectionStyles.text}>{read.data.openHours}</Text>}
      </Topic>
      <Topic heading={headings.curbside}>
        <Text style={sectionStyles.text}>{CURBSIDE}</Text>
      </Topic>
      <Topic heading={headings.elseOrder}>
        <Text style={sectionStyles.text}>{SOMEONE_ELSE}</Text>
      </Topic>
    </View>
  );
}

const styles = StyleSheet.create({
  topics: { gap: 26, paddingBottom: 32 },
  list: { gap: 6 },
});
