/*
 * Ties each notice type to the component that draws it and to the default look of its panel. The
 * table is plain data with no logic beyond one small predicate. Its mapped type requires an entry
 * for each `NoticeType` and checks every component against the payload of its own type, so a new
 * type does not compile until it is listed here.
 */
import type { ComponentType } from 'react';
import type { SlideDownLook, SlideDownPayloads } from '@/state/native_ui';
import { darkTheme, redesignDarkTheme as theme } from '@/ui/theme';
import { CHECKLIST_HEIGHT, LeagueCreatedOnboardingView } from './contents/checklist';
import {
  JoinMatchmakingLeagueSlider,
  LeagueImportSuccessSlider,
  NotificationLeagueCreatedConfirmation,
} from './contents/confirmations';
import { NotificationCreateLeagueMotivation } from './contents/motivation';
import { NewSeasonReminder } from './contents/new_season_reminder';
import {
  ChannelsPromptSlider,
  CookieGiveAway,
  DraftReminder,
  LineupReminder,
  PlayoffsReminderSlider,
  SmsReminder,
} from './contents/reminders';
import {
  CreateSquadPromoReminder,
  CreateSquadReminder,
  MlbSquadPromoSlider,
} from './contents/squad_promotions';
import type { NoticeProps, NoticeType } from './notice_types';

/** A type's content, and how its panel looks where the request does not say. */
export interface NoticeKind<Type extends NoticeType> extends Omit<SlideDownLook, 'customStyles'> {
  /**
   * Receives the payload of this very type together with `onClose`; a component made for another
   * payload is refused by the compiler where the two do not fit.
   */
  Content: ComponentType<NoticeProps<Type>>;
  /** Without this field of the payload there is nothing to show. */
  needs?: keyof SlideDownPayloads[Type];
  /** For a content that may grow to the window's height. */
  fillsWindow?: (payload: SlideDownPayloads[Type]) => boolean;
  /** It would come too late behind one that stays until it is put away. */
  isUrgent?: boolean;
}

/**
 * Read from the dark theme once, when the module loads, so panels using it keep this colour
 * whichever theme is active.
 */
const CARD = darkTheme.secondaryBackgroundColor;

/**
 * The entries with `noPadding` are those whose content wraps itself in `Inset`; change the two
 * together. `needs` names the field that the content cannot do without:
 * `create_squad_promo_reminder` has none because its content copes with a missing payload. Where
 * `height` or `backgroundColor` is left out, the entry sets no default for it. The draft reminder
 * alone is urgent, as its message is tied to a start time.
 */
export const NOTICE_KINDS: { [Type in NoticeType]: NoticeKind<Type> } = {
  channels_reminder: { Content: ChannelsPromptSlider, height: 220 },
  cookie_giveaway: {
    Content: CookieGiveAway,
    height: 220,
    backgroundColor: darkTheme.primaryBackgroundColor,
  },
  create_squad_promo_reminder: { Content: CreateSquadPromoReminder, height: 236, noPadding: true },
  create_squad_reminder: {
    Content: CreateSquadReminder,
    needs: 'sport',
    height: 363,
    noPadding: true,
  },
  draft_reminder: { Content: DraftReminder, needs: 'draftId', isUrgent: true },
  join_matchmaking_league: {
    Content: JoinMatchmakingLeagueSlider,
    needs: 'lobby',
    height: 265,
    backgroundColor: CARD,
  },
  mlb_squad_promo: {
    Content: MlbSquadPromoSlider,
    height: 260,
    noPadding: true,
    backgroundColor: theme.gradients.gray,
  },
  league_import_success: {
    Content: LeagueImportSuccessSlider,
    needs: 'league',
    backgroundColor: CARD,
  },
  lineup_reminder: { Content: LineupReminder, needs: 'leagueId' },
  playoffs_reminder: { Content: PlayoffsReminderSlider, needs: 'leagueId' },
  sms_reminder: { Content: SmsReminder, needs: 'leagueId' },
  new_season_reminder: { Content: NewSeasonReminder, needs: 'sport', height: 240, noPadding: true },
  create_league_motivation: {
    Content: NotificationCreateLeagueMotivation,
    needs: 'id',
    height: 230,
  },
  league_created_confirmation: {
    Content: NotificationLeagueCreatedConfirmation,
    needs: 'league',
    height: 236,
  },
  league_created_onboarding: {
    Content: LeagueCreatedOnboardingView,
    needs: 'league',
    height: CHECKLIST_HEIGHT,
    // True for a commissioner, whose checklist may grow to the window; for other members the
    // height stays at `CHECKLIST_HEIGHT`.
    fillsWindow: ({ isCommish }) => isCommish,
    disableAutoClose: true,
    backgroundColor: 'transparent',
  },
};
