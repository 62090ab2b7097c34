/*
 * Declares the League of Legends screens, grouped by where they are shown: on a stack, as a
 * fullscreen modal or as a sheet. Each is given as a function around `import()`, so its module is
 * loaded only once that function is called.
 */
import { declareScreens, modal, screen } from '@/navigation';

/**
 * The second argument names the export to take from a module. The keys are also those that
 * `lolSamples` is checked against, so renaming one means renaming its sample.
 */
export const lolScreens = declareScreens({
  GenericStackScreens: {
    LolSummonerNameScreen: screen(() => import('./introduction/lol_summoner_name_screen')),
  },
  GlobalFullscreenModals: {
    FantasyLolPromoScreen2: screen(() => import('./introduction/fantasy_lol_promo_screen')),
    LolMatchupScheduleScreen: screen(() => import('./matchup/lol_matchup_schedule_screen')),
    LolWeeklyReportScreen: screen(() => import('./report/lol_weekly_report_screen')),
    LolLeagueMatchupScreen: screen(
      () => import('../matchups/league_matchup_screen'),
      'LeagueMatchupScreen',
    ),
  },
  sheets: {
    fast_five_popup: modal(() => import('./champions/fast_five_modal'), 'FastFiveModal', {
      label: 'New scoring bonuses',
    }),
    lol_bracket_select_team: modal(
      () => import('./pool/lol_bracket_select_team_modal'),
      'LolBracketSelectTeamModal',
      { label: 'Pick the winners', hideGrabHandle: true, fillsWindow: true },
    ),
    lol_pick_ban: modal(() => import('./champions/lol_pick_ban_selector'), 'LolPickBanSelector', {
      label: 'Champions',
    }),
  },
});
