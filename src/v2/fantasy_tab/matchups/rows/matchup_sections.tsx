import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import type { RosterSlotEntry } from '@/rules/lineup';
import { LoadingView } from '@/ui/feedback';
import { useTimeout } from '@/ui/hooks';
import { InTurn, PAINTED_APART } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { type Lineup, pairRows, type RowPair, type SectionName } from './pair_rows';

interface MatchupSectionsProps<Item> {
  left: Lineup<Item>;
  right?: Lineup<Item>;
  renderRow: (pair: RowPair<Item>, section: SectionName) => ReactNode;
  /** Stands beside the title of the starters. */
  weekSelector?: ReactNode;
  /** Lies over the first of them. */
  hint?: ReactNode;
  /** The rows aren't ready to be seen. */
  isAwaited?: boolean;
}

const SECTIONS = ['starters', 'bench', 'reserve', 'taxi'] as const;

/** So that the screen shows at once, only the rows that fill it are built until then. */
const INIT_LOAD = 500;

/** Two lineups side by side: starters, bench, reserve and taxi squad, as far as there are any. */
export function MatchupSections<Item extends RosterSlotEntry>(props: MatchupSectionsProps<Item>) {
  const { left, right, renderRow, weekSelector, hint, isAwaited } = props;
  const styles = themed.useThemedStyles();
  const firstRows = useAppSelector(({ device }) => (device.isSmallScreen ? 5 : 7));
  const [initLoad, setInitLoad] = useState(true);
  useTimeout(() => setInitLoad(false), INIT_LOAD);

  const renderSection = (section: SectionName) => {
    const isFirst = section === 'starters';
    const pairs = pairRows(section, left[section], right?.[section]);
    if (!isFirst && (initLoad || isAwaited || pairs.length === 0)) return null;
    return (
      <View key={section}>
        <InTurn isUrgent={isFirst}>
          <View style={styles.heading}>
            <AppText role="heading" style={styles.title}>
              {localize(KEYS.roster[section])}
            </AppText>
            {isFirst && weekSelector}
          </View>
        </InTurn>
        <View>
          {!isAwaited &&
            (initLoad ? pairs.slice(0, firstRows) : pairs).map((pair) => (
              <InTurn key={pair.index}>{renderRow(pair, section)}</InTurn>
            ))}
          {isFirst && !initLoad && !isAwaited && hint}
        </View>
      </View>
    );
  };

  return (
    <>
      {SECTIONS.map(renderSection)}
      {(initLoad || isAwaited) && (
        <InTurn>
          <LoadingView />
        </InTurn>
      )}
    </>
  );
}

interface FacingRowProps {
  left: ReactNode;
  right: ReactNode;
  /** The slot's badge. */
  children: ReactNode;
  /** For tall halves: the badge stands in a first line of this height, and they meet below it. */
  badgeLine?: number;
}

/** Two halves of one width, whatever stands in them. */
export function FacingRow({ left, right, children, badgeLine }: FacingRowProps) {
  const styles = themed.useThemedStyles();
  return (
    <View style={[styles.row, !!badgeLine && styles.tall]}>
      <View style={styles.half}>{left}</View>
      {badgeLine ? (
        <View style={[styles.badgeOnTop, { height: badgeLine }]}>
          <View>{children}</View>
        </View>
      ) : (
        <View style={styles.badge}>{children}</View>
      )}
      <View style={styles.half}>{right}</View>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  heading: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 12,
  },
  title: { ...Fonts.Styles.Subhead, color: theme.primaryText },
  row: {
    ...PAINTED_APART,
    minHeight: 62,
    flexDirection: 'row',
    marginBottom: 2,
    paddingHorizontal: 4,
    backgroundColor: theme.backgroundDark,
  },
  tall: { gap: 8, marginBottom: 8, paddingHorizontal: 8 },
  half: { flex: 1, minWidth: 0, flexDirection: 'row' },
  badge: { justifyContent: 'center', paddingHorizontal: 2 },
  badgeOnTop: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
}));
