import { AnalyticsTracker } from '@/core/analytics';
import { showReasonIfFailed, showToast } from '@/core/message_bus';
import { useAppDispatch, useAppSelector, useAppSelectorShallowEqual } from '@/core/store';
import { useLolSeasons } from '@/features/player_card/lol/lol_seasons';
import { useLolChampions } from '@/features/player_card/lol/use_lol_player';
import { getDefaultHeroesForPosition } from '@/rules/lol';
import { getHeroes, getHeroWeekKey, getMostUsedHeroesByWeek } from '@/state/hero';
import { banChampion, getPickAndBanForUserMatchup, pickChampion } from '@/state/league';
import { getPlayer, getPlayerStats, type Player } from '@/state/player';
import { getAllScores } from '@/state/score';
import { useLoadWhenMissing, useSavedValue } from '@/ui/hooks';
import { useLeagueSport } from '../../hooks';

/** Whose champion is chosen, and for which week. */
export interface ChampionPlace {
  leagueId: string;
  /** A picked champion is for the user's own player, a banned one for the opponent's. */
  playerId: string;
  round: number;
  position: string;
  isPick: boolean;
}

export interface Candidate {
  heroId: string;
  heroName?: string;
}

const FEW = 8;
const REGULAR = 'regular';
const NOBODY: Player = { player_id: '' };

/** The player, his split, and the load of all that speaks for a champion. */
export function useChampionSheet({ leagueId, playerId, round, position }: ChampionPlace) {
  const sport = useLeagueSport(leagueId) ?? '';
  const player = useAppSelector(
    ({ player: { playerInfoMap, playersMap } }) =>
      playerInfoMap[sport]?.[playerId] ?? playersMap[playerId] ?? NOBODY,
  );
  const seasons = useLolSeasons({ sport, leagueId, team: player.team ?? undefined });
  const { shown, previous } = seasons;
  // What it opens with: a split that begins meanwhile doesn't empty the sheet.
  const load = useLoadWhenMissing(
    `champions for ${leagueId} ${playerId} ${round} ${position}`,
    (dispatch) =>
      Promise.all([
        dispatch(getPlayer(sport, playerId)),
        dispatch(getHeroes(sport)),
        ...[shown, previous].flatMap((season) =>
          season
            ? [
                dispatch(getPlayerStats(playerId, sport, season, 'stat', REGULAR)),
                dispatch(getAllScores(sport, REGULAR, season)),
              ]
            : [],
        ),
        ...(round > 1 ? [dispatch(getMostUsedHeroesByWeek(sport, REGULAR, shown, round - 1))] : []),
      ]),
  );
  return { sport, player, season: shown, previousSeason: previous, ...load };
}

/** The user's choice. It is saved at once; a refused one goes back, and the reason shows. */
export function useChampionChoice({ leagueId, round, position, isPick }: ChampionPlace) {
  const dispatch = useAppDispatch();
  const sport = useLeagueSport(leagueId) ?? '';
  const { stored, leg, rosterId } = useAppSelectorShallowEqual((state) => {
    const userId = state.auth.user?.user_id;
    const found = getPickAndBanForUserMatchup(state, leagueId, round, userId, isPick, position);
    const own = isPick ? found.pickRoster : found.banRoster;
    return {
      stored: isPick ? found.pick : found.ban,
      leg: own?.leg ?? 0,
      rosterId: own?.roster_id ?? 0,
    };
  });

  const [choice, save] = useSavedValue(
    stored,
    (heroId = '') => {
      const change = isPick ? pickChampion : banChampion;
      const saved = dispatch(change(leagueId, round, leg, rosterId, position, heroId));
      AnalyticsTracker[isPick ? 'trackPickChampion' : 'trackBanChampion'](sport, 'selected');
      return saved;
    },
    showReasonIfFailed,
  );

  const choose = async ({ heroId, heroName }: Candidate) => {
    if (heroId === choice || !(await save(heroId))) return;
    showToast({ icon: 'success', text: heroName ? `Selected ${heroName}` : 'Done' });
  };
  return [choice, choose] as const;
}

interface Suggested extends Pick<ChampionPlace, 'leagueId' | 'playerId' | 'round' | 'position'> {
  sport: string;
  season: string;
}

/**
 * Suggests what the player has played, the most often first, then what all have played at his
 * position the week before, and if that is little, the usual champions of the position.
 */
export function useCandidates(of: Suggested): readonly Candidate[] {
  const { sport, season, round, position } = of;
  const played = useLolChampions(of);
  const heroes = useAppSelector(({ hero }) => hero.heroesMap[sport]);
  const key = getHeroWeekKey({ sport, season, seasonType: REGULAR, week: round - 1 });
  const mostUsed = useAppSelector(({ hero }) => hero.mostUsedByWeek[key]?.[position]) ?? [];

  const ranked: Candidate[] = [
    ...played.map(({ heroId, heroName }) => ({ heroId, heroName })),
    ...mostUsed.flatMap(({ hero_id: heroId }) => {
      const hero = heroes?.[heroId];
      return hero ? [{ heroId, heroName: hero.name }] : [];
    }),
  ];
  const all = ranked.length < FEW ? [...ranked, ...getDefaultHeroesForPosition(position)] : ranked;
  return [...new Map(all.map((one) => [one.heroId, one])).values()];
}
