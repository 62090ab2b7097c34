import { type NavigationState, useIsFocused } from '@react-navigation/native';
import { createContext, type ReactElement, type ReactNode, useContext } from 'react';
import { RestingStore } from '@/core/store';
import { FocusArea } from './focus_area';

interface LayoutProps {
  state: NavigationState;
  descriptors: Record<string, { options: object }>;
  children: ReactNode;
}

interface ScreenLayoutProps {
  route: { key: string; name: string };
  children: ReactNode;
}

interface Unseen {
  /** Of the nearest navigator's routes that nobody can see. */
  keys: readonly string[];
  /** They went at once: a card still shows while another one slides over it. */
  areGone?: boolean;
}

const OutOfSight = createContext<Unseen>({ keys: [] });

function findOutOfSight({ state: { type, routes, index }, descriptors }: LayoutProps): Unseen {
  const keys = routes.map(({ key }) => key);
  if (type === 'tab')
    return { keys: keys.filter((_, position) => position !== index), areGone: true };
  const cover = keys.findLastIndex((key, position) => {
    const { presentation } = descriptors[key].options as { presentation?: string };
    return position <= index && presentation !== 'transparentModal';
  });
  return { keys: keys.slice(0, Math.max(cover, 0)) };
}

function WatchedScreen({ route, children }: ScreenLayoutProps) {
  const { keys, areGone } = useContext(OutOfSight);
  const isOutOfSight = keys.includes(route.key);
  return (
    <FocusArea
      isActive={useIsFocused()}
      isGone={areGone && isOutOfSight}
      testID={`route:${route.name}`}
    >
      <RestingStore isResting={isOutOfSight}>{children}</RestingStore>
    </FocusArea>
  );
}

const screenLayout = ({ route, children }: ScreenLayoutProps) => (
  <WatchedScreen route={route}>{children}</WatchedScreen>
);

/**
 * Props for every stack and tab navigator. A screen out of sight is not redrawn by the store, though
 * its effects go on and it hears the message bus; and only the screen in front takes the focus.
 */
export function watchSight<Props extends LayoutProps>(ownLayout?: (props: Props) => ReactElement) {
  const layout = (props: Props) => (
    <OutOfSight value={findOutOfSight(props)}>{ownLayout?.(props) ?? props.children}</OutOfSight>
  );
  return { layout, screenLayout };
}
