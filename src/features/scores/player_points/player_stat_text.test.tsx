/*
 * Renders one stat line twice and matches the whole text, separators included: first with a
 * highlighted statistic that has a chip and gets its own label, then with one that the line lacks,
 * beside an override.
 */
import { render, screen } from '@testing-library/react-native';
import '@/test/whole_store';
import { wrapper } from '@/test/wrapper';
import { PlayerStatText } from './player_stat_text';

it('puts the highlighted statistic first, also one that the player lacks', () => {
  const line = { playerId: '', sport: 'nba', playerStats: { pts: 24, reb: 8 } };
  render(<PlayerStatText {...line} highlightStatLabel="boards" highlightStatType="reb" />, {
    wrapper,
  });
  screen.getByText('8 BOARDS, 24 PTS');
  render(
    <PlayerStatText {...line} highlightStatType="blk" overrideStatKey="pts" statOverride={30} />,
    { wrapper },
  );
  screen.getByText('0 BLK, 30 PTS, 8 REB');
});
