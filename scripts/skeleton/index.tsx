// The app's libraries with one screen and nothing else: what `npm run measure` compares the first load with.
import { ApolloClient, gql, HttpLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore, createSlice } from '@reduxjs/toolkit';
import { registerRootComponent } from 'expo';
import { Text, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import Svg, { Path } from 'react-native-svg';
import { Provider } from 'react-redux';

/**
 * With no reducers the state stays `{ ready: true }`; it is there to give the store a reducer,
 * which `configureStore` requires.
 */
const slice = createSlice({ name: 'screen', initialState: { ready: true }, reducers: {} });
const store = configureStore({ reducer: slice.reducer });
const client = new ApolloClient({ cache: new InMemoryCache(), link: new HttpLink({ uri: '/graphql' }) });
/**
 * `gql` parses this as the module loads, so the parser runs at the start. No component here passes
 * it to the client, so it causes no request.
 */
export const document = gql`{ ready }`;
const Stack = createNativeStackNavigator();

/**
 * Draws one shape, a closed square of 24 by 24, so that the SVG library takes part in the first
 * render.
 */
const First = () => (
  <View testID="first-screen">
    <Svg width={24} height={24}>
      <Path d="M0 0h24v24H0z" />
    </Svg>
    <Text>First screen</Text>
  </View>
);

// The navigator stands inside the providers, so its screens can reach the store, the client and
// the safe area.
registerRootComponent(() => (
  <Provider store={store}>
    <ApolloProvider client={client}>
      <SafeAreaProvider>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="First" component={First} />
          </Stack.Navigator>
        </NavigationContainer>
      </SafeAreaProvider>
    </ApolloProvider>
  </Provider>
));
