import type { Route, World } from '../domain';
import { playerName } from '../leagues/state';
import { hashText } from '../random';
import { parseBody, recordCall, requireKey } from './recorder';

/** Nothing here can read: every picture counts as a screenshot of one of the first league's teams. */
function readPicture(world: World, content: string): string {
  const [{ league, rosters }] = world.leagues.values();
  const { starters, players } = [...rosters.values()][hashText(content) % rosters.size];
  const slotOf = (playerId: string) => league.roster_positions[starters.indexOf(playerId)] ?? 'BN';
  return players.map((playerId) => `${slotOf(playerId)} ${playerName(world, playerId)}\n`).join('');
}

export const textDetectionPosts: Record<string, Route> = {
  '/outside/text_detection/annotate'({ query, body }, { world }) {
    requireKey(query);
    const { requests = [] } = parseBody<{ requests?: { image?: { content?: string } }[] }>(body);
    recordCall(world, {
      service: 'text_detection',
      event: 'annotate',
      properties: { pictures: requests.length },
    });
    return {
      responses: requests.map(({ image }) =>
        image?.content
          ? { fullTextAnnotation: { text: readPicture(world, image.content) } }
          : { error: { message: 'Bad image data.' } },
      ),
    };
  },
};
