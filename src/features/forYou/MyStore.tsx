/*
 * Shows the shopper's saved store with its opening time and links, or an invitation to choose one.
 * `ReadState` decides between them: its child runs with the answer of the read, and an answer
 * without a store brings the invitation. Both get the same colour and the same way to the store
 * finder from `MyStore`, so they can't drift apart.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { NormalizedStore } from '@/commerce/records/store';
import { ReadState } from '@/components/ReadState/ReadState';
import { OpenTime } from '@/features/stores/OpenTime';
import { storeStyles } from '@/features/stores/storeStyles';
import { useSavedStore } from '@/features/stores/useSavedStore';
import { toStoreDetails, toStores } from '@/foundation/destinations/stores';
import { keys, string } from '@/foundation/i18n/i18n';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { CARD_GAP, CardButton, CardLink, type CustomCardProps } from './cardParts';

const texts = keys.forYou.savedStore;

/**
 * `!!color` turns a missing or empty colour into `false`, which a style list ignores, so the
 * colour of the shared style stays.
 */
const Title = ({ text, color }: { text: string; color?: string }) => (
  <Text role="heading" style={[storeStyles.largeTitle, styles.name, !!color && { color }]}>
    {text}
  </Text>
);

/**
 * Shared by both faces of the card. `findStore` is the invitation's button in one and the link to
 * change the store in the other.
 */
interface Props {
  color?: string;
  findStore: () => void;
}

const Invitation = ({ color, findStore }: Props) => (
  <>
    <Title text={string(texts.title)} color={color} />
    <Text style={[storeStyles.text, !!color && { color }]}>{string(texts.description)}</Text>
    <CardButton text={string(texts.button)} color={color} handleOnPress={findStore} style={styles.action} />
  </>
);

/**
 * The line for the radius is left out when it is missing or 0. The opening time takes its wording
 * as a function, so the sentence is made only from a value that `OpenTime` supplies; a store
 * closed today shows no "Open today".
 */
function Store({ store, color, findStore }: Props & { store: NormalizedStore }) {
  const navigator = useNavigator();
  // Worked out once for the radius and the opening time. The title and the links take the plain
  // colour and apply it themselves.
  const tint = !!color && { color };
  return (
    <>
      <Title text={store.name} color={color} />
      {store.radius ? (
        <Text style={[storeStyles.text, tint]}>{string(texts.radius, { value: store.radius })}</Text>
      ) : null}
      <OpenTime time={store.openTime} wording={(value) => string(texts.openTime, { value })} style={tint} />
      <View style={[styles.action, styles.links]}>
        <CardLink
          text={string(keys.stores.storeDetails)}
          color={color}
          onPress={() => navigator.open(...toStoreDetails(store.id))}
        />
        <CardLink
          text={string(texts.changeStore)}
          color={color}
          dtActionName={string(keys.dtCustomActions.changeMyStore)}
          onPress={findStore}
        />
      </View>
    </>
  );
}

/** The shopper's saved store, or the invitation to save one. */
export const MyStore = memo(function MyStore({ options }: CustomCardProps) {
  const navigator = useNavigator();
  const color = options?.headerColor;
  // Made anew at each render, which costs little: neither `Store` nor `Invitation` is memoized, so
  // they gain nothing from a stable function.
  const props = { color, findStore: () => navigator.open(...toStores()) };

  // The heading stands outside `ReadState`, so it shows during loading and after a failure too.
  // With a `null` ghost, nothing takes the store's place while it loads.
  return (
    <View testID="my-store" style={styles.card}>
      <Text style={[storeStyles.heading, !!color && { color }]}>{string(texts.subtitle)}</Text>
      <ReadState read={useSavedStore()} ghost={null} color={color}>
        {(store) => (store ? <Store {...props} store={store} /> : <Invitation {...props} />)}
      </ReadState>
    </View>
  );
});

/**
 * `action` gives the invitation's button and the store's row of links the same distance from the
 * text above; `links` only lays out the row.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 20, marginBottom: CARD_GAP },
  name: { marginBottom: 6 },
  action: { marginTop: 24 },
  links: { flexDirection: 'row', justifyContent: 'space-between' },
});
