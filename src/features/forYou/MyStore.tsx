import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { OpenTime } from '@/features/stores/OpenTime';
import { storeStyles } from '@/features/stores/storeStyles';
import { toStoreDetails, toStores } from '@/foundation/destinations/stores';
import { keys, string } from '@/foundation/i18n/i18n';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { useAppSelector } from '@/state/hooks';
import { savedStoreSelector } from '@/state/selectors/bopis';
import { CARD_GAP, CardButton, CardLink, type CustomCardProps } from './cardParts';

const texts = keys.forYou.savedStore;

/** The shopper's saved store, or the invitation to save one. */
export const MyStore = memo(function MyStore({ options }: CustomCardProps) {
  const navigator = useNavigator();
  const store = useAppSelector(savedStoreSelector);
  const color = options?.headerColor;
  const tint = !!color && { color };
  const findStore = () => navigator.open(...toStores());

  return (
    <View testID="my-store" style={styles.card}>
      <Text style={[storeStyles.heading, tint]}>{string(texts.subtitle)}</Text>
      <Text role="heading" style={[storeStyles.largeTitle, styles.name, tint]}>
        {store ? store.name : string(texts.title)}
      </Text>
      {store ? (
        <>
          {store.radius ? (
            <Text style={[storeStyles.text, tint]}>{string(texts.radius, { value: store.radius })}</Text>
          ) : null}
          <OpenTime
            time={store.openTime}
            wording={(value) => string(texts.openTime, { value })}
            style={tint}
          />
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
      ) : (
        <>
          <Text style={[storeStyles.text, tint]}>{string(texts.description)}</Text>
          <CardButton
            text={string(texts.button)}
            color={color}
            handleOnPress={findStore}
            style={styles.action}
          />
        </>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  card: { marginHorizontal: 20, marginBottom: CARD_GAP },
  name: { marginBottom: 6 },
  action: { marginTop: 24 },
  links: { flexDirection: 'row', justifyContent: 'space-between' },
});
