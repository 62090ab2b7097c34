import { captchaSamples } from '@/features/captcha/screens.tour';
import { messageMenuSamples } from '@/features/chat/menu/screens.tour';
import { chatSamples } from '@/features/chat/screens.tour';
import { contestEntrySamples } from '@/features/contests/entry/screens.tour';
import { squadSamples } from '@/features/contests/squads/screens.tour';
import { conversationSamples } from '@/features/direct_messages/screens.tour';
import { inviteSamples } from '@/features/invites/screens.tour';
import { leagueCreationSamples } from '@/features/league_creation/screens.tour';
import { legalSamples } from '@/features/legal/screens.tour';
import { mascotSamples } from '@/features/mascots/screens.tour';
import { matchmakingSamples } from '@/features/matchmaking/screens.tour';
import { mediaCardSamples } from '@/features/media_cards/screens.tour';
import { entrySamples } from '@/features/picks/entries/screens.tour';
import { linesCarouselSamples } from '@/features/picks/live/carousel/screens.tour';
import { playerLineSamples } from '@/features/picks/player/screens.tour';
import { picksSamples } from '@/features/picks/screens.tour';
import { slipSamples } from '@/features/picks/slip/screens.tour';
import { wagerInfoSamples } from '@/features/picks/wager_info/screens.tour';
import { playerCardSamples } from '@/features/player_card/screens.tour';
import { playerSamples } from '@/features/players/screens.tour';
import { profileSamples } from '@/features/profile/screens.tour';
import { scoreSamples } from '@/features/scores/screens.tour';
import { shareSamples } from '@/features/share/screens.tour';
import { signInSamples } from '@/features/sign_in/screens.tour';
import { tradeSamples } from '@/features/trades/screens.tour';
import { tutorialSamples } from '@/features/tutorials/screens.tour';
import { waiverSamples } from '@/features/waivers/screens.tour';
import { identitySamples } from '@/features/wallet/identity/screens.tour';
import { locationSamples } from '@/features/wallet/location/screens.tour';
import { webPageSamples } from '@/features/web_page/screens.tour';
import { miniSamples } from '@/minis/screens.tour';
import type { TourSamples } from '@/navigation';
import { kitSamples } from '@/navigation/modal_hosts/screens.tour';
import { basketballSamples } from '@/v2/fantasy_tab/basketball/screens.tour';
import { bracketSamples } from '@/v2/fantasy_tab/brackets/screens.tour';
import { draftSamples } from '@/v2/fantasy_tab/drafts/screens.tour';
import { leagueHomeSamples } from '@/v2/fantasy_tab/league_detail/screens.tour';
import { leagueSettingsSamples } from '@/v2/fantasy_tab/league_settings/screens.tour';
import { lolSamples } from '@/v2/fantasy_tab/lol/screens.tour';
import { matchupSamples } from '@/v2/fantasy_tab/matchups/screens.tour';
import { reportSamples } from '@/v2/fantasy_tab/reports/screens.tour';
import { rosterSamples } from '@/v2/fantasy_tab/rosters/screens.tour';
import { standingsSamples } from '@/v2/fantasy_tab/standings/screens.tour';
import { swipeTutorialSamples } from '@/v2/fantasy_tab/swipe_tutorials/screens.tour';
import { transactionSamples } from '@/v2/fantasy_tab/transactions/screens.tour';
import { feedSamples } from '@/v2/feed_tab/screens.tour';
import type { Feature } from '../routes';

/** A screen or modal that needs params and has no sample is an error here. */
export const SAMPLES = {
  ...bracketSamples,
  ...captchaSamples,
  ...chatSamples,
  ...contestEntrySamples,
  ...conversationSamples,
  ...draftSamples,
  ...entrySamples,
  ...feedSamples,
  ...identitySamples,
  ...inviteSamples,
  ...kitSamples,
  ...leagueCreationSamples,
  ...leagueHomeSamples,
  ...leagueSettingsSamples,
  ...legalSamples,
  ...locationSamples,
  ...mascotSamples,
  ...matchmakingSamples,
  ...mediaCardSamples,
  ...messageMenuSamples,
  ...miniSamples,
  ...profileSamples,
  ...lolSamples,
  ...matchupSamples,
  ...reportSamples,
  ...rosterSamples,
  ...basketballSamples,
  ...shareSamples,
  ...scoreSamples,
  ...signInSamples,
  ...standingsSamples,
  ...swipeTutorialSamples,
  ...transactionSamples,
  ...tradeSamples,
  ...tutorialSamples,
  ...slipSamples,
  ...squadSamples,
  ...wagerInfoSamples,
  ...linesCarouselSamples,
  ...playerLineSamples,
  ...waiverSamples,
  ...picksSamples,
  ...playerCardSamples,
  ...playerSamples,
  ...webPageSamples,
} satisfies TourSamples<Feature>;
