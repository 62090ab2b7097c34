/*
 * Makes the two cards of a league's highest scores, one by week and one by player. Both go through
 * `renderCard`, which puts the same table with the same columns under a title, and they differ
 * only in how the name cell is drawn. The weekly card names the roster's owner; the player card
 * names the player and, below him, the owner he scored for. Entries are shown in the order they
 * come in.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { HistoryHighScore } from '@/rules/history';
import { getShortName } from '@/rules/players';
import { formatPoints } from '@/rules/scoring';
import { getOwnerLabel } from '@/rules/teams';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { PlayerImage } from '@/ui/player_image';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { useTeam } from '../../rosters/use_team';
import { HistoryCard } from './history_card';
import { HistoryOwnerLabel } from './history_owner_label';
import { type Column, HistoryTable } from './history_table';

interface HighScoresProps {
  leagueId: string;
  highScores?: readonly HistoryHighScore[];
}

/**
 * The name is no column, since the table draws it through `renderName`. Scores are formatted to
 * text here, and the table measures that text to widen the column.
 */
const COLUMNS: Column<HistoryHighScore>[] = [
  { label: 'YEAR', width: 44, read: ({ season }) => season },
  { label: 'WEEK', width: 42, read: ({ round }) => round },
  { label: 'SCORE', width: 54, isBold: true, read: ({ score }) => formatPoints(score) },
];

/**
 * The card and its title stay when there are no entries, and only the table is left out. The `!!`
 * matters for an empty list: its length of 0 would otherwise be rendered as a bare number outside
 * a text element.
 */
const renderCard = (
  title: string,
  entries: HighScoresProps['highScores'],
  renderName: (entry: HistoryHighScore) => ReactNode,
) => (
  <HistoryCard title={title}>
    {!!entries?.length && (
      <HistoryTable columns={COLUMNS} entries={entries} renderName={renderName} />
    )}
  </HistoryCard>
);

export const WeeklyHighScoresCard = ({ leagueId, highScores }: HighScoresProps) =>
  renderCard('ALL TIME WEEKLY HIGH SCORES', highScores, ({ roster_id }) => (
    <HistoryOwnerLabel leagueId={leagueId} rosterId={roster_id} />
  ));

export const PlayerHighScoresCard = ({ leagueId, highScores }: HighScoresProps) =>
  renderCard('ALL TIME PLAYER HIGH SCORES', highScores, (highScore) => (
    <Scorer highScore={highScore} leagueId={leagueId} />
  ));

/** A player, and whose team he scored for. */
function Scorer({ leagueId, highScore }: { leagueId: string; highScore: HistoryHighScore }) {
  const { player, roster_id: rosterId } = highScore;
  const styles = themed.useThemedStyles();
  const { aqua } = useAppTheme();
  const { roster, owner } = useTeam(leagueId, rosterId);
  // An entry without a player leaves just the name cell blank; its rank and figures are drawn by
  // the table. The check comes after the hooks, so they run for such an entry too.
  if (!player) return null;
  const { player_id, sport, position, team } = player;
  // A player without a team gets FA in the detail line, so an RB reads "RB - FA". The owner's
  // label waits until the roster is found, while the arrow before it shows at once.
  return (
    <Row style={styles.scorer}>
      <PlayerImage
        playerId={player_id}
        sport={sport}
        team={team ?? undefined}
        usePhoto
        width={24}
      />
      <View style={styles.texts}>
        <AppText numberOfLines={1} style={styles.name}>
          {getShortName(player)}
        </AppText>
        <AppText style={styles.detail}>{`${position ?? ''} - ${team || 'FA'}`}</AppText>
        <Row style={styles.owner}>
          <Icon color={aqua} name="arrow-forward" size={10} />
          <AppText numberOfLines={1} style={styles.detail}>
            {roster && getOwnerLabel(owner, rosterId)}
          </AppText>
        </Row>
      </View>
    </Row>
  );
}

/**
 * `minWidth: 0` lets the text column shrink below its content, so a long name is cut to one line
 * instead of pushing past the cell.
 */
const themed = createThemedStyleSheet((theme) => ({
  scorer: { gap: 8 },
  texts: { flex: 1, minWidth: 0, gap: 1 },
  name: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  detail: { ...Fonts.Styles.Caption1, flexShrink: 1, color: theme.secondaryText },
  owner: { gap: 3 },
}));
