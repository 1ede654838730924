import {
  createContext,
  type PropsWithChildren,
  type ReactNode,
  useContext,
  useId,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import { StyleSheet, View } from 'react-native';

/** What the portals of one host show, in the order in which they appeared. */
class Layers {
  private content: ReadonlyMap<string, ReactNode> = new Map();
  private readonly listeners = new Set<() => void>();

  show(id: string, node: ReactNode) {
    this.replace(new Map(this.content).set(id, node));
  }

  remove(id: string) {
    const content = new Map(this.content);
    content.delete(id);
    this.replace(content);
  }

  readonly current = () => this.content;

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };

  private replace(content: ReadonlyMap<string, ReactNode>) {
    this.content = content;
    for (const listener of this.listeners) listener();
  }
}

const HostLayers = createContext<Layers | undefined>(undefined);

/** Shows the content of the portals below it above everything else below it. */
export function PortalHost({ children }: PropsWithChildren) {
  const [layers] = useState(() => new Layers());
  return (
    <HostLayers value={layers}>
      <View style={styles.host}>
        {children}
        <Outlet layers={layers} />
      </View>
    </HostLayers>
  );
}

function Outlet({ layers }: { layers: Layers }) {
  const content = useSyncExternalStore(layers.subscribe, layers.current, layers.current);
  return [...content].map(([id, node]) => (
    <View key={id} style={[StyleSheet.absoluteFill, styles.layer]}>
      {node}
    </View>
  ));
}

/** Draws its children at the nearest host, with the contexts that hold there; in place where there is none. */
export function Portal({ children }: PropsWithChildren) {
  const layers = useContext(HostLayers);
  const id = useId();
  useLayoutEffect(() => layers?.show(id, children));
  useLayoutEffect(() => () => layers?.remove(id), [layers, id]);
  return layers ? null : children;
}

const styles = StyleSheet.create({
  host: { flex: 1 },
  layer: { pointerEvents: 'box-none' },
});
