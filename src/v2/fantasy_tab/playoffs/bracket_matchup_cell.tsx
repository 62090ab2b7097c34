/*
 * Fills a bracket box with its two teams. A slot with a roster id becomes a team with its avatar,
 * name and points over the round's weeks; one without shows who may still come, or just a status.
 * Both kinds are drawn by the same slot component, which keeps their layout alike.
 */
import { View } from 'react-native';
import { useAppSelector, useAppSelectorShallowEqual } from '@/core/store';
import { getLegPoints } from '@/rules/matchups';
import type { BracketRoundEntry, BracketTeamSlot } from '@/rules/playoffs';
import { formatPoints } from '@/rules/scoring';
import { getTeamAvatar, getTeamName } from '@/rules/teams';
import { getTeamOwner } from '@/state/league';
import { Avatar } from '@/ui/avatars';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { sumOf } from '@/utils/numbers';
import { BracketSlot, SLOT_PICTURE_SIZE } from './bracket_slot';

interface BracketMatchupCellProps {
  leagueId: string;
  matchup: BracketRoundEntry;
  weeks: number[];
  /** In a toilet bowl, moving on is nothing to be proud of. */
  losersMoveOn: boolean;
}

/** A game of the league's bracket: its two teams, their points, and who moves on. */
export function BracketMatchupCell(props: BracketMatchupCellProps) {
  const { team1, team2 } = props.matchup;
  return [team1, team2].map((slot, index) =>
    slot.rosterId ? (
      <TeamSlot {...props} key={index} rosterId={slot.rosterId} />
    ) : (
      <OpenSlot key={index} leagueId={props.leagueId} slot={slot} />
    ),
  );
}

/**
 * Without possible opponents the status stands alone, TBD by default. With two of them, the first
 * name is the text, the second follows as "or", and the status moves to the end of the line.
 */
function OpenSlot({ leagueId, slot }: { leagueId: string; slot: BracketTeamSlot }) {
  const { status = 'TBD', possibleOpponents = [] } = slot;
  const styles = themed.useThemedStyles();
  // Mapping builds a new array on each run, so the names are compared one by one; otherwise each
  // store change would look like a new result.
  const [one, other] = useAppSelectorShallowEqual((state) =>
    possibleOpponents.map((id) => getTeamName(getTeamOwner(state, leagueId, id), id)),
  );
  if (!one) return <BracketSlot isBye={status === 'BYE'} isQuiet text={status} />;
  return (
    <BracketSlot description={`or ${other}`} isQuiet text={one}>
      <AppText style={styles.footnote}>{status}</AppText>
    </BracketSlot>
  );
}

function TeamSlot({ rosterId, ...props }: BracketMatchupCellProps & { rosterId: number }) {
  const { leagueId, matchup, weeks, losersMoveOn } = props;
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const owner = useAppSelector((state) => getTeamOwner(state, leagueId, rosterId));
  const legsByWeek = useAppSelector(({ league }) => league.matchupsInLeagueMap[leagueId]);
  const name = getTeamName(owner, rosterId);
  // A week whose leg isn't in the store adds no entry, so there can be fewer scores than weeks.
  const scores = weeks.flatMap((week) => legsByWeek?.[week]?.[rosterId] ?? []).map(getLegPoints);
  const movesOn = matchup.winner === rosterId;
  // While there is no winner, neither team counts as out, and both keep the primary colour.
  const isOut = !!matchup.winner && !movesOn;
  const total = sumOf(scores);
  // The last week is the rest, so that the rounded weeks add up to the total above them.
  const first = scores.slice(0, -1).map(Math.round);
  // Weeks of 100.4 and 90.4 make 190.8, which rounds to 191: the first shows as 100 and the last
  // as 191 - 100 = 91, where rounding it alone would give 90. With no scores or just one, this
  // line isn't shown.
  const summands = [...first, Math.round(total) - sumOf(first)];
  const openColor = isOut ? theme.secondaryText : theme.primaryText;
  // Colours the points of the team that moves on; the other team's use the open colour.
  const onwardColor = losersMoveOn ? theme.salmon : theme.mint;

  // Points are hidden when nothing is held for the round's weeks, and also when the second slot is
  // a bye, since the first team then has no opponent to be measured against.
  return (
    <BracketSlot
      isQuiet={isOut}
      picture={
        <Avatar
          avatar={getTeamAvatar(owner)}
          displayName={name}
          noBorder
          width={SLOT_PICTURE_SIZE}
        />
      }
      text={name}
    >
      {scores.length > 0 && matchup.team2.status !== 'BYE' && (
        <View style={styles.scores}>
          <AppText color={movesOn ? onwardColor : openColor} style={styles.total}>
            {formatPoints(total)}
          </AppText>
          {scores.length > 1 && <AppText style={styles.footnote}>{summands.join(' + ')}</AppText>}
        </View>
      )}
    </BracketSlot>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  scores: { alignItems: 'flex-end' },
  total: { ...Fonts.Styles.Body3Bold, fontVariant: ['tabular-nums'] },
  footnote: { ...Fonts.Styles.Footnote, color: theme.secondaryText },
}));
