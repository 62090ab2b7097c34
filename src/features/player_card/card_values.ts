import { isCollege, isLeagueOfLegends } from '@/constants/sports';
import { type RootState, useAppSelector, useAppSelectorShallowEqual } from '@/core/store';
import { getPresentWeek } from '@/rules/league';
import { getDefaultScoringSettingsForScoringType, type StatMap } from '@/rules/scoring';
import { getTeamRankingSeason } from '@/rules/teams';
import { getLeagueOwnedPlayers, type PlayerOwner } from '@/state/league';
import { getInjuryStatuses, getPlayer, type Player } from '@/state/player';
import { isDisableDfs } from '@/state/preference';
import { getTeamGame } from '@/state/score';
import { sportInfo } from '@/state/sport_info';
import { getTeams, type Team } from '@/state/team';
import { useLoadWhenMissing, useReturns } from '@/ui/hooks';
import { getLolScoring } from './lol/lol_scoring';
import { getLolSeasons } from './lol/lol_seasons';
import type { PlayerCardParams } from './open_player_card';
import { useOutlookText } from './summary/season_outlook';
import { getSummaryCalendar } from './summary/summary_calendar';

export interface CardProps extends PlayerCardParams {
  sport: string;
  /** Somebody else was pressed on the card. */
  onPressNewPlayerCard: (playerId: string, team: string) => void;
}

/** What the header and every tab of a card are drawn from. */
export interface CardValues extends CardProps {
  /** Only his id, while nothing is known of him. */
  player: Player;
  team?: string;
  teamData?: Team;
  isDefense: boolean;
  owner?: PlayerOwner;
  /** The league's, or those of `scoringType`. */
  scoringSettings?: StatMap;
  currentSeason: string;
  seasonType?: string;
  /** The season whose games are shown first. */
  displaySeason: string;
  /** League of Legends: the split that follows it. */
  previousSeason?: string;
  teamRankingSeason: string;
  /** Of a college player, whose summary has nothing else: there is a text on the season that lies ahead. */
  hasOutlook: boolean;
}

const yearBefore = (season: string) => String(Number(season) - 1);

/** Between seasons the last one is shown, until the next has a schedule. */
function getDisplaySeason({ sportInfo, team }: RootState, sport: string): string {
  const {
    season = '',
    season_type: type,
    league_create_season: next = season,
  } = sportInfo[sport] ?? {};
  const isBetween = type === 'pre' || type === 'off';
  // Before it is drawn up, the answer is an empty one.
  const schedules = team.schedulesMap[sport]?.[`${next}_regular`] ?? {};
  const hasSchedule = Object.keys(schedules).length > 0;
  return isBetween && next && !hasSchedule ? yearBefore(next) : season;
}

/** Picks are made by what he has done: until his first game is over, that was last season. */
function getPicksSeason(state: RootState, { sport, leagueId = '' }: CardProps, team = ''): string {
  const season = getDisplaySeason(state, sport);
  const week = getPresentWeek(state.league.leaguesMap[leagueId]);
  const opener = getTeamGame(state, { sport, season, seasonType: 'regular', week: 1 }, team);
  const isAhead = sport === 'nfl' && week === 1 && opener && opener.status !== 'complete';
  return isAhead ? yearBefore(season) : season;
}

function getSeasons(state: RootState, props: CardProps, team?: string) {
  const { sport, leagueId, usePicksPlayerCard } = props;
  if (isLeagueOfLegends(sport)) {
    const { shown, previous } = getLolSeasons(state, { sport, leagueId, team });
    return { displaySeason: shown, previousSeason: previous };
  }
  return {
    displaySeason: usePicksPlayerCard
      ? getPicksSeason(state, props, team)
      : getDisplaySeason(state, sport),
  };
}

/** Ids repeat from sport to sport, and single players are all kept in one map. */
function getFullRecord({ player }: RootState, { sport, playerId }: CardProps) {
  const record = player.playersMap[playerId];
  return record?.sport === sport ? record : undefined;
}

function getScoringSettings(state: RootState, props: CardProps): StatMap | undefined {
  const { sport, leagueId = '', scoringType, isPicks } = props;
  if (isLeagueOfLegends(sport)) return getLolScoring(state, leagueId);
  const preset =
    scoringType && getDefaultScoringSettingsForScoringType(sport, scoringType, isPicks);
  return state.league.leaguesMap[leagueId]?.scoring_settings || preset || undefined;
}

/** What the store holds now. What it lacks of the player and his team is asked for. */
export function useCardValues(props: CardProps): CardValues {
  const { sport, playerId, leagueId = '' } = props;
  const full = useAppSelector((state) => getFullRecord(state, props));
  const listed = useAppSelector(({ player }) => player.playerInfoMap[sport]?.[playerId]);
  const report = useAppSelector(({ player }) => player.injuries[sport]);
  // The full record is asked for only once. Who is out changes until his game begins.
  const player = {
    ...full,
    ...listed,
    ...(report && { injury_status: report[playerId]?.injury_status }),
    player_id: playerId,
  };
  const team = props.team || player.team || undefined;

  const { isOutlookWanted, ...values } = useAppSelectorShallowEqual((state) => {
    const { season = '', season_type: seasonType } = state.sportInfo[sport] ?? {};
    const league = state.league.leaguesMap[leagueId];
    return {
      teamData: state.team.teamsMap[sport]?.[team ?? ''],
      owner: getLeagueOwnedPlayers(state, leagueId)[playerId],
      scoringSettings: getScoringSettings(state, props),
      currentSeason: season,
      seasonType,
      ...getSeasons(state, props, team),
      teamRankingSeason: getTeamRankingSeason(sport, league, state.sportInfo) || season,
      hidePicksPlayerCardPicksContent: props.hidePicksPlayerCardPicksContent || isDisableDfs(state),
      isOutlookWanted:
        isCollege(sport) &&
        getSummaryCalendar(sport, state.sportInfo[sport], league?.status).hasOutlook,
    };
  });

  const hasPlayerData = !!full;
  const hasTeamData = !!values.teamData;
  useLoadWhenMissing(
    `player ${sport} ${playerId}`,
    (dispatch) => dispatch(getPlayer(sport, playerId)),
    !hasPlayerData,
  );
  // The start brings the calendars of the sports that have leagues or scores.
  const hasCalendar = useAppSelector((state) => !!state.sportInfo[sport]);
  useLoadWhenMissing(`calendar ${sport}`, (dispatch) => dispatch(sportInfo(sport)), !hasCalendar);
  useLoadWhenMissing(`injuries ${sport} ${useReturns()}`, (dispatch) =>
    dispatch(getInjuryStatuses(sport)),
  );
  useLoadWhenMissing(`teams ${sport}`, (dispatch) => dispatch(getTeams(sport)), !hasTeamData);

  const outlook = useOutlookText(
    { sport, playerId, currentSeason: values.currentSeason },
    isOutlookWanted,
  );
  const hasOutlook = isOutlookWanted && !!outlook;

  return { ...props, ...values, player, team, isDefense: team === playerId, hasOutlook };
}
