/*
 * Draws a best-ball team as sections of player rows, with its draft picks below. The team's
 * league, roster and week drive everything: one hook sorts the players into sections, another
 * loads the week, and a third reports who has played. Until both the sections and the week's data
 * are there a placeholder stands in; if loading failed, a retry notice appears above whatever rows
 * can be drawn.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsSources } from '@/core/analytics';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelectorShallowEqual } from '@/core/store';
import { PicksProjectionBannerForRoster } from '@/features/picks/player/picks_projection_banners';
import { useScoreListener } from '@/features/scores/live/use_score_listener';
import { RetryNotice } from '@/ui/feedback';
import { InTurn } from '@/ui/layout';
import { useLeagueSport, useLeagueValue } from '../../hooks';
import { useLeagueWeek } from '../../matchups/weeks/use_league_week';
import type { LeagueUserRosterProps } from '../league_user_roster';
import { RosterDraftPicks } from '../roster_draft_picks';
import { RosterListItem, type RosterListItemProps } from '../roster_list_item';
import { RosterRowsLoading } from '../roster_rows_loading';
import { hasPlayers, NoPlayers, RosterSection, SECTIONS } from '../roster_section';
import type { TeamView } from '../roster_sections';
import { getPlayedPlayers } from '../slot_move/played_players';
import { TeamWeekSelector } from '../week_controls';
import { BestballRosterSlotPositionSquare } from './bestball_roster_slot_position_square';
import { useBestballSections } from './use_bestball_sections';

/**
 * The usual roster row with its slot replaced: the square comes from the item's slot position, so
 * the slot given here overrides one in the props.
 */
const BestballRosterRow = (props: RosterListItemProps) => (
  <RosterListItem
    {...props}
    slot={<BestballRosterSlotPositionSquare slotPosition={props.item.slotPosition} />}
  />
);

type BestballLeagueUserRosterProps = TeamView & Pick<LeagueUserRosterProps, 'showWeekSelector'>;

/** A team for which nobody sets a lineup: its best players of the week stand first. Its host scrolls. */
export function BestballLeagueUserRoster(props: BestballLeagueUserRosterProps) {
  // The selector flag is split off so that the rest is exactly the team, which can go whole to the
  // hooks and to the week selector.
  const { showWeekSelector, ...team } = props;
  const { leagueId, rosterId, week } = team;
  const sections = useBestballSections(team);
  // Maps player ids to their state in the week; a row counts as playing only at "in_game". The
  // shallow comparison means that a new map with the same values causes no redraw.
  const played = useAppSelectorShallowEqual((state) => getPlayedPlayers(state, team));
  // A failed load isn't the same as an awaited one: it doesn't hold back the rows, and reload goes
  // to the retry notice.
  const { status, reload, isAwaited } = useLeagueWeek(leagueId, week);
  const sport = useLeagueSport(leagueId);
  const season = useLeagueValue(leagueId, (league) => league?.season);
  // Called before the early return below, as hooks must run in the same order on each render, the
  // loading ones included.
  useScoreListener(sport, { dispatchToStore: true });

  // Their points put them in order.
  if (!sections || isAwaited) return <RosterRowsLoading />;
  // The sections come in the order of SECTIONS. Only the starters carry extras: the week selector
  // as their controls, if asked for, and the picks banner after their rows, which needs both the
  // NFL and a known season. Without players a single notice replaces all the sections, but the
  // draft picks remain.
  return (
    <View>
      {status === 'failed' && (
        <RetryNotice onPress={reload} text={localize(KEYS.roster.scoresFailed)} />
      )}
      {hasPlayers(sections) ? (
        SECTIONS.map(([name, title]) => (
          <Fragment key={name}>
            <RosterSection
              controls={name === 'starters' && showWeekSelector && <TeamWeekSelector {...team} />}
              title={localize(title)}
            >
              {sections[name].map((item, index) => (
                <BestballRosterRow
                  index={index}
                  isPlaying={played[item.playerId] === 'in_game'}
                  item={item}
                  key={index}
                  leagueId={leagueId}
                  rosterId={rosterId}
                  week={week}
                />
              ))}
            </RosterSection>
            {name === 'starters' && sport === 'nfl' && !!season && (
              <InTurn>
                <PicksProjectionBannerForRoster
                  leagueId={leagueId}
                  rosterId={rosterId}
                  sport={sport}
                  season={season}
                  week={week}
                  source={AnalyticsSources.PicksUpsellSource.Team}
                  style={styles.banner}
                />
              </InTurn>
            )}
          </Fragment>
        ))
      ) : (
        <NoPlayers />
      )}
      <RosterDraftPicks leagueId={leagueId} rosterId={rosterId} />
    </View>
  );
}

const styles = StyleSheet.create({ banner: { marginHorizontal: 12, marginBottom: 12 } });
