import { type Play, type Player, PlayService } from '@/core/services';
import { useAppSelectorShallowEqual } from '@/core/store';
import { SEASON_TYPE } from '@/features/scores/player_points/player_lines';
import { findPlayersInPlay, getPlayByPlayTag, type NamedInPlay } from '@/rules/games';
import { listStarters } from '@/rules/matchups';
import { getLeagueOwnedPlayersForRound, getMyRosterId, getRosterMatchup } from '@/state/league';
import { PlayerImage } from '@/ui/player_image';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, getLabelColor } from '@/ui/theme';
import { useLeagueSeason } from '../../hooks';
import { FooterPanel, type MatchupFooterProps } from './footer_panel';

const timeOf = ({ time }: Play) => new Date(time).getTime();

/** Games run side by side, so that only their plays' times tell which is the latest. */
function findLatestPlay(plays: readonly Play[], players: readonly Player[]) {
  let latest: { play: Play; named: NamedInPlay[] } | undefined;
  for (const play of plays) {
    if (latest && timeOf(play) <= timeOf(latest.play)) continue;
    const named = findPlayersInPlay(play, players);
    if (named.length > 0) latest = { play, named };
  }
  return latest;
}

/** The latest play of anybody who starts in a football matchup. */
export function MatchupPlayByPlayFooter({ leagueId, round, rosterId1 }: MatchupFooterProps) {
  const styles = themed.useThemedStyles();
  const season = useLeagueSeason(leagueId) ?? '';
  const starters = useAppSelectorShallowEqual((state) =>
    Object.values(getRosterMatchup(state, leagueId, round, rosterId1)).flatMap((leg) =>
      leg ? listStarters(leg).flatMap((id) => leg.player_map?.[id] ?? []) : [],
    ),
  );
  const {
    plays,
    recentPlaysTailResult: tail,
    recentPlaysFullResult: full,
  } = PlayService.Hooks.useRecentPlayBySportAndWeek('nfl', SEASON_TYPE, season, round);
  const latest = findLatestPlay(plays, starters);

  if (latest) return <LatestPlay leagueId={leagueId} round={round} {...latest} />;
  return (
    <FooterPanel isLoading={tail.isLoading || full.isLoading}>
      <AppText style={styles.nothing}>
        {full.isError ? 'The plays didn’t load' : 'No plays from these starters yet'}
      </AppText>
    </FooterPanel>
  );
}

interface LatestPlayProps {
  leagueId: string;
  round: number;
  play: Play;
  named: NamedInPlay[];
}

const MARK = '\n';

function LatestPlay({ leagueId, round, play, named }: LatestPlayProps) {
  const styles = themed.useThemedStyles();
  const ownNames = useAppSelectorShallowEqual((state) => {
    const owners = getLeagueOwnedPlayersForRound(state, leagueId, round);
    const myRosterId = getMyRosterId(state, leagueId);
    return named.flatMap(({ player, name }) =>
      myRosterId && owners[player.player_id]?.roster_id === myRosterId ? name : [],
    );
  });
  const { tag, tagColor = '' } = getPlayByPlayTag(play.metadata);
  const { player_id: playerId, team } = named[0].player;
  // Every second piece is a name.
  const pieces = named
    .reduce(
      (text, { name }) => text.replace(name, () => MARK + name + MARK),
      play.metadata?.description?.replaceAll(MARK, ' ') ?? '',
    )
    .split(MARK);

  return (
    <FooterPanel>
      <PlayerImage playerId={playerId} sport="nfl" team={team ?? undefined} usePhoto width={28} />
      <AppText numberOfLines={2} style={styles.description}>
        {pieces.map((piece, index) => (
          <AppText
            inheritStyles
            key={index}
            style={index % 2 === 1 && [styles.name, ownNames.includes(piece) && styles.own]}
          >
            {piece}
          </AppText>
        ))}
      </AppText>
      {tag && (
        <AppText
          color={getLabelColor(tagColor)}
          style={[styles.tag, { backgroundColor: tagColor }]}
        >
          {tag}
        </AppText>
      )}
    </FooterPanel>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  nothing: { ...Fonts.Styles.Body3, color: theme.gray200 },
  description: { ...Fonts.Styles.Body3, flex: 1, lineHeight: 16, color: theme.gray200 },
  name: { ...Fonts.Styles.Body3Bold, color: theme.white },
  own: { color: theme.yellow },
  tag: {
    ...Fonts.Styles.Overline,
    paddingHorizontal: 6,
    lineHeight: 18,
    borderRadius: 6,
    overflow: 'hidden',
  },
}));
