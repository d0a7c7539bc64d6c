/*
 * Registers a small React Native app in which the Shop tab leads, by one press, to a list of 30
 * tiles in two columns. Its data is made in place: the store holds an empty object, and one
 * picture embedded as a data URI serves each tile, so drawing the list waits for no server.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';
import { FlashList } from '@shopify/flash-list';
import { range } from 'es-toolkit/math/range';
import { Image } from 'expo-image';
import { Pressable, Text, View } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { registerRoot } from '@/platform/registerRoot';

const Tabs = createBottomTabNavigator();
const Stack = createNativeStackNavigator();
/**
 * The reducer ignores both state and action, so dispatching changes nothing; it exists because
 * Provider requires a store.
 */
const store = legacy_createStore(() => ({}));
/**
 * Gives 0 to 29, which at two columns makes 15 rows.
 */
const products = range(30);
const picture = { uri: 'data:image/gif;base64,R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw==' };

const Home = () => <Text>Home</Text>;

const Shop = ({ navigation }: NativeStackScreenProps<ParamListBase>) => (
  <Pressable role="button" onPress={() => navigation.push('Listing')}>
    <Text>Polo Shirts</Text>
  </Pressable>
);

/**
 * The fixed heights give a tile its full size before its picture has decoded: 15 rows of 360 make
 * a list 5400 high.
 */
const Tile = ({ item }: { item: number }) => (
  <View role="button" aria-label={`Item ${item}`} style={{ height: 360 }}>
    <Image style={{ height: 240 }} source={picture} />
    <Text>Item {item}</Text>
    <Text>$10</Text>
  </View>
);

const Listing = () => <FlashList data={products} numColumns={2} renderItem={Tile} />;

const ShopStack = () => (
  <Stack.Navigator>
    <Stack.Screen name="Root" component={Shop} />
    <Stack.Screen name="Listing" component={Listing} />
  </Stack.Navigator>
);

/** Two tabs and a bare list, with the usual libraries. The benchmark measures the app beside it. */
const EmptyApp = () => (
  <Provider store={store}>
    <NavigationContainer>
      <Tabs.Navigator screenOptions={{ headerShown: false }}>
        <Tabs.Screen name="Home" component={Home} />
        <Tabs.Screen name="Shop" component={ShopStack} options={{ tabBarAccessibilityLabel: 'Shop' }} />
      </Tabs.Navigator>
    </NavigationContainer>
  </Provider>
);

registerRoot(EmptyApp);
