import type { LeagueRules } from '@/rules/league';
import type { SlideDownPayloads } from '@/state/native_ui';
import type { MotivationPrompt } from './contents/motivation';

export type NoticeLeague = LeagueRules & { name: string; avatar?: string | null };

declare module '@/state/native_ui' {
  interface SlideDownPayloads {
    channels_reminder: { leagueId: string };
    cookie_giveaway: undefined;
    draft_reminder: {
      draftId: string;
      sport: string;
      leagueName: string;
      startTime: number;
      /** It comes soon, waits for its commissioner, or has begun. */
      stage: 'soon' | 'due' | 'begun';
      isCommish: boolean;
    };
    create_squad_promo_reminder: { leagueId: string };
    create_squad_reminder: { sport: string; leagueId: string };
    join_matchmaking_league: {
      leagueId: string;
      lobby: { sport: string; season: string; season_type: string };
      noOpacity?: boolean;
    };
    mlb_squad_promo: undefined;
    league_import_success: { league: NoticeLeague; platform: string };
    lineup_reminder: { leagueId: string; week: number; emptySlots: number };
    playoffs_reminder: { leagueId: string; isCommish: boolean };
    sms_reminder: { sport: string; leagueId: string };
    new_season_reminder: { sport: string; leagueId?: string };
    create_league_motivation: MotivationPrompt;
    league_created_confirmation: { league: NoticeLeague };
    league_created_onboarding: { league: NoticeLeague; isCommish: boolean; onClose?: () => void };
  }
}

export type NoticeType = keyof SlideDownPayloads;

/** What the host gives a notice's content. */
export interface NoticeProps<Type extends NoticeType> {
  payload: SlideDownPayloads[Type];
  height: number;
  onClose: () => void;
}
