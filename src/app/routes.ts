import { captchaScreens } from '@/features/captcha/screens';
import { messageMenuScreens } from '@/features/chat/menu/screens';
import { chatScreens } from '@/features/chat/screens';
import { announcementScreens } from '@/features/contests/announcements/screens';
import { contestEntryScreens } from '@/features/contests/entry/screens';
import { squadScreens } from '@/features/contests/squads/screens';
import { developerScreens } from '@/features/developer/screens';
import { conversationScreens } from '@/features/direct_messages/screens';
import { inviteScreens } from '@/features/invites/screens';
import { kitGalleryScreens } from '@/features/kit_gallery/screens';
import { leagueCreationScreens } from '@/features/league_creation/screens';
import { TermsAndConditionsScreensInterface } from '@/features/legal/screens';
import { MascotShopScreensInterface } from '@/features/mascots/screens';
import { matchmakingScreens } from '@/features/matchmaking/screens';
import { mediaCardScreens } from '@/features/media_cards/screens';
import { OnboardingInterface } from '@/features/onboarding/screens';
import { entryScreens } from '@/features/picks/entries/screens';
import { linesCarouselScreens } from '@/features/picks/live/carousel/screens';
import { playerLineScreens } from '@/features/picks/player/screens';
import { picksScreens } from '@/features/picks/screens';
import { slipScreens } from '@/features/picks/slip/screens';
import { wagerInfoScreens } from '@/features/picks/wager_info/screens';
import { playerCardScreens } from '@/features/player_card/screens';
import { playerScreens } from '@/features/players/screens';
import { ProfileScreensInterface } from '@/features/profile/screens';
import { NotificationsScreensInterface } from '@/features/requests/screens';
import { scoreScreens } from '@/features/scores/screens';
import { ShareScreensInterface } from '@/features/share/screens';
import { signInScreens } from '@/features/sign_in/screens';
import { tradeScreens } from '@/features/trades/screens';
import { tutorialScreens } from '@/features/tutorials/screens';
import { waiverScreens } from '@/features/waivers/screens';
import { identityScreens } from '@/features/wallet/identity/screens';
import { locationScreens } from '@/features/wallet/location/screens';
import { walletScreens } from '@/features/wallet/screens';
import { webPageScreens } from '@/features/web_page/screens';
import { miniScreens } from '@/minis/screens';
import { DeferredRoutes, kitScreens, lazyScreen, type ModalsOf, type RoutesOf } from '@/navigation';
import { leagueHomeScreens } from '@/v2/fantasy_tab/league_detail/screens';
import { FantasyTabScreensInterface } from '@/v2/fantasy_tab/screens';
import { FeedTabScreensInterface } from '@/v2/feed_tab/screens';

/**
 * Which feature's screens stand where. Every table of screens is listed under `General`, and under
 * each tab that its shared screens belong to. The call evaluates them all.
 */
export function listFeatures() {
  const General = [
    // One a line, so that additions merge.
    ...FantasyTabScreensInterface,
    ...FeedTabScreensInterface,
    announcementScreens,
    captchaScreens,
    chatScreens,
    contestEntryScreens,
    conversationScreens,
    inviteScreens,
    developerScreens,
    entryScreens,
    kitGalleryScreens,
    kitScreens,
    leagueCreationScreens,
    MascotShopScreensInterface,
    matchmakingScreens,
    mediaCardScreens,
    messageMenuScreens,
    miniScreens,
    NotificationsScreensInterface,
    ProfileScreensInterface,
    ShareScreensInterface,
    scoreScreens,
    signInScreens,
    TermsAndConditionsScreensInterface,
    tradeScreens,
    tutorialScreens,
    slipScreens,
    squadScreens,
    wagerInfoScreens,
    linesCarouselScreens,
    playerLineScreens,
    waiverScreens,
    identityScreens,
    locationScreens,
    walletScreens,
    picksScreens,
    playerCardScreens,
    playerScreens,
    webPageScreens,
    OnboardingInterface,
  ] as const;
  const Tabs = {
    Fantasy: [...FantasyTabScreensInterface, scoreScreens],
    Feed: FeedTabScreensInterface,
    Minis: [miniScreens],
    Picks: [picksScreens, scoreScreens],
    Scores: [scoreScreens],
  } as const;
  return { General, Tabs };
}

type Features = ReturnType<typeof listFeatures>;

/** For each tab the table with its first screen: the start does without the others. */
const listFirstTables = () =>
  ({
    Fantasy: [leagueHomeScreens],
    Feed: FeedTabScreensInterface,
    Minis: [miniScreens],
    Picks: [picksScreens],
    Scores: [scoreScreens],
  }) satisfies Record<keyof Features['Tabs'], unknown>;

const DrawerContent = lazyScreen(
  () => import('@/features/drawer/left_drawer_content'),
  'LeftDrawerContent',
);

export const appRoutes = new DeferredRoutes(
  () => ({ General: [], Tabs: listFirstTables(), DrawerContent }),
  () => ({ ...listFeatures(), DrawerContent }),
);

export type Feature = Features['General'][number];

declare module '@/navigation/routes/route_names' {
  interface Routes extends RoutesOf<Feature> {}
}

declare module '@/core/message_bus/modals' {
  interface Sheets extends ModalsOf<Feature, 'sheets'> {}
  interface FullModals extends ModalsOf<Feature, 'fullModals'> {}
}
