import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getTrophyData, type TrophyType } from '@/rules/history';
import { getBracketWinner, type PlayoffBracketMatch } from '@/rules/playoffs';
import type { League, LeagueUser, Roster } from '@/state/league';
import { useAppWindowDimensions } from '@/ui/hooks';
import { LeagueTrophyView } from '@/v2/fantasy_tab/history/trophy/league_trophy_view';
import { listOf } from '../sent_data';
import type { DataProps } from '../types';

interface Trophies {
  metadata?: League['metadata'];
  bracket?: unknown;
  loser_bracket?: unknown;
  rosters?: unknown;
  league_users?: unknown;
}

/** The author's picture and the row's margins. */
const BESIDE_CARD = 76;
const WIDEST = 340;

/** The trophies of a finished league, with those who have won them. */
export function CommentEmbedTrophy({ data }: DataProps<Trophies>) {
  const { width } = useAppWindowDimensions();
  const rosters = listOf<Roster>(data.rosters);
  const league = useAppSelector((state) => state.league.leaguesMap[rosters[0]?.league_id ?? '']);
  const loserBracket = listOf<PlayoffBracketMatch>(data.loser_bracket);

  const renderTrophy = (type: TrophyType, bracket: readonly PlayoffBracketMatch[]) => (
    <LeagueTrophyView
      bracketData={getBracketWinner(bracket, rosters, listOf<LeagueUser>(data.league_users))}
      containerWidth={Math.min(width - BESIDE_CARD, WIDEST)}
      isComplete
      trophyData={getTrophyData({ ...league, metadata: data.metadata }, type)}
      type={type}
    />
  );

  return (
    <View style={styles.trophies}>
      {renderTrophy('winner', listOf(data.bracket))}
      {loserBracket.length > 0 && renderTrophy('loser', loserBracket)}
    </View>
  );
}

const styles = StyleSheet.create({ trophies: { gap: 8, marginTop: 4 } });
