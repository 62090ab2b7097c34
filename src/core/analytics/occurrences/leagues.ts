/*
 * Turns what users do with leagues, mock drafts and champion picks into named events with small
 * sets of properties. Most go through `track`, which hands one event to both Firebase and
 * Amplitude, while the `branch_` and `fb_` members reach a single other service. The object keeps
 * no state. AnalyticsTracker spreads it beside its sibling groups, so a member name used twice
 * among them would silently replace the earlier one.
 */
import { type Properties, toBranch, toFacebook, track, trackDaily } from '../senders';

export const leagueOccurrences = {
  createLeaguePrompt: (prompt: string, outcome: 'pressed' | 'completed' | 'cancel') =>
    track('create_league_prompt', { prompt, outcome }),
  trackLeagueCreate: (sport: string, settings?: Properties) =>
    track('league_create', { sport, settings }),
  // Reaches Branch alone and carries no settings; a creation that should count in product
  // analytics too needs its own call of `trackLeagueCreate`.
  branch_trackLeagueCreate: (sport: string) => toBranch('league_create', { sport }),
  fb_trackLeagueCreate: (sport: string) => toFacebook('league_create', { sport }),
  trackLeagueCreateType: (sport: string, type: string) =>
    track('league_create_type', { sport, type }),
  trackLeagueCopyType: (sport: string, type: string) => track('league_copy_type', { sport, type }),
  // The type is a number under `leagueType` here, whereas creating and copying send a text under
  // `type`.
  trackLeagueRenewed: (leagueType: number, sport: string, settings?: Properties) =>
    track('league_renewed', { leagueType, sport, settings }),
  trackLeagueImportComplete: (provider: string) => track('league_import_complete', { provider }),
  trackLeagueFilled: (sport: string, size: number, type?: string) =>
    track('league_filled', { sport, size, type }),

  trackLeagueView: (screen: string, sport?: string) => track('league_view', { screen, sport }),
  trackLeagueBestballView: (screen: string, sport?: string) =>
    track('league_bestball_view', { screen, sport }),
  trackLeagueResearch: (action: string) => track('league_research', { action }),
  trackLeagueFreeAgent: () => track('league_free_agent'),
  trackLeagueWaiver: () => track('league_waiver'),
  trackLeagueTrade: () => track('league_trade'),
  trackLeagueTradeExplode: () => track('league_trade_explode'),
  trackLeaguePutOnTradeBlock: () => track('league_put_on_trade_block'),
  trackLeagueLikePlayer: () => track('league_like_player'),

  trackMockDraftCta: (source: string) => track('mock_draft_cta', { source }),
  trackDraftboardCreate: (source?: string) => track('draftboard_create', { source }),
  branch_trackDraftboardCreate: () => toBranch('draftboard_create'),
  fb_trackDraftboardCreate: () => toFacebook('draftboard_create'),

  trackLeagueSelectGame: (context: string, week?: number) =>
    track('league_select_game', { context, week }),
  trackPressNbaLockedIn: () => track('press_nba_locked_in'),
  startLolTutorial: (sport: string) => track('start_lol_tutorial', { sport }),
  finishLolTutorial: (sport: string) => track('finish_lol_tutorial', { sport }),
  trackPickChampion: (sport: string, source: string) => track('pick_champion', { sport, source }),
  trackBanChampion: (sport: string, source: string) => track('ban_champion', { sport, source }),
  // The sport is passed twice: first as the daily key, then as a property. "nfl" and "nba" on one
  // day give two events, a second "nfl" gives none.
  trackBracketLeague: (sport: string) => trackDaily('bracket_league', sport, { sport }),
  trackBracketViewCarousel: () => track('bracket_view_carousel'),
};
