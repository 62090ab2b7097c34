// Reducers, not doors: a door would bring its module's operations and requests into the start-up.
import { type Reducer, type RootState, registerEffects, registerReducers } from '@/core/store';
import { reducer as audio } from '@/state/audio/reducer';
import { reducer as auth } from '@/state/auth/reducer';
import { reducer as bootstrap } from '@/state/bootstrap/reducer';
import { reducer as branch } from '@/state/branch/reducer';
import { reducer as breadcrumb } from '@/state/breadcrumb/reducer';
import { reducer as channel } from '@/state/channel/reducer';
import { commentEffects } from '@/state/comment/effects';
import { reducer as comment } from '@/state/comment/reducer';
import { reducer as contact } from '@/state/contact/reducer';
import { reducer as debug } from '@/state/debug/reducer';
import { reducer as device } from '@/state/device/reducer';
import { reducer as dfs } from '@/state/dfs/reducer';
import { reducer as dm } from '@/state/dm/reducer';
import { reducer as draft } from '@/state/draft/reducer';
import { reducer as error } from '@/state/error/reducer';
import { reducer as event } from '@/state/event/reducer';
import { floatieEffects } from '@/state/floaties/effects';
import { reducer as friend } from '@/state/friend/reducer';
import { reducer as giphy } from '@/state/giphy/reducer';
import { reducer as hero } from '@/state/hero/reducer';
import { reducer as iap } from '@/state/iap/reducer';
import { reducer as inbox } from '@/state/inbox/reducer';
import { reducer as invite } from '@/state/invite/reducer';
import { reducer as league } from '@/state/league/reducer';
import { reducer as leagueImport } from '@/state/league_import/reducer';
import { reducer as legal } from '@/state/legal/reducer';
import { reducer as localData } from '@/state/local_data/reducer';
import { reducer as localPreference } from '@/state/local_preference/reducer';
import { reducer as location } from '@/state/location/reducer';
import { reducer as lol } from '@/state/lol/reducer';
import { reducer as matchmaking } from '@/state/matchmaking/reducer';
import { reducer as mini } from '@/state/mini/reducer';
import { reducer as misc } from '@/state/misc/reducer';
import { reducer as nativeNav } from '@/state/native_nav/reducer';
import { reducer as nativePopup } from '@/state/native_popup/reducer';
import { reducer as nativeUI } from '@/state/native_ui/reducer';
import { reducer as network } from '@/state/network/reducer';
import { reducer as notification } from '@/state/notification/reducer';
import { reducer as onboarding } from '@/state/onboarding/reducer';
import { reducer as player } from '@/state/player/reducer';
import { reducer as poll } from '@/state/poll/reducer';
import { reducer as preference } from '@/state/preference/reducer';
import { reducer as presence } from '@/state/presence/reducer';
import { reducer as profile } from '@/state/profile/reducer';
import { reducer as reactions } from '@/state/reactions/reducer';
import { reducer as readReceipt } from '@/state/read_receipt/reducer';
import { reducer as request } from '@/state/request/reducer';
import { reducer as responsibleGaming } from '@/state/responsible_gaming/reducer';
import { reducer as role } from '@/state/role/reducer';
import { reducer as score } from '@/state/score/reducer';
import { reducer as search } from '@/state/search/reducer';
import { reducer as sharedNavParams } from '@/state/shared_nav_params/reducer';
import { reducer as signUp } from '@/state/sign_up/reducer';
import { reducer as sportInfo } from '@/state/sport_info/reducer';
import { reducer as sticker } from '@/state/sticker/reducer';
import { reducer as subscription } from '@/state/subscription/reducer';
import { reducer as syncRoster } from '@/state/sync_roster/reducer';
import { reducer as team } from '@/state/team/reducer';
import { reducer as topic } from '@/state/topic/reducer';
import { reducer as ui } from '@/state/ui/reducer';
import { reducer as user } from '@/state/user/reducer';
import { reducer as voiceChat } from '@/state/voice_chat/reducer';
import { reducer as wallet } from '@/state/wallet/reducer';
import { reducer as watchlist } from '@/state/watchlist/reducer';

/** A slice that a module declares and nobody lists below is an error here, not a gap at run time. */
type SliceTable = {
  // The store keeps the times of requests itself.
  [Key in Exclude<keyof RootState, 'timestamp'>]: Reducer<RootState[Key]>;
};

registerReducers({
  audio,
  auth,
  bootstrap,
  branch,
  breadcrumb,
  channel,
  comment,
  contact,
  debug,
  device,
  dfs,
  dm,
  draft,
  error,
  event,
  friend,
  giphy,
  hero,
  iap,
  inbox,
  invite,
  league,
  leagueImport,
  legal,
  localData,
  localPreference,
  location,
  lol,
  matchmaking,
  mini,
  misc,
  nativeNav,
  nativePopup,
  nativeUI,
  network,
  notification,
  onboarding,
  player,
  poll,
  preference,
  presence,
  profile,
  reactions,
  readReceipt,
  request,
  responsibleGaming,
  role,
  score,
  search,
  sharedNavParams,
  signUp,
  sportInfo,
  sticker,
  syncRoster,
  team,
  subscription,
  topic,
  ui,
  user,
  voiceChat,
  wallet,
  watchlist,
} satisfies SliceTable);

registerEffects([commentEffects, floatieEffects]);
