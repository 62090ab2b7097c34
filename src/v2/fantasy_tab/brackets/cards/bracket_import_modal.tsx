import { StyleSheet, View } from 'react-native';
import {
  type RootState,
  useAppDispatch,
  useAppSelector,
  useAppSelectorDeepEqual,
} from '@/core/store';
import {
  cloneTournamentPicks,
  getLeagueRosters,
  getTournamentPicks,
  getUserRosterIds,
} from '@/state/league';
import { Avatar } from '@/ui/avatars';
import { DragScrollView } from '@/ui/drag';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import { useLoadWhenMissing, useSending } from '@/ui/hooks';
import { SettingsMenuItem } from '@/ui/settings';
import { SheetCard } from '@/ui/sheets';
import { counted } from '@/utils/text';
import { getEntryName } from '../entry_name';

interface Tournament {
  sport: string;
  seasonType: string;
  season: string;
}

interface BracketImportModalProps extends Tournament {
  /** The pool and the entry that the picks go to. */
  leagueId: string;
  rosterId: number;
  onClose: () => void;
}

const listOtherPools = ({ league }: RootState, leagueId: string, of: Tournament) =>
  Object.values(league.leaguesMap).filter(
    (pool) =>
      pool.league_id !== leagueId &&
      pool.sport === of.sport &&
      pool.season === of.season &&
      pool.season_type === of.seasonType,
  );

/** The user's entries in other pools that have picks. */
const listSources = (state: RootState, leagueId: string, of: Tournament) =>
  listOtherPools(state, leagueId, of).flatMap((pool) => {
    const poolId = pool.league_id;
    const { rostersInLeagueMap, tournamentPicksInLeague } = state.league;
    return getUserRosterIds(state, poolId, state.auth.user?.user_id).flatMap((rosterId) => {
      const picked = Object.keys(tournamentPicksInLeague[poolId]?.[rosterId] ?? {}).length;
      const entry = rostersInLeagueMap[poolId]?.[rosterId];
      const name = getEntryName(entry, (pool.settings.max_rosters || 1) === 1);
      return picked > 0
        ? [{ poolId, pool: pool.name, avatar: pool.avatar, rosterId, name, picked }]
        : [];
    });
  });

/** Fills an entry with the picks of one that the user has in another pool of the same tournament. */
export function BracketImportModal(props: BracketImportModalProps) {
  const { leagueId, rosterId, onClose, ...tournament } = props;
  const dispatch = useAppDispatch();
  const poolIds = useAppSelectorDeepEqual((state) =>
    listOtherPools(state, leagueId, tournament).map((pool) => pool.league_id),
  );
  const sources = useAppSelectorDeepEqual((state) => listSources(state, leagueId, tournament));
  const hasPicks = useAppSelector(
    ({ league }) =>
      Object.keys(league.tournamentPicksInLeague[leagueId]?.[rosterId] ?? {}).length > 0,
  );
  const { loading, hasFailed, retry } = useLoadWhenMissing(`other brackets/${poolIds}`, (send) =>
    Promise.all(
      poolIds.map(async (poolId) => {
        const rosters = await send(getLeagueRosters(poolId));
        const ownIds = send((_, getState) =>
          getUserRosterIds(getState(), poolId, getState().auth.user?.user_id),
        );
        return [
          rosters,
          ...(await Promise.all(ownIds.map((id) => send(getTournamentPicks(poolId, id))))),
        ];
      }),
    ),
  );
  const { send } = useSending();

  const importFrom = (source: (typeof sources)[number]) =>
    send({
      ask: hasPicks
        ? {
            title: 'Replace your picks?',
            message: `This bracket gets the picks of "${source.name}".`,
            confirm: 'Replace',
          }
        : undefined,
      request: () =>
        dispatch(cloneTournamentPicks(source.poolId, source.rosterId, rosterId, leagueId)),
      onSuccess: onClose,
      toast: { icon: 'success', text: 'Bracket imported' },
    });

  return (
    <SheetCard onClose={onClose} title="Import bracket">
      <View style={styles.list}>
        {sources.length > 0 ? (
          <DragScrollView>
            {sources.map((source, index) => (
              <SettingsMenuItem
                description={`${source.pool} · ${counted(source.picked, 'pick')}`}
                index={index}
                key={`${source.poolId}/${source.rosterId}`}
                onPress={() => importFrom(source)}
                picture={<Avatar avatar={source.avatar} displayName={source.pool} width={40} />}
                title={source.name}
              />
            ))}
          </DragScrollView>
        ) : loading ? (
          <LoadingView />
        ) : hasFailed ? (
          <FailedView onRetry={retry} />
        ) : (
          <EmptyView
            icon="download"
            message="Your brackets in other pools of this tournament have no picks yet."
            title="Nothing to import"
          />
        )}
      </View>
    </SheetCard>
  );
}

// The sheet keeps its height while they load.
const styles = StyleSheet.create({ list: { flexShrink: 1, minHeight: 322 } });
