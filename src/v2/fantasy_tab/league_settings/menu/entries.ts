/*
 * Builds the league menu as plain data: a flat list of tiles for the commissioner and titled
 * groups of rows for every member. An entry joins its texts and icon to a condition and to a
 * function that opens its screen. The conditions are worked out while the list is built, from the
 * league and membership passed in, so a caller has to build the list again to follow a change.
 * Both lists go through keepShown before they are returned, and nothing is opened until the caller
 * runs an entry's `open`.
 */
import { leagueMenuImages as icons } from '@/assets/catalogues/league_menu';
import { LEAGUE_STATUS } from '@/constants/league';
import { isBracketLeague, isLeagueOfLegends } from '@/constants/sports';
import { KEYS, localize } from '@/core/localisation';
import { showAlert } from '@/core/message_bus';
import { navigateMain } from '@/navigation';
import { isFaabLeague } from '@/rules/waivers';
import type { League } from '@/state/league';
import { isFeatureEnabled } from '@/state/preference';
import type { IconName } from '@/ui/icons';
import type { PictureSource } from '@/ui/images';
import { described } from '../form/options';
import { type Membership, openCoOwners } from '../people/membership';

interface Entry {
  /**
   * Also the React key in both tabs, so two entries shown in the same list must not share a title.
   */
  title: string;
  description: string;
  /** Always, unless told. */
  isShown?: boolean;
  /**
   * Takes no arguments, as the ids are bound when the list is built.
   */
  open: () => void;
}

interface Tile extends Entry {
  icon: PictureSource;
  showNewTag?: boolean;
}

/**
 * A row names an icon, which GeneralTab draws in its own colour and size; a tile brings a picture
 * instead.
 */
interface MenuEntry extends Entry {
  icon: IconName;
}

/**
 * Only an undefined isShown counts as true. The field stays on the entries that pass, which is why
 * CommissionerTab takes it off before it spreads a tile into its component.
 */
const keepShown = <Kind extends Entry>(entries: readonly Kind[]) =>
  entries.filter(({ isShown = true }) => isShown);

/** What a commissioner can do to a league and its teams. */
export function listCommissionerTiles(league: League): Tile[] {
  const { league_id: leagueId, sport, season_type: seasonType, settings } = league;
  const { editWaiver, games, lineups, roster, schedule, scores, seeding, updateCommish } =
    KEYS.mainSettings.commish.options;
  // Takes the roster, score, waiver, schedule and seeding tiles away from a pool. The games and
  // lineup tiles go by sport instead, and the first tile has no condition, so the list is never
  // empty.
  const isPool = isBracketLeague(sport, seasonType);
  const hasLineups = sport === 'nfl' || sport === 'nba';
  return keepShown<Tile>([
    {
      ...described(updateCommish),
      icon: icons.commish,
      open: () => navigateMain('EditLeagueCommissionerScreen', { leagueId }),
    },
    {
      ...described(
        settings.pick_trading
          ? { title: roster.tradingTitle, description: roster.tradingDescription }
          : roster,
      ),
      icon: icons.draftboard01,
      isShown: !isPool,
      // With pick_trading on, the tile's texts change, but it leads to the same screen.
      open: () => navigateMain('EditLeagueRostersScreen', { leagueId }),
    },
    {
      ...described(games),
      icon: icons.leagueScoring,
      showNewTag: true,
      isShown: sport === 'nba',
      open: () => navigateMain('EditNbaLeagueSelectedGameRosterScreen', { leagueId }),
    },
    {
      ...described(scores),
      icon: icons.match,
      isShown: !isPool,
      open: () => navigateMain('EditLeagueMatchupsScreen', { leagueId }),
    },
    {
      title: localize(editWaiver.title),
      description: localize(
        isFaabLeague(settings) ? editWaiver.faabDescription : editWaiver.description,
      ),
      icon: icons.playerWaiver2,
      isShown: !isPool,
      // A FAAB league differs in the description alone; title and screen stay the same.
      open: () => navigateMain('EditWaiverPositionScreen', { leagueId }),
    },
    {
      ...described(lineups),
      icon: icons.match,
      showNewTag: true,
      // In best ball the points choose the lineup.
      isShown: hasLineups && !settings.best_ball,
      // An nfl league with best_ball at 0 or missing gets this tile, and one with best_ball 1
      // doesn't.
      open: () => navigateMain('EditLeagueLineupsScreen', { leagueId }),
    },
    {
      ...described(schedule),
      icon: icons.leagueScoring,
      isShown: !isPool,
      // The tile shows in every status of the league and checks the status when pressed: outside
      // the season an alert takes the place of the screen.
      open: () =>
        league.status === LEAGUE_STATUS.IN_SEASON
          ? navigateMain('EditScheduleMatchupsScreen', { leagueId })
          : void showAlert({ title: localize(schedule.alert) }),
    },
    {
      ...described(seeding),
      icon: icons.thunderCircle,
      isShown: !isPool,
      open: () => navigateMain('EditLeaguePlayoffSeedingScreen', { leagueId }),
    },
  ]);
}

/** What every member finds here, by groups. */
export function listGeneralGroups(
  league: League,
  member: Membership,
  isAwaitingKeepers: boolean,
): { title: string; entries: MenuEntry[] }[] {
  const { league_id: leagueId, draft_id: draftId, sport, season_type: seasonType } = league;
  const { settings } = league;
  const { groups, options, cbboptions } = KEYS.mainSettings.general;
  const isPool = isBracketLeague(sport, seasonType);
  // Written out in full, hidden entries included, and filtered at the end. The order here is the
  // order on screen.
  const all: { title: string; entries: MenuEntry[] }[] = [
    {
      title: localize(groups.team),
      entries: [
        {
          ...described(options.myTeam),
          icon: 'shirt-outline',
          isShown: !isPool,
          open: () => navigateMain('EditLeagueTeamScreen', { leagueId }),
        },
        {
          ...described(options.keepers),
          icon: 'lock-closed-outline',
          isShown: isAwaitingKeepers,
          // Whether keepers are awaited is read from the store, which this function doesn't touch,
          // so the caller passes the answer in.
          open: () => navigateMain('EditLeagueKeepersScreen', { leagueId }),
        },
        {
          ...described(cbboptions.notifications),
          icon: 'notifications-outline',
          open: () => navigateMain('LeagueAlertPrefScreen', { leagueId }),
        },
        {
          title: localize(KEYS.summonerNameScreen.description),
          description: localize(KEYS.summonerNameScreen.title),
          icon: 'game-controller-outline',
          isShown: isLeagueOfLegends(sport),
          open: () => navigateMain('LolSummonerNameScreen', { isSettingsPage: true }),
        },
        {
          ...described(options.coOwner),
          icon: 'people-circle-outline',
          isShown: !isPool && !member.isCoOwner,
          open: () => openCoOwners(leagueId, member),
        },
      ],
    },
    {
      title: localize(groups.rules),
      entries: [
        {
          ...described(isPool ? cbboptions.settings : options.settings),
          icon: 'options-outline',
          open: () => navigateMain('EditLeagueGeneralSettingsScreen', { leagueId }),
        },
        {
          ...described(options.scoring),
          icon: 'calculator-outline',
          isShown: !isPool,
          open: () => navigateMain('EditLeagueScoringSettingsScreen', { leagueId }),
        },
        {
          ...described(options.slots),
          icon: 'people-outline',
          isShown: sport === 'nfl' || sport === 'nba',
          open: () => navigateMain('EditLeagueRosterSettingsScreen', { leagueId }),
        },
        {
          ...described(options.playoffs),
          icon: 'git-network-outline',
          isShown: sport === 'nfl' || sport === 'nba',
          open: () => navigateMain('EditPlayoffSettingsScreen', { leagueId }),
        },
        {
          ...described(options.draft),
          icon: 'grid-outline',
          isShown: !isPool && !!draftId,
          // The `!` holds because isShown already asks for a draft id, and an entry without one
          // never reaches a caller. Loosen that condition and this would open a draft screen with
          // no id.
          open: () => navigateMain('DraftboardSettingsScreen', { draftId: draftId!, sport }),
        },
      ],
    },
    {
      title: localize(groups.league),
      entries: [
        {
          ...described(options.members),
          icon: 'people-outline',
          isShown: !isPool,
          // Both kinds of member see this row, but only a commissioner is led to the editing
          // screen.
          open: () =>
            navigateMain(
              member.isCommish ? 'EditLeagueMembersScreen' : 'EditLeagueMembersAssignScreen',
              { leagueId },
            ),
        },
        {
          ...described(cbboptions.members),
          icon: 'people-outline',
          isShown: isPool,
          // Its condition is the opposite of the row above, so a league shows exactly one of the
          // two member rows.
          open: () =>
            navigateMain('BracketMemberScreen', { leagueId, isCommish: member.isCommish }),
        },
        {
          ...described(options.divisions),
          icon: 'shield-outline',
          isShown: !isPool && (member.isCommish || !!league.settings.divisions),
          // With divisions at 0 or missing, the commissioner still gets this row and other members
          // don't; with 2, everybody does.
          open: () => navigateMain('EditLeagueDivisionsSettingsScreen', { leagueId }),
        },
        {
          ...described(options.corrections),
          icon: 'create-outline',
          isShown: !isPool && !!settings.last_scored_leg && isFeatureEnabled('stat_corrections'),
          // Needs a scored week, so a last_scored_leg of 0 or undefined hides it. The feature flag
          // is read once per build, not watched.
          open: () => navigateMain('StatCorrectionSettingsScreen', { leagueId }),
        },
        {
          ...described(options.history),
          icon: 'time-outline',
          isShown: !isPool,
          open: () => navigateMain('LeagueHistoryScreen', { leagueId }),
        },
      ],
    },
  ];
  // Entries are filtered before groups, so that a group is judged by what is left of it. As the
  // conditions stand, each group keeps at least one row: the notifications, the settings, or one
  // of the two member rows. The second filter matters once such a row gets a condition.
  return all
    .map(({ title, entries }) => ({ title, entries: keepShown(entries) }))
    .filter(({ entries }) => entries.length > 0);
}
