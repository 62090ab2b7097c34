/*
 * Lays out one `TabPill` per route in a scrollable row, and hands each the whole bar, from which
 * the pill works out by itself whether it is selected.
 */
import { createThemedStyleSheet } from '../../theme';
import type { TabBarProps } from '../types';
import { TabList } from './bar_parts';
import { TabPill } from './tab_pill';

/** Each tab as a pill of its own. */
export function PillTabBar(bar: TabBarProps) {
  const styles = themed.useThemedStyles();
  return (
    <TabList scrollable style={styles.bar}>
      {bar.navigationState.routes.map((route) => (
        <TabPill bar={bar} key={route.key} route={route} />
      ))}
    </TabList>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  bar: { gap: 8, paddingHorizontal: 16, paddingVertical: 8, backgroundColor: theme.backgroundBase },
}));
