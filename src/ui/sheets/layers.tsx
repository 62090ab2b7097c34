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
} from 'react';

type Layers = ReadonlyMap<string, ReactNode>;

const ChangeLayer = createContext<((id: string, content?: ReactNode) => void) | undefined>(
  undefined,
);
const OpenLayers = createContext<Layers>(new Map());

/** Around the whole app: it collects the layers for the `LayerOutlet` inside it. */
export function LayerProvider({ children }: { children: ReactNode }) {
  const [layers, setLayers] = useState<Layers>(new Map());
  const [change] = useState(() => (id: string, content?: ReactNode) => {
    setLayers((before) => {
      const after = new Map(before);
      if (content) after.set(id, content);
      else after.delete(id);
      return after;
    });
  });
  return (
    <ChangeLayer value={change}>
      <OpenLayers value={layers}>{children}</OpenLayers>
    </ChangeLayer>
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
  const change = use(ChangeLayer);
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);
  const id = useId();
  const [failure, setFailure] = useState<Error>();

  useLayoutEffect(() => {
    change?.(
      id,
      <FailureRelay onFailure={setFailure}>
        <NavigationContext value={navigation}>
          <NavigationRouteContext value={route}>{children}</NavigationRouteContext>
        </NavigationContext>
      </FailureRelay>,
    );
  }, [change, id, navigation, route, children]);
  // A layout effect, which freezing undoes: a covered screen takes its layers with it.
  useLayoutEffect(() => () => change?.(id), [change, id]);

  if (failure) throw failure;
  return change ? null : children;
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
