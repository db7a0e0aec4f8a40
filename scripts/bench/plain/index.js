import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';
import { useEffect, useState } from 'react';
import { FlatList, Image, StyleSheet, Text, View } from 'react-native';

/** Asks one after another what the shop's app asks, and gives the last answer: the orders. */
async function fetchOrders() {
  let answer;
  for (const { url, ...request } of window.__REQUESTS__) answer = await (await fetch(url, request)).json();
  return answer.result.items;
}

function Order({ order, index }) {
  return (
    <View style={styles.order} testID={`order_row_${index}`}>
      <Image source={{ uri: order.photo }} style={styles.picture} />
      <View>
        <Text>{order.id}</Text>
        <Text>{order.plain_address}</Text>
      </View>
    </View>
  );
}

function Orders() {
  const [orders, setOrders] = useState([]);
  useEffect(() => {
    fetchOrders().then(setOrders);
  }, []);
  return (
    <FlatList
      data={orders}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item, index }) => <Order order={item} index={index} />}
    />
  );
}

const Other = () => <Text>Nothing here</Text>;

const Tabs = createBottomTabNavigator();
const Stack = createNativeStackNavigator();

const Shop = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="Orders" component={Orders} />
    <Tabs.Screen name="Chats" component={Other} />
    <Tabs.Screen name="Products" component={Other} />
    <Tabs.Screen name="Progress" component={Other} />
    <Tabs.Screen name="Menu" component={Other} />
  </Tabs.Navigator>
);

const App = () => (
  <NavigationContainer>
    <Stack.Navigator>
      <Stack.Screen name="Shop" component={Shop} options={{ headerShown: false }} />
      <Stack.Screen name="Order" component={Other} />
    </Stack.Navigator>
  </NavigationContainer>
);

const styles = StyleSheet.create({
  order: { flexDirection: 'row', height: 96, padding: 8, gap: 8 },
  picture: { width: 80, height: 80 },
});

registerRootComponent(App);
