/*
 * Shows the tags as badges and as one line, the tags of a squad, and the switch.
 */
import { getDefaultMatchmakingPreferences } from '@/rules/matchmaking';
import type { Samples } from '../samples';
import { MatchmakingTagList, MatchmakingToggle } from '.';

const football = {
  sport: 'nfl',
  tags: { type: ['redraft'], draft_type: ['snake'], scoring_type: ['ppr'], best_ball: ['0'] },
  commitment: 20,
};

/**
 * In the quiet line the default tags come after the spread, so they replace those of football
 * while its sport and commitment stay.
 */
export const samples: Samples = {
  Badges: () => <MatchmakingTagList {...football} />,
  'A quiet line, of what a search admits': () => (
    <MatchmakingTagList
      {...football}
      spacerText="·"
      tags={getDefaultMatchmakingPreferences('nfl').tags}
      toUpper
    />
  ),
  'Of a squad': () => <MatchmakingTagList customTags={['nfl', 'mlb']} sport="lounge" />,
  'The switch of a game': () => (
    <MatchmakingToggle season="2026" seasonType="regular" sport="nfl" />
  ),
};
