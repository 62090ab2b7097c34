/*
 * Shows the most recent NFL play that involves a starter of the matchup, in a footer that opens
 * the full play-by-play. Starters are read from the stored legs, recent plays come from the play
 * service, and a single pass over the plays picks the newest one that names a starter. The result
 * goes to a small row with picture, text and tag; without one, the footer shows a loading state or
 * a line of text.
 */
import { type Play, type Player, PlayService } from '@/core/services';
import { appStore, useAppSelectorShallowEqual } from '@/core/store';
import { REGULAR_SEASON } from '@/features/scores/player_points/player_lines';
import { navigateMain } from '@/navigation';
import { findPlayersInPlay, type NamedInPlay } from '@/rules/games';
import { listStarters } from '@/rules/matchups';
import { getRosterMatchup } from '@/state/league';
import { PlayerImage } from '@/ui/player_image';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { useLeagueSeason } from '../../hooks';
import { timeOf } from '../play_by_play/fantasy_plays';
import { getPlayByPlayParams } from '../play_by_play/matchup_params';
import {
  PlayDescription,
  type PlayDescriptionProps,
  PlayTag,
} from '../play_by_play/play_description';
import { FooterPanel, type MatchupFooterProps } from './footer_panel';

/** Games run side by side, so that only their plays' times tell which is the latest. */
function findLatestPlay(plays: readonly Play[], players: readonly Player[]) {
  let latest: { play: Play; named: NamedInPlay[] } | undefined;
  for (const play of plays) {
    // The time is compared first, so the search for players is skipped for plays that can't win.
    // On equal times the one found earlier stays: of matching plays at 5, 9 and 9, the second is
    // kept.
    if (latest && timeOf(play) <= timeOf(latest.play)) continue;
    const named = findPlayersInPlay(play, players);
    // A play that names nobody from the list never becomes the latest, so `named` holds at least
    // one entry. `LatestPlay` relies on that when it reads `named[0]`.
    if (named.length > 0) latest = { play, named };
  }
  return latest;
}

/** The latest play of anybody who starts in a football matchup. */
export function MatchupPlayByPlayFooter(matchup: MatchupFooterProps) {
  const { leagueId, week, rosterId1 } = matchup;
  const styles = themed.useThemedStyles();
  const season = useLeagueSeason(leagueId) ?? '';
  // Absent legs and starter ids without an entry in `player_map` drop out here. Each run builds a
  // new array, so it is compared by its elements; a plain identity check would see a change on
  // every store update.
  const starters = useAppSelectorShallowEqual((state) =>
    Object.values(getRosterMatchup(state, leagueId, week, rosterId1)).flatMap((leg) =>
      leg ? listStarters(leg).flatMap((id) => leg.player_map?.[id] ?? []) : [],
    ),
  );
  const {
    plays,
    recentPlaysTailResult: tail,
    recentPlaysFullResult: full,
  } = PlayService.Hooks.useRecentPlayBySportAndWeek('nfl', REGULAR_SEASON, season, week);
  const latest = findLatestPlay(plays, starters);

  // A play that has been found shows at once, even while either request is still loading. The
  // error text depends on the full request alone and appears only when there is no play to show.
  return (
    <FooterPanel
      isLoading={!latest && (tail.isLoading || full.isLoading)}
      onPress={() =>
        navigateMain('PlayByPlayMatchupModal', getPlayByPlayParams(appStore.getState(), matchup))
      }
    >
      {latest ? (
        <LatestPlay leagueId={leagueId} week={week} {...latest} />
      ) : (
        <AppText style={styles.nothing}>
          {full.isError ? 'The plays didn’t load' : 'No plays from these starters yet'}
        </AppText>
      )}
    </FooterPanel>
  );
}

function LatestPlay(props: Omit<PlayDescriptionProps, 'style'>) {
  const styles = themed.useThemedStyles();
  // A play can name several starters; the picture and its team are those of the first.
  const { player_id: playerId, team } = props.named[0].player;
  return (
    <>
      <PlayerImage playerId={playerId} sport="nfl" team={team ?? undefined} usePhoto width={28} />
      <PlayDescription {...props} numberOfLines={2} style={styles.description} />
      <PlayTag play={props.play} />
    </>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  nothing: { ...Fonts.Styles.Body3, color: theme.gray200 },
  description: { flex: 1, fontSize: 12, lineHeight: 16 },
}));
