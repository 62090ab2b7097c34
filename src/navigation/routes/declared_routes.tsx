/*
 * Turns tables of routes into stack screens, and single entries into sheets. A row that has
 * screens of its own is drawn as another stack, which renders its table the same way, so tables
 * can nest to any depth; other rows load their code through a lazy view. Each screen or sheet gets
 * a boundary outside and its accent inside that, so both also surround the frame shown when
 * loading fails.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { type ComponentType, Fragment, type ReactNode } from 'react';
import { SheetCard } from '@/ui/sheets';
import { useAppTheme } from '@/ui/theme';
import { ModalBoundary, ScreenBoundary } from '../crash/screen_boundary';
import { AutoBackButton } from '../headers/header_buttons';
import { PlainHeader } from '../headers/plain_header';
import { watchSight } from '../sight/watch_sight';
import { AccentOfParams } from './accent_of_params';
import { CardEdges } from './card_edges';
import { LazyView } from './lazy_screen';
import type { ModalEntry, RouteTable, StackEntry } from './screen_interface';
import { getSubject } from './subject';

/**
 * Created once for the module: a stack made during render would be a new component type each time
 * and would remount its screens.
 */
export const Stack = createStackNavigator();

/** A table's routes, as children of a `Stack.Navigator`. */
export function renderRoutes(
  table: RouteTable,
  Frame: ComponentType<{ children: ReactNode }> = Fragment,
): ReactNode {
  return Object.entries(table).map(([name, entry]) => {
    // These two settings belong to the table, not to the navigator, so they are taken out before
    // the rest goes to the screen as options.
    const { fillsTablet: _, identity, ...options } = entry.options ?? {};
    // A stack's params are for the screens in it.
    const getId =
      'screens' in entry
        ? undefined
        : (route: { params?: object }) => getSubject(route.params, identity);
    return (
      <Stack.Screen getId={getId} key={name} name={name} options={options}>
        {({ route, navigation }) => (
          <ScreenBoundary navigation={navigation} params={route.params}>
            <AccentOfParams params={route.params}>
              <Frame>
                {'screens' in entry ? (
                  <DeclaredStack {...entry} />
                ) : (
                  <LazyView
                    exportName={entry.exportName ?? name}
                    frame={(failure) => (
                      <>
                        {navigation.canGoBack() && (
                          <PlainHeader leftContent={<AutoBackButton navigation={navigation} />} />
                        )}
                        {failure}
                      </>
                    )}
                    module={entry.module}
                    props={route.params}
                  />
                )}
              </Frame>
            </AccentOfParams>
          </ScreenBoundary>
        )}
      </Stack.Screen>
    );
  });
}

/** A stack of the screens of a table. Without `first` it starts on the table's first row. */
export function DeclaredStack({
  first,
  screens,
  options,
}: Omit<StackEntry, 'first'> & { first?: string }) {
  'use no memo'; // The table's hook has another name here, so its call would be remembered and left out.
  const { backgroundBase } = useAppTheme();
  const { Navigator, screenOptions, useNavigator: readNavigator } = options ?? {};
  // The optional hook runs before the early return below, so hook order holds as long as an entry
  // keeps or lacks it for good. Its layout is taken out because the sight watcher receives it,
  // instead of the navigator directly.
  const { layout, ...navigator } = readNavigator?.() ?? {};
  // A navigator of the entry's own gets the routes alone: the first route, the default options,
  // the sight watcher and the card edges don't reach it.
  if (Navigator) return <Navigator>{renderRoutes(screens)}</Navigator>;
  const sight = watchSight(layout);
  // Later props win here. Screen options from the hook would replace the whole object above, not
  // merge with it, and the screen layout comes last so that it can wrap the children in card edges
  // before the watcher's own layout runs.
  return (
    <Stack.Navigator
      initialRouteName={first}
      screenOptions={{
        headerShown: false,
        cardStyle: { flex: 1, backgroundColor: backgroundBase },
        ...screenOptions,
      }}
      {...navigator}
      {...sight}
      screenLayout={({ children, ...screen }) =>
        sight.screenLayout({
          ...screen,
          children: <CardEdges options={screen.options}>{children}</CardEdges>,
        })
      }
    >
      {renderRoutes(screens)}
    </Stack.Navigator>
  );
}

interface DeclaredModalProps {
  entry: ModalEntry;
  /**
   * The close callback goes to the boundary, the failure frame and the sheet itself, so each of
   * them can close it. The same object is also read as params for the accent, so a sport or league
   * id in it colours the sheet.
   */
  props: { onClose: () => void };
}

export function DeclaredModal({ entry, props }: DeclaredModalProps) {
  return (
    <ModalBoundary onClose={props.onClose}>
      <AccentOfParams params={props}>
        <LazyView
          exportName={entry.exportName}
          frame={(failure) => <SheetCard onClose={props.onClose}>{failure}</SheetCard>}
          module={entry.module}
          props={props}
        />
      </AccentOfParams>
    </ModalBoundary>
  );
}
