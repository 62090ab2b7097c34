import { HOUR } from '../clock';
import type { World } from '../domain';
import { fullName } from './players';
import type { Season } from './season';
import { fantasyPoints, hasLeagues, usualScoring } from './stats';
import type { Player, Stats } from './types';

const SOURCES = ['rotowire', 'fantasy_pros', 'rotoballer'];

/** By the share of his usual points that a player has reached, the best first. */
const VERDICTS = [
  { from: 1.5, headline: 'erupts', advice: 'Enjoy it, but don’t count on it every week.' },
  { from: 1.1, headline: 'delivers', advice: 'Managers who started him got their reward.' },
  { from: 0.85, headline: 'holds steady', advice: 'You know what you get from him.' },
  { from: 0.5, headline: 'stays quiet', advice: 'Better days should follow.' },
  { from: -Infinity, headline: 'struggles', advice: 'Look at the matchup before you start him.' },
];

/** What a game's points mean beside those that the player usually makes. */
function judge(season: Season, player: Player, stats: Stats) {
  const scoring = usualScoring(season.sport);
  const points = fantasyPoints(stats, scoring);
  const usual = fantasyPoints(season.averages.get(player.player_id) ?? stats, scoring);
  const { headline, advice } = VERDICTS.find(({ from }) => points / Math.max(usual, 1) >= from)!;
  const analysis = `That made ${points.toFixed(1)} points, against his usual ${usual.toFixed(1)}. ${advice}`;
  return { headline, analysis };
}

/** The latest first: the player's injury, then what he did in the games that are over. */
export function newsAbout(world: World, season: Season, player: Player, limit: number) {
  const { player_id: playerId } = player;
  const name = fullName(player);
  const item = (
    published: number,
    key: string,
    title: string,
    description: string,
    analysis: string,
  ) => ({
    player_id: playerId,
    sport: player.sport,
    published,
    source: SOURCES[key.charCodeAt(key.length - 1) % SOURCES.length],
    source_key: `${playerId}-${key}`,
    metadata: { title, description, analysis, url: `https://example.com/news/${playerId}-${key}` },
  });

  const news = player.injury_status
    ? [
        item(
          world.setup.now - 6 * HOUR,
          'injury',
          `${name} is listed as ${player.injury_status}`,
          `${player.injury_notes} (${player.injury_body_part?.toLowerCase()}).`,
          'Have a replacement ready, and look again before the game.',
        ),
      ]
    : [];
  // Where nobody scores points, there is no verdict on a game.
  const lastWeek = hasLeagues(season.sport) ? season.leg : 0;
  for (let week = lastWeek; week > 0 && news.length < limit; week -= 1) {
    for (const game of season.gamesOf(playerId, week).toReversed()) {
      const stats = game.status === 'complete' && season.statsIn(game, playerId, 'stat');
      if (!stats) continue;
      const { gameId, home, away } = game.fixture;
      const summary = season.sport.summarise(player, stats);
      const opponent = home === season.teamIn(game, player) ? away : home;
      const { headline, analysis } = judge(season, player, stats);
      const title = `${player.last_name} ${headline} against ${opponent}`;
      news.push(item(game.endTime, gameId, title, `${name} ${summary} in week ${week}.`, analysis));
    }
  }
  return news.sort((first, second) => second.published - first.published).slice(0, limit);
}
