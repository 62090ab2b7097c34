import type { World } from '../../domain';
import type { LeagueState } from '../../leagues/types';
import type { LeagueReport } from '../../leagues/weekly_report';
import { postMessage } from '../post';
import { chatOf, messageRecord, topicOf } from '../state';
import type { News } from './news';

export const postNews = (
  world: World,
  { league }: LeagueState,
  news?: Pick<News, 'text'> & Partial<News>,
  created?: number,
) =>
  news &&
  // A copy: the message says how things were, whatever becomes of them.
  postMessage(
    world,
    { type: 'league', id: league.league_id },
    { ...structuredClone(news), created },
  );

/** A report's card opens beside the week's matchups, and must not tell other points than they do. */
export function reviseReportNews(
  world: World,
  { league }: LeagueState,
  report: LeagueReport,
): void {
  const topic = topicOf({ type: 'league', id: league.league_id });
  for (const message of chatOf(world, league.league_id).messages) {
    const { attachment } = message;
    if (attachment?.type !== 'league_report') continue;
    if ((attachment.data as LeagueReport).week !== report.week) continue;
    attachment.data = structuredClone(report);
    world.publish(topic, 'message_updated', messageRecord(world, message));
  }
}
