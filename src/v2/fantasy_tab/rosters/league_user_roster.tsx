/*
 * Puts together the whole view of one team in one week: lineup sections, warnings, week controls,
 * promotions and draft picks. The sections come from a selector over the store, while
 * `useLineupEditing` decides which of them may be changed and supplies the handler for a pressed
 * slot. `useLeagueWeek` tells how the loading of the week stands, which settles whether rows, a
 * placeholder or an error are shown. Live scores are written to the store by a listener, so rows
 * get them from there and not through props.
 */
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector, useAppSelectorShallowEqual } from '@/core/store';
import { ChannelPostPromoBanner } from '@/features/contests/promotions/channel_post_promo_banner';
import { useHasPicksInLeagues } from '@/features/picks/player/highlighted_line';
import { OverUnderTeamBundlePromoFooter } from '@/features/picks/player/over_under_team_bundle_promo_footer';
import { useScoreListener } from '@/features/scores/live/use_score_listener';
import { MiniShortcut } from '@/minis/list/mini_shortcut';
import { getRosterPlayersSentAndReceived } from '@/state/league';
import { FailedView, RetryNotice } from '@/ui/feedback';
import { useAppWindowDimensions } from '@/ui/hooks';
import { InTurn } from '@/ui/layout';
import { NbaRosterPlayerItem } from '../basketball/roster/nba_roster_player_item';
import { useLeagueSport, useMyRosterId } from '../hooks';
import { useLeagueWeek } from '../matchups/weeks/use_league_week';
import { RosterDraftPicks } from './roster_draft_picks';
import { RosterListItem } from './roster_list_item';
import { RosterRowsLoading } from './roster_rows_loading';
import {
  hasPlayers,
  NoPlayers,
  RosterSection,
  RosterSectionTitle,
  SECTIONS,
} from './roster_section';
import { createRosterSectionsSelector } from './roster_sections';
import { RosterWarning } from './roster_validation_warning';
import { getPlayedPlayers } from './slot_move/played_players';
import { type LineupEditing, useLineupEditing } from './use_lineup_editing';
import { ShareRosterButton, TeamWeekSelector } from './week_controls';

export interface LeagueUserRosterProps extends LineupEditing {
  /** It posts the choice as type "team"; the host holds the week. */
  showWeekSelector?: boolean;
}

/**
 * The type obliges each entry to take the same props as `RosterListItem`, since one piece of JSX
 * below renders them all. A sport without an entry falls back to that component.
 */
const ROWS_BY_SPORT: Partial<Record<string, typeof RosterListItem>> = {
  nfl: RosterListItem,
  nba: NbaRosterPlayerItem,
};

/** A team in one week, and for whoever may edit it the way to every change. Its host scrolls. */
export function LeagueUserRoster(props: LeagueUserRosterProps) {
  const { leagueId, rosterId, week, useRoster, isCommishForceUpdate } = props;
  const team = { leagueId, rosterId, week, useRoster };
  const sport = useLeagueSport(leagueId);
  const isOwn = useMyRosterId(leagueId) === rosterId;
  // React calls the function given to `useState` once, on mount, and keeps what it returns. Each
  // mounted view thus has a selector of its own for its whole life; one created on every render
  // could not remember its last result.
  const [getSections] = useState(createRosterSectionsSelector);
  const sections = useAppSelector((state) => getSections(state, team));
  // Compared entry by entry, so a rebuilt map with the same contents does not render the list
  // again.
  const played = useAppSelectorShallowEqual((state) => getPlayedPlayers(state, team));
  const sentAway = useAppSelector(
    (state) =>
      getRosterPlayersSentAndReceived(state, leagueId, week, rosterId).rosterPlayersSentAndReceived1
        .sentAwayPlayersMap,
  );
  // `permission` holds one flag per section, and `isStandIn` marks a lineup shown in place of the
  // week's own.
  const { permission, openSlotMove, isStandIn, numOverRosterLimit } = useLineupEditing(props);
  const { status, reload, isAwaited } = useLeagueWeek(leagueId, week);
  useScoreListener(sport, { dispatchToStore: true });

  const { width } = useAppWindowDimensions();
  // The hook has to stand on the left of `&&`. On the right it would be skipped while the sport is
  // not `nfl`, and React needs the same hooks in the same order on every render.
  const hasStrip = useHasPicksInLeagues() && sport === 'nfl';
  const Row = ROWS_BY_SPORT[sport ?? ''] ?? RosterListItem;
  // The reserve and the taxi squad can be left for the bench at any time.
  const isLockedByGames = (section: string) =>
    !isCommishForceUpdate && (section === 'starters' || section === 'bench');
  // The reserve may be edited but the starters may not: that combination is what shows the warning
  // about too many players.
  const isOverSize = permission.reserve && !permission.starters;
  // Used in the loading view as well as above the starters, so the week can still be changed while
  // its data is on the way or has failed.
  const controls = (
    <>
      {props.showWeekSelector && <TeamWeekSelector {...team} />}
      <ShareRosterButton {...team} />
    </>
  );

  if (!sections || isAwaited || (isStandIn && status === 'loading')) {
    return (
      <View>
        <RosterSectionTitle controls={controls} title={localize(KEYS.roster.starters)} />
        {status === 'failed' ? <FailedView onRetry={reload} /> : <RosterRowsLoading />}
      </View>
    );
  }
  // Rows are keyed by index because a row stands for a slot: after a move the slot keeps its row
  // and gets another player, and empty slots could not be told apart by player id. `hasPlayed`
  // needs both a section bound by games and an entry in `played`, so a reserve player whose game
  // is over stays movable, as does a starter under `isCommishForceUpdate`. The off-roster mark is
  // left out with `useRoster`.
  return (
    <View>
      {isOverSize && (
        <RosterWarning
          containerStyle={styles.warning}
          message={localize(KEYS.roster.overSize, { count: numOverRosterLimit })}
        />
      )}
      {status === 'failed' && (
        <RetryNotice onPress={reload} text={localize(KEYS.roster.scoresFailed)} />
      )}
      {hasPlayers(sections) ? (
        SECTIONS.map(([name, title]) => (
          <Fragment key={name}>
            <RosterSection controls={name === 'starters' && controls} title={localize(title)}>
              {sections[name].map((item, index) => (
                <Row
                  hasPlayed={isLockedByGames(name) && !!played[item.playerId]}
                  index={index}
                  isAllowUpdateLineup={permission[name]}
                  isOffRoster={!useRoster && sentAway[item.playerId]}
                  isPlaying={played[item.playerId] === 'in_game'}
                  item={item}
                  key={index}
                  leagueId={leagueId}
                  onPressSwitchRosterItem={openSlotMove}
                  rosterId={rosterId}
                  week={week}
                />
              ))}
            </RosterSection>
            {name === 'starters' && hasStrip && (
              <InTurn>
                <ChannelPostPromoBanner
                  analyticsSource="fantasy_team_tab"
                  containerStyle={styles.strip}
                  itemPadding={32}
                  width={width}
                />
              </InTurn>
            )}
          </Fragment>
        ))
      ) : (
        <NoPlayers />
      )}
      {isOwn && !!sport && (
        <OverUnderTeamBundlePromoFooter leagueId={leagueId} sport={sport} style={styles.warning} />
      )}
      {isOwn && sport === 'nfl' && (
        <InTurn>
          <MiniShortcut source="fantasy_team_tab" />
        </InTurn>
      )}
      <RosterDraftPicks leagueId={leagueId} rosterId={rosterId} />
    </View>
  );
}

const styles = StyleSheet.create({
  warning: { marginHorizontal: 12, marginBottom: 12 },
  strip: { alignItems: 'center', paddingVertical: 8 },
});
