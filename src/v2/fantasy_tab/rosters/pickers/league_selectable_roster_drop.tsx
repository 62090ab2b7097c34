import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { showToast } from '@/core/message_bus';
import { useAppDispatch, useAppSelector, useAppSelectorShallowEqual } from '@/core/store';
import { objectToDrop } from '@/features/waivers/roster_action/objections';
import { hasStarted } from '@/rules/games';
import {
  BENCH,
  checkIsBeforeSeason,
  checkIsKeeperOrDynastyLeague,
  isHeldByGame,
} from '@/rules/league';
import { getUserRosterId, type League } from '@/state/league';
import type { Player } from '@/state/player';
import { EmptyView } from '@/ui/feedback';
import { useAppWindowDimensions, useReportLoading } from '@/ui/hooks';
import { InTurn, ShownOnceLoaded } from '@/ui/layout';
import { OptionPressable } from '@/ui/options';
import { useLeagueWeek } from '../../matchups/weeks/use_league_week';
import { getPlayerGame } from '../player_week';
import { RosterListItem } from '../roster_list_item';
import { RosterSection } from '../roster_section';
import {
  createRosterSectionsSelector,
  type RosterSections,
  type RosterSlotItem,
} from '../roster_sections';

interface LeagueSelectableRosterDropProps {
  leagueId: string;
  userId: string;
  week: number;
  /** Refuses whoever is not on the bench and has played this week. */
  disablePlayedPlayers?: boolean;
  onChange: (playerIds: string[], players: Player[]) => void;
  /** Hears how far down the bench begins, from which most are dropped, just before the list shows. */
  onBuilt?: (benchTop: number) => void;
}

/** On a narrower phone the mark of the choice would cut the names short. */
const WIDTH_FOR_POINTS = 390;

type Row = RosterSlotItem & { player: Player };

function listDroppable(league?: League, sections?: RosterSections) {
  if (!league || !sections) return [];
  if (checkIsBeforeSeason(league) && !checkIsKeeperOrDynastyLeague(league)) return [];
  const { starters, bench, reserve, taxi } = sections;
  // Best ball has no lineup to set, so whoever doesn't start is on the bench.
  const benched = [...reserve, ...taxi].map((item) => ({ ...item, slotPosition: BENCH }));
  const lists: Record<string, readonly RosterSlotItem[]> = league.settings.best_ball
    ? { STARTERS: starters, BENCH: [...bench, ...benched] }
    : { STARTERS: starters, BENCH: bench, 'INJURED RESERVE': reserve, 'Taxi Squad': taxi };
  return Object.entries(lists)
    .map(([title, items]) => ({ title, rows: items.filter((item): item is Row => !!item.player) }))
    .filter(({ rows }) => rows.length > 0);
}

function Told({ onBuilt }: { onBuilt: () => void }) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useEffect(onBuilt, []);
  return null;
}

/** Holds a `ShownOnceLoaded` list back until all rows before it are built, with the lines that they grow by. */
function LastPiece({ isAwaited, onBuilt }: { isAwaited: boolean; onBuilt: () => void }) {
  const [isBuilt, setIsBuilt] = useState(false);
  const isHeldBack = useReportLoading(!isBuilt);
  const end = () => {
    // After its time limit the list shows, and no longer moves under the finger.
    if (isHeldBack) onBuilt();
    setIsBuilt(true);
  };
  return <InTurn>{!isAwaited && <Told onBuilt={end} />}</InTurn>;
}

/** A user's team, from which any number of players are chosen to be dropped. */
export function LeagueSelectableRosterDrop(props: LeagueSelectableRosterDropProps) {
  const { leagueId, userId, week, disablePlayedPlayers, onChange } = props;
  const dispatch = useAppDispatch();
  const league = useAppSelector((state) => state.league.leaguesMap[leagueId]);
  const rosterId = useAppSelector((state) => getUserRosterId(state, leagueId, userId) ?? 0);
  const team = { leagueId, rosterId, week, useRoster: true };
  const [selectSections] = useState(createRosterSectionsSelector);
  const lists = listDroppable(
    league,
    useAppSelector((state) => selectSections(state, team)),
  );
  // Of a basketball player's games, only the one that counts holds him.
  const playedIds = useAppSelectorShallowEqual((state) =>
    lists
      .flatMap(({ rows }) => rows)
      .filter(({ player }) =>
        hasStarted(getPlayerGame(state, { leagueId, rosterId, week, player })),
      )
      .map(({ playerId }) => playerId),
  );
  const hasWeekChanged = useAppSelector(
    ({ sportInfo }) => (sportInfo[league?.sport]?.leg ?? 0) > (league?.settings.leg ?? 0),
  );
  const [selectedIds, setSelectedIds] = useState<string[]>([]);
  const hasRoomForPoints = useAppWindowDimensions().width >= WIDTH_FOR_POINTS;
  const bench = useRef<View>(null);
  const { isAwaited } = useLeagueWeek(leagueId, week);

  const isRefused = ({ playerId, slotPosition }: Row) =>
    !!disablePlayedPlayers &&
    !hasWeekChanged &&
    isHeldByGame(league, slotPosition === BENCH) &&
    playedIds.includes(playerId);

  const toggle = (pressed: Row) => {
    const { playerId } = pressed;
    const isSelected = selectedIds.includes(playerId);
    const objection = isSelected ? undefined : dispatch(objectToDrop(leagueId, playerId));
    if (objection) return showToast({ icon: 'error', text: objection });
    if (!isSelected && isRefused(pressed)) {
      return showToast({
        icon: 'error',
        text: `You may not drop ${pressed.slotPosition === BENCH ? 'somebody' : 'a starter'} who has already played`,
      });
    }
    const chosen = lists
      .flatMap(({ rows }) => rows)
      .filter((row) =>
        row.playerId === playerId ? !isSelected : selectedIds.includes(row.playerId),
      );
    const ids = chosen.map((row) => row.playerId);
    setSelectedIds(ids);
    onChange(
      ids,
      chosen.map((row) => row.player),
    );
  };

  if (lists.length === 0) return <EmptyView icon="people" title="No players to select..." />;
  const sections = lists.map(({ title, rows }) => (
    <View key={title} ref={title === 'BENCH' ? bench : undefined}>
      <RosterSection title={title}>
        {rows.map((row, index) => {
          const selected = selectedIds.includes(row.playerId);
          return (
            <OptionPressable
              key={row.playerId}
              kind="checkbox"
              onPress={() => toggle(row)}
              selected={selected}
            >
              <RosterListItem
                hasPlayed={isRefused(row)}
                index={index}
                isAllowSelect
                isDisableDailyDraftStats
                isDisablePlayerCard
                isShowPoints={hasRoomForPoints}
                item={row}
                leagueId={leagueId}
                rosterId={rosterId}
                selected={selected}
                week={week}
              />
            </OptionPressable>
          );
        })}
      </RosterSection>
    </View>
  ));
  return (
    <ShownOnceLoaded>
      {sections}
      <LastPiece
        isAwaited={isAwaited}
        // Rows above that have just grown may not have told of it yet.
        onBuilt={() => bench.current?.measure((_x, y) => props.onBuilt?.(y))}
      />
    </ShownOnceLoaded>
  );
}
