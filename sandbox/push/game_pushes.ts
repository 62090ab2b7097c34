/*
 * Turns what happens in a season into pushes for the people it concerns. Game starts, scores,
 * injuries and idle starters are each described as a concern and handed to pushToManagers, which
 * looks for matching players in each listener's teams and words one push from what it finds.
 * Offers of promoted lines take a path of their own, since they depend on no team. Both paths
 * begin with listListeners, so an account without a device or with the switch off is left out
 * early.
 */
import { DEEP_LINK_SCHEME_PREFIX } from '@/constants/links';
import { getFullLabelFromWagerType } from '@/rules/picks';
import { requirePerson } from '../accounts/people';
import type { Happenings, World } from '../domain';
import { playerName, rostersOf } from '../leagues/state';
import { leaguesPlaying } from '../leagues/weeks';
import { promotedPairs } from '../picks/promoted_lines';
import { hasExcludedHimself } from '../responsible_gaming/limits';
import type { SeasonGame } from '../sport/game';
import { isAvailable } from '../sport/players';
import type { Season } from '../sport/season';
import { isSwitchedOff, notify } from './send';

/** Those with a device who haven't turned off that switch of the account. */
const listListeners = (world: World, name: string) =>
  [...world.accounts]
    .filter(([, { pushTokens }]) => pushTokens.size > 0)
    .map(([userId]) => requirePerson(world, userId))
    .filter((person) => !isSwitchedOff(world, person, person.user_id, name));

/**
 * What sets one kind of news apart: who hears it, which players count and how it reads. The search
 * through the teams is the same for each.
 */
interface Concern {
  /** The account's switch. */
  name: string;
  /**
   * The type that the push itself carries, apart from the switch that allows it.
   */
  type: string;
  /** Whom of a team it is about: those in the lineup, if not all. */
  among?: 'starters' | 'players';
  isAbout(playerId: string): boolean;
  /**
   * Gets each player's name once, in the order found, and returns the body of the push.
   */
  word(names: string[]): string;
}

/** One push, however many of the user's teams a player is in. It leads to the first of them. */
function pushToManagers(world: World, season: Season, concern: Concern): void {
  const { name, type, among = 'starters', isAbout, word } = concern;
  const leagues = leaguesPlaying(world, season);
  for (const { user_id: userId } of listListeners(world, name)) {
    const found = leagues
      .filter(({ members }) => members.has(userId))
      .flatMap((state) =>
        rostersOf(state, userId)
          .flatMap((roster) => roster[among])
          .filter(isAbout)
          .map((id) => ({ id, league: state.league })),
      );
    // This also guards found[0] below, which gives the push its title and league.
    if (found.length === 0) continue;
    const { league_id, name: title } = found[0].league;
    // A player in two of the user's leagues is found twice but named once.
    const names = [...new Set(found.map(({ id }) => id))].map((id) => playerName(world, id));
    const data = { league_id, league_name: title };
    notify(world, userId, { title, body: word(names), type, data });
  }
}

/**
 * Games are compared as objects, so the ones passed in have to be the season's own and not copies.
 */
const playsIn = (season: Season, games: SeasonGame[]) => (playerId: string) =>
  games.some((game) => season.gamesOf(playerId, game.week).includes(game));

export function pushGameStarts(world: World, { season, games }: Happenings['games_changed']): void {
  // The clock stops at each beginning; whatever else has changed goes on, or is over.
  const begun = games.filter(({ status, elapsed }) => status === 'in_game' && elapsed === 0);
  if (begun.length === 0) return;
  pushToManagers(world, season, {
    name: 'allow_pn_gamestart',
    type: 'gamestart',
    isAbout: playsIn(season, begun),
    word: (names) => `Game time for ${names.join(', ')}.`,
  });
}

/** Only of sports whose plays say that they score: a basket is no news. */
export function pushScore(world: World, { season, play }: Happenings['play_made']): void {
  const { is_scoring_play, description, play_stats } = play.metadata as {
    is_scoring_play?: boolean;
    description?: string;
    play_stats?: { player_id: string }[];
  };
  // A scoring play without a description is dropped as well, since the description is the whole
  // body.
  if (!is_scoring_play || !description) return;
  pushToManagers(world, season, {
    name: 'allow_pn_scoring',
    type: 'play',
    // A play without stats concerns nobody.
    isAbout: (id) => !!play_stats?.some(({ player_id }) => player_id === id),
    word: () => description,
  });
}

export function pushInjuries(world: World, changed: Happenings['injuries_changed']): void {
  const { season, players } = changed;
  // One round for each status, as the text names just one. If two players are now Out and one
  // Questionable, a manager of all three gets two pushes: "Now out" with two names and "Now
  // questionable" with one. Players without a status form a group too, worded as cleared.
  for (const status of new Set(players.map(({ injury_status }) => injury_status))) {
    const concerned = players.filter(({ injury_status }) => injury_status === status);
    const ids = concerned.map(({ player_id: id }) => id);
    const text = status ? `Now ${status.toLowerCase()}` : 'Now cleared to play';
    pushToManagers(world, season, {
      name: 'allow_pn_player_injury_status',
      type: 'player',
      among: 'players',
      // Together with among, this reaches players on the bench too, not just those in the lineup.
      isAbout: (id) => ids.includes(id),
      word: (names) => `${text}: ${names.join(', ')}.`,
    });
  }
}

export function pushMissingStarters(world: World, near: Happenings['games_near']): void {
  const { season, games } = near;
  const isInGame = playsIn(season, games);
  pushToManagers(world, season, {
    name: 'allow_pn_player_inactive_starter',
    type: 'player',
    isAbout(id) {
      const player = season.players.get(id);
      // An id that the season doesn't know counts as no concern. The player's game has to be among
      // those near, so a lineup isn't reported for games further off.
      return !!player && !isAvailable(player, 0) && isInGame(id);
    },
    word: (names) => `In your lineup, but not playing: ${names.join(', ')}.`,
  });
}

/** A promoted line is offered until its game begins. Nobody who has excluded himself is tempted. */
export function pushOffers(world: World, { games }: Happenings['games_near']): void {
  const listeners = listListeners(world, 'dfs_marketing_pn').filter(
    (person) => !hasExcludedHimself(world, person),
  );
  if (listeners.length === 0) return;
  // Compared by id, because a line holds just the id of its game.
  const isNear = (gameId: string) => games.some(({ fixture }) => fixture.gameId === gameId);
  for (const { usual, better } of promotedPairs(world).filter((pair) =>
    isNear(pair.usual.game_id),
  )) {
    // Both lines are read at their first option. With 24.5 on the usual line and 19.5 on the
    // better one, the text says 19.5 instead of 24.5.
    const [before, now] = [usual, better].map(({ options }) => options[0].outcome_value);
    const name = playerName(world, usual.subject_id);
    const measure = getFullLabelFromWagerType(usual.sport, usual.wager_type);
    const push = {
      title: 'Last call',
      body: `${name} is at ${now} ${measure} instead of ${before}, until his game begins.`,
      ab_uri: `${DEEP_LINK_SCHEME_PREFIX}picks`,
    };
    // Each pair is a push of its own, so two promoted lines near their games mean two pushes for
    // each listener.
    for (const { user_id: userId } of listeners) notify(world, userId, push);
  }
}
