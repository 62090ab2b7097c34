/*
 * Stacks the blocks of a player card's summary, each switched on by the sport, the league and
 * whether the card serves picks. A calendar worked out from the store settles which season and
 * week many of the blocks are given, while the rest comes from the card's values, handed on whole
 * or in part. The news are marked as read here and not in the news block, and the unread flag is
 * passed down to it. A block whose condition fails is not mounted, so none of its own hooks run.
 */
import { AnalyticsSources } from '@/core/analytics';
import { useAppSelectorShallowEqual } from '@/core/store';
import { PicksProjectionBannerForPlayer } from '@/features/picks/player/picks_projection_banners';
import { PlayerNote } from '@/features/players/notes/player_note';
import { NbaPlayerResearch } from '@/v2/fantasy_tab/basketball/research/nba_player_research';
import { useLeagueValue } from '@/v2/fantasy_tab/hooks';
import { CARD_INSET, CardSection, SidewaysRow } from '../card_section';
import type { CardValues } from '../card_values';
import { DailyDraftStatsBanner } from '../daily_draft/daily_draft_stats';
import { CrossLeagueOwnershipManager } from '../leagues/cross_league_ownership_manager';
import { PlayerProjectionsStatsCarouselNfl } from '../projections/player_projections_stats_carousel_nfl';
import { PlayerAverageStatsRow } from './player_average_stats_row';
import { PlayerInterestOwnersList } from './player_interest_owners_list';
import { RecentNews, useReadNews } from './recent_news';
import { Block, SeasonBlocks } from './season_blocks';
import { SeasonOutlook } from './season_outlook';
import { getSummaryCalendar } from './summary_calendar';

/**
 * These lists act independently: nba has averages, ranks and news, mlb has averages alone of the
 * three, and nfl has ranks and news. The last list excludes, so a sport named in none of them
 * still gets news.
 */
const WITH_AVERAGES = ['nba', 'mlb'];
const WITH_RANKS = ['nfl', 'nba'];
const WITHOUT_NEWS = ['mlb', 'cfb', 'cbb'];

/** The first tab of a card: all that one needs to know of him to decide. */
export function TabSummary(card: CardValues) {
  const { player, playerId, sport, team, currentSeason, usePicksPlayerCard } = card;
  // The shallow comparison looks at the calendar's fields, so a newly built object with equal
  // values doesn't redraw the tab. The league's status is undefined when no league is held under
  // the id.
  const calendar = useAppSelectorShallowEqual(({ sportInfo, league }) =>
    getSummaryCalendar(sport, sportInfo[sport], league.leaguesMap[card.leagueId ?? '']?.status),
  );
  // Reads the card's own league id, not the one narrowed below, so a picks card still follows its
  // league's season. Without a league the carousel falls back to the current season.
  const leagueSeason = useLeagueValue(card.leagueId, (league) => league?.season);
  // Withholding the id on a picks card also drops the note, the interested owners and the picks
  // banner, which all need it.
  const leagueId = usePicksPlayerCard ? undefined : card.leagueId;
  // An explicit false is an answer and hides the block; only null or undefined falls through to
  // the draft check. So an unset flag shows the block outside a draft and hides it within one.
  const hasOtherLeagues =
    !usePicksPlayerCard && (card.allowCrossLeagueOwnership ?? !card.draftType);
  // Also on a card without news, or the mark in his rows would stay yellow for good.
  const hasPlayerNewsUnread = useReadNews(sport, playerId);
  const who = { sport, playerId };

  // For the season blocks the calendar is spread after the card, so its value wins where both have
  // a field of the same name.
  return (
    <>
      {!!leagueId && <PlayerNote leagueId={leagueId} playerId={playerId} />}
      {!!leagueId && <PlayerInterestOwnersList leagueId={leagueId} playerId={playerId} />}
      {WITH_AVERAGES.includes(sport) && (
        <CardSection title={`SEASON AVERAGE${calendar.averageLabel}`}>
          <SidewaysRow>
            <Block>
              <PlayerAverageStatsRow {...who} season={calendar.averageSeason} />
            </Block>
          </SidewaysRow>
        </CardSection>
      )}
      {WITH_RANKS.includes(sport) && (
        <SeasonBlocks {...card} {...calendar} isHideLeagueOwnership={usePicksPlayerCard} />
      )}
      {calendar.hasOutlook && <SeasonOutlook {...card} />}
      {sport === 'nfl' && !!team && (
        <PlayerProjectionsStatsCarouselNfl
          {...who}
          currentWeek={calendar.currentWeek}
          isPicks={card.isPicks}
          leagueId={leagueId}
          scoringSettings={card.scoringSettings}
          season={leagueSeason ?? currentSeason}
          team={team}
        />
      )}
      {sport === 'nba' && !!team && !usePicksPlayerCard && (
        <NbaPlayerResearch
          {...who}
          leagueId={leagueId}
          player={player}
          team={team}
          isPlayerCard
          season={currentSeason}
          week={calendar.currentWeek}
        />
      )}
      {sport === 'nfl' && (
        <DailyDraftStatsBanner {...who} season={currentSeason} week={calendar.sportWeek} />
      )}
      {sport === 'nfl' && !!leagueId && (
        <PicksProjectionBannerForPlayer
          {...who}
          leagueId={leagueId}
          team={team}
          position={player.position}
          season={currentSeason}
          source={AnalyticsSources.PicksUpsellSource.Summary}
          style={{ marginHorizontal: CARD_INSET }}
          useMultipleModal
          week={calendar.sportWeek}
        />
      )}
      {hasOtherLeagues && <CrossLeagueOwnershipManager {...who} originalLeagueId={leagueId} />}
      {!WITHOUT_NEWS.includes(sport) && player.position !== 'DEF' && (
        <RecentNews {...who} hasPlayerNewsUnread={hasPlayerNewsUnread} />
      )}
    </>
  );
}
