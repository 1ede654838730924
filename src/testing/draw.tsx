/*
 * Draws a single component or hook inside the app's real providers and a small navigator. The app
 * is started first, because the providers need its store and client; the result is returned once
 * everything has settled.
 */
import { type NavigationAction, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render, renderHook } from '@testing-library/react-native';
import { Profiler, type PropsWithChildren, type ReactElement, useEffect, useState } from 'react';
import { Pyramid } from '@/app/Pyramid';
import { navigationRef } from '@/services/navigation/navigationRef';
import { countDrawing, settled } from './settled';
import { type Start, startApp } from './startApp';

type App = Awaited<ReturnType<typeof startApp>>;

export function Providers({ app, children }: PropsWithChildren<{ app: App }>) {
  // Reports each drawing to `countDrawing`, which sits beside `settled`.
  return (
    <Profiler id="app" onRender={countDrawing}>
      <Pyramid store={app.store} apolloClient={app.client}>
        {children}
      </Pyramid>
    </Profiler>
  );
}

const Stack = createNativeStackNavigator();
const Nothing = () => null;
/**
 * Undefined for an action that names no route, such as going back.
 */
const routeOf = ({ payload }: NavigationAction) => (payload as { name?: string } | undefined)?.name;

/** The only screen of a stack. A route that it opens is added, empty, so that `currentRoute` tells of it. */
function OnlyScreen({ children }: PropsWithChildren) {
  const [opened, setOpened] = useState<NavigationAction[]>([]);
  const names = opened.map(routeOf);
  useEffect(() => {
    const last = opened.at(-1);
    // Sends the action again now that its screen exists. The microtask lets the current round of
    // effects finish first.
    if (last) queueMicrotask(() => navigationRef.dispatch(last));
  }, [opened]);
  const add = (action: NavigationAction) => {
    // A name is added once, since a navigator refuses two screens of the same name. Actions
    // without a name are ignored.
    if (routeOf(action) && !names.includes(routeOf(action))) setOpened([...opened, action]);
  };
  return (
    <NavigationContainer ref={navigationRef} onUnhandledAction={add}>
      <Stack.Navigator>
        <Stack.Screen name="Drawn">{() => children}</Stack.Screen>
        {names.map((name = '') => (
          <Stack.Screen key={name} name={name} component={Nothing} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}

/**
 * Made once for each drawing, so that a rerender meets the same wrapper component and keeps the
 * state below it.
 */
const wrapperFor =
  (app: App) =>
  ({ children }: PropsWithChildren) => (
    <Providers app={app}>
      <OnlyScreen>{children}</OnlyScreen>
    </Providers>
  );

/** Draws one component within all that a screen can count on. */
export async function draw(element: ReactElement, start?: Start) {
  const app = await startApp(start);
  const { rerender, unmount } = await render(element, { wrapper: wrapperFor(app) });
  await settled();
  return { ...app, rerender, unmount };
}

export async function drawHook<Result>(useResult: () => Result, start?: Start) {
  const app = await startApp(start);
  const hook = await renderHook(useResult, { wrapper: wrapperFor(app) });
  await settled();
  return { ...app, ...hook };
}
