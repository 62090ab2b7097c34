import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import {
  Component,
  createContext,
  Fragment,
  type ReactNode,
  use,
  useId,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import { AccentSport } from '../theme';
import { LayerOrder } from './layer_order';

type Layers = ReadonlyMap<string, ReactNode>;

interface LayerHost {
  change: (id: string, content?: ReactNode) => void;
  order: LayerOrder;
}

const Host = createContext<LayerHost | undefined>(undefined);
const OpenLayers = createContext<Layers>(new Map());
/** The layer that the caller stands in. */
const SurroundingLayer = createContext<string | undefined>(undefined);
const NO_LAYERS = new LayerOrder();

/** Whose layers open from here, so that the owner can tell them from others in `useIsCovered`. */
export const LayerOwner = createContext<string | undefined>(undefined);

/** Around the whole app: it collects the layers for the `LayerOutlet` inside it. */
export function LayerProvider({ children }: { children: ReactNode }) {
  const [layers, setLayers] = useState<Layers>(new Map());
  const [host] = useState<LayerHost>(() => ({
    order: new LayerOrder(),
    change: (id, content) =>
      setLayers((before) => {
        const after = new Map(before);
        if (content) after.set(id, content);
        else after.delete(id);
        return after;
      }),
  }));
  return (
    <Host value={host}>
      <OpenLayers value={layers}>{children}</OpenLayers>
    </Host>
  );
}

/** Draws the layers, each above those that opened before it. */
export function LayerOutlet() {
  return [...use(OpenLayers)].map(([id, content]) => <Fragment key={id}>{content}</Fragment>);
}

/**
 * Lifts its content out of its screen, to above all navigators and below toasts and alerts; the
 * system's own modal window would hide those. The content keeps the store, the theme and its
 * screen's navigation. Any other context of the screen must be provided again inside.
 */
export function Layer({ children }: { children: ReactNode }) {
  const host = use(Host);
  const owner = use(LayerOwner);
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);
  const accent = use(AccentSport);
  const id = useId();
  const [failure, setFailure] = useState<Error>();

  useLayoutEffect(() => {
    host?.change(
      id,
      <FailureRelay onFailure={setFailure}>
        <SurroundingLayer value={id}>
          <NavigationContext value={navigation}>
            <NavigationRouteContext value={route}>
              <AccentSport value={accent}>{children}</AccentSport>
            </NavigationRouteContext>
          </NavigationContext>
        </SurroundingLayer>
      </FailureRelay>,
    );
  }, [host, id, navigation, route, accent, children]);
  // A layout effect, which freezing undoes: a covered screen takes its layers with it.
  useLayoutEffect(() => {
    const remove = host?.order.add({ id, owner });
    return () => {
      remove?.();
      host?.change(id);
    };
  }, [host, id, owner]);

  if (failure) throw failure;
  return host ? null : children;
}

/** For what is drawn above all layers: while it is open, it covers them. */
export function useCoverLayers(isOpen: boolean): void {
  const host = use(Host);
  const id = useId();
  useLayoutEffect(() => (isOpen ? host?.order.add({ id }) : undefined), [host, id, isOpen]);
}

/** Whether a layer lies over the caller's, or over his screen: one that isn't this owner's. */
export function useIsCovered(owner?: string): boolean {
  const { order } = use(Host) ?? { order: NO_LAYERS };
  const surrounding = use(SurroundingLayer);
  return useSyncExternalStore(order.follow, () => order.isCovered(surrounding, owner));
}

/** Hands what a layer throws back to where it was opened, so that only that screen goes down. */
class FailureRelay extends Component<{ onFailure: (error: Error) => void; children: ReactNode }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: Error) {
    this.props.onFailure(error);
  }

  render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
