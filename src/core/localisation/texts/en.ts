/*
 * Gathers the English texts of the separate subject files into one flat record, en. Named imports
 * bring in the exports, and lazyRecord receives one function per key that returns the matching
 * text group. The folders do not show in the result: a key is the export's own name, so names must
 * be unique across subjects. The type of en is also what the Spanish texts are declared against,
 * which makes the set of keys here the one to extend first when a text group is added.
 */
import { lazyRecord } from '@/utils/records';
import {
  createAccount,
  forgotScreen,
  introScreen,
  newPasswordScreen,
  pushNotification,
  systemSettings,
  validate,
  verifyCodeScreen,
} from './account/en';
import {
  chatCommand,
  chatList,
  commentEmbedDraftOrder,
  commentEmbedInvite,
  commentEmbedLeagueTransaction,
  dmNav,
} from './chat/en';
import { common } from './common/en';
import { draftSettings, mockDraft, pickTimer } from './draft_settings/en';
import { draftboard, queue } from './draftboard/en';
import { feedback } from './feedback/en';
import { leagueDetail } from './league_detail/en';
import {
  leagueCountdownCard,
  leagueDraftCard,
  leagueSchedule,
  leagueScoringCard,
  leagueTeamCard,
  leagueTeamItem,
  postDraft,
  weeklyReport,
} from './league_home/en';
import { leagueNav } from './league_nav/en';
import {
  league,
  lolPlayerSummary,
  onboarding,
  pickBanModal,
  playerCard,
  scoreBreakdown,
  summonerNameScreen,
} from './league_of_legends/en';
import { leagueRules, leagueSettings, mainSettings, playoffSettings } from './league_settings/en';
import { loginScreen } from './login_screen/en';
import { navigation } from './navigation/en';
import {
  chooseGame,
  createLeague,
  inviteFriends,
  leagueInviteFriendsButton,
  leagueScreen,
  notification,
} from './new_league/en';
import { roster } from './roster/en';
import { leagueTransactions } from './transactions/en';

/** A subject's file is evaluated when one of its texts is first needed. */
export const en = lazyRecord({
  // The arrow function matters: writing the imported value here directly would read it while the
  // record is being built, not when the text is asked for.
  chatCommand: () => chatCommand,
  chatList: () => chatList,
  chooseGame: () => chooseGame,
  commentEmbedDraftOrder: () => commentEmbedDraftOrder,
  commentEmbedInvite: () => commentEmbedInvite,
  commentEmbedLeagueTransaction: () => commentEmbedLeagueTransaction,
  common: () => common,
  createAccount: () => createAccount,
  createLeague: () => createLeague,
  dmNav: () => dmNav,
  draftboard: () => draftboard,
  draftSettings: () => draftSettings,
  feedback: () => feedback,
  forgotScreen: () => forgotScreen,
  introScreen: () => introScreen,
  inviteFriends: () => inviteFriends,
  // Comes from the league_of_legends subject, unlike the other league keys around it, which belong
  // to general league screens.
  league: () => league,
  leagueCountdownCard: () => leagueCountdownCard,
  leagueDetail: () => leagueDetail,
  leagueDraftCard: () => leagueDraftCard,
  leagueInviteFriendsButton: () => leagueInviteFriendsButton,
  leagueNav: () => leagueNav,
  leagueSchedule: () => leagueSchedule,
  leagueScoringCard: () => leagueScoringCard,
  leagueScreen: () => leagueScreen,
  leagueRules: () => leagueRules,
  leagueSettings: () => leagueSettings,
  leagueTeamCard: () => leagueTeamCard,
  leagueTeamItem: () => leagueTeamItem,
  leagueTransactions: () => leagueTransactions,
  loginScreen: () => loginScreen,
  lolPlayerSummary: () => lolPlayerSummary,
  onboarding: () => onboarding,
  mainSettings: () => mainSettings,
  // Shares its source file with draftSettings and pickTimer, though the three are separate keys
  // here.
  mockDraft: () => mockDraft,
  navigation: () => navigation,
  newPasswordScreen: () => newPasswordScreen,
  notification: () => notification,
  pickBanModal: () => pickBanModal,
  pickTimer: () => pickTimer,
  playerCard: () => playerCard,
  playoffSettings: () => playoffSettings,
  postDraft: () => postDraft,
  pushNotification: () => pushNotification,
  // Exported by the draftboard file, next to draftboard itself.
  queue: () => queue,
  roster: () => roster,
  scoreBreakdown: () => scoreBreakdown,
  summonerNameScreen: () => summonerNameScreen,
  systemSettings: () => systemSettings,
  // The account subject's validation texts; the draft name message sits apart, under
  // draftSettings.validate.
  validate: () => validate,
  verifyCodeScreen: () => verifyCodeScreen,
  weeklyReport: () => weeklyReport,
});
