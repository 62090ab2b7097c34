import { HOUR } from '../clock';
import type { World } from '../domain';
import { CURRENT_WEEK, SPORT } from './calendar';
import { fullName } from './players';
import type { Player, Stats } from './types';

const counted = (count: number, noun: string) => `${count} ${noun}${count === 1 ? '' : 's'}`;

const describeCatches = ({ rec = 0, rec_yd = 0 }) =>
  `caught ${rec} ${rec === 1 ? 'pass' : 'passes'} for ${counted(rec_yd, 'yard')}`;

const SUMMARIES: Record<string, (stats: Stats) => string> = {
  QB: ({ pass_yd = 0, pass_td = 0 }) =>
    `threw for ${counted(pass_yd, 'yard')} and ${counted(pass_td, 'touchdown')}`,
  RB: ({ rush_yd = 0, rush_att = 0 }) =>
    `ran for ${counted(rush_yd, 'yard')} in ${counted(rush_att, 'attempt')}`,
  WR: describeCatches,
  TE: describeCatches,
  K: ({ fgm = 0, xpm = 0 }) =>
    `made ${counted(fgm, 'field goal')} and ${counted(xpm, 'extra point')}`,
  DEF: ({ sack = 0, pts_allow = 0 }) =>
    `had ${counted(sack, 'sack')} and allowed ${counted(pts_allow, 'point')}`,
};

/** The latest first: the player's injury, then what he did in the weeks before this one. */
export function newsAbout({ football, now }: World, player: Player, limit: number) {
  const name = fullName(player);
  const item = (published: number, key: string, title: string, description: string) => ({
    player_id: player.player_id,
    sport: SPORT,
    published,
    source: 'sandbox',
    source_key: `${player.player_id}-${key}`,
    metadata: { title, description },
  });

  const news = player.injury_status
    ? [
        item(
          now() - 6 * HOUR,
          'injury',
          `${name} is listed as ${player.injury_status}`,
          `${player.injury_notes} (${player.injury_body_part?.toLowerCase()}).`,
        ),
      ]
    : [];
  for (let week = CURRENT_WEEK - 1; week > 0 && news.length < limit; week -= 1) {
    const line = football.line(player.player_id, week, 'stat');
    const game = football.gameOf(player, week);
    if (!line || !game) continue;
    const summary = SUMMARIES[player.position](line.stats);
    const description = `${name} ${summary} against ${line.opponent} in week ${week}.`;
    news.push(
      item(game.fixture.startTime + 4 * HOUR, `week-${week}`, `Week ${week}: ${name}`, description),
    );
  }
  return news.slice(0, limit);
}
