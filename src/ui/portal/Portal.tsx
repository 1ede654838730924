import { NavigationContext } from '@react-navigation/native';
import {
  createContext,
  Fragment,
  type PropsWithChildren,
  type ReactNode,
  useContext,
  useId,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { emitter } from '@/platform/native/emitter';
import { ModalProvider } from '../modal/ModalContext';
import { useIsInFront } from '../navigation/useIsInFront';
import { ErrorBoundary } from '../screen/ErrorBoundary';

/** What the portals of one host show, in the order in which they appeared. */
class Layers {
  private content: ReadonlyMap<string, ReactNode> = new Map();
  private readonly changes = emitter<void>();

  show(id: string, node: ReactNode) {
    this.replace(new Map(this.content).set(id, node));
  }

  remove(id: string) {
    const content = new Map(this.content);
    content.delete(id);
    this.replace(content);
  }

  readonly current = () => this.content;

  readonly subscribe = this.changes.listen;

  private replace(content: ReadonlyMap<string, ReactNode>) {
    this.content = content;
    this.changes.emit();
  }
}

const HostLayers = createContext<Layers | undefined>(undefined);

/** Shows the content of the portals below it above everything else below it. */
export function PortalHost({ children }: PropsWithChildren) {
  const [layers] = useState(() => new Layers());
  return (
    <HostLayers value={layers}>
      <ModalProvider>
        <View style={styles.host}>
          {children}
          <Outlet layers={layers} />
        </View>
      </ModalProvider>
    </HostLayers>
  );
}

function Outlet({ layers }: { layers: Layers }) {
  const content = useSyncExternalStore(layers.subscribe, layers.current, layers.current);
  return [...content].map(([id, node]) => <Fragment key={id}>{node}</Fragment>);
}

/** Whatever opens another screen, a layer doesn't cover it: it waits for the return to its own. */
function Layer({ children }: PropsWithChildren) {
  const isInFront = useIsInFront();
  return <View style={[StyleSheet.absoluteFill, styles.layer, !isInFront && styles.hidden]}>{children}</View>;
}

/**
 * Draws its children at the nearest host, with the contexts that hold there but for the screen, which stays their own;
 * in place where there is no host. What can't be drawn there fails here, so that it takes its own screen away and not the
 * host's.
 */
export function Portal({ children }: PropsWithChildren) {
  const layers = useContext(HostLayers);
  const screen = useContext(NavigationContext);
  const id = useId();
  const [failure, setFailure] = useState<{ error: unknown }>();
  useLayoutEffect(() =>
    layers?.show(
      id,
      <NavigationContext value={screen}>
        <Layer>
          <ErrorBoundary failure={() => null} onError={(error) => setFailure({ error })}>
            {children}
          </ErrorBoundary>
        </Layer>
      </NavigationContext>,
    ),
  );
  useLayoutEffect(() => () => layers?.remove(id), [layers, id]);
  if (failure) throw failure.error;
  return layers ? null : children;
}

const styles = StyleSheet.create({
  host: { flex: 1 },
  layer: { pointerEvents: 'box-none' },
  hidden: { display: 'none' },
});
