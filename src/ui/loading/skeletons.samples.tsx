/*
 * Shows each skeleton in a frame of fixed height, without a store of sample data. None of the
 * framed ones gets triggerFadeOut, so they stay in their loading state; the overlay at the end can
 * be switched by pressing it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Touchable } from '../buttons';
import { SplashLoader } from '../feedback';
import { SampleOwner, type Samples } from '../samples';
import { redesignDarkTheme as theme } from '../theme';
import {
  CenteredLoader,
  ChatLoadingView,
  ContactsLoadingView,
  DmListLoadingView,
  LeagueLoadingView,
  LeagueRosterLoadingView,
  LegacyLeagueLoadingView,
  LoadingFadeOverlay,
  PostListLoadingView,
} from '.';

/**
 * Returns a component, as a sample has to be one. The height matters: the fading skeletons are
 * positioned absolutely and would have no room without it, and the plain ones shrink to it. The
 * negative margin lets the frame reach 16 past its parent on both sides.
 */
const frame = (height: number, content: ReactNode) => () => (
  <View style={{ height, marginHorizontal: -16, backgroundColor: theme.backgroundBase }}>
    {content}
  </View>
);

/**
 * The sports are picked to reach each branch of pickShapes: 'cbb' gives the pool, 'lcs' counts on
 * isLeagueOfLegends, and 'nfl' before the draft falls through to the set-up.
 */
export const samples: Samples = {
  Chat: frame(200, <ChatLoadingView />),
  Contacts: frame(220, <ContactsLoadingView />),
  Posts: frame(160, <PostListLoadingView />),
  'Direct messages': frame(160, <DmListLoadingView />),
  Team: frame(320, <LeagueRosterLoadingView />),
  'Team with a spinner': frame(320, <LeagueRosterLoadingView showloader />),
  League: frame(320, <LeagueLoadingView isPostDraft sport="nfl" />),
  'League before its draft': frame(320, <LeagueLoadingView hideExtraTopPadding />),
  'League screen': frame(440, <LegacyLeagueLoadingView isPostDraft showMascots sport="nfl" />),
  'Its set-up': frame(320, <LegacyLeagueLoadingView isPostDraft={false} sport="nfl" />),
  'A bracket pool': frame(320, <LegacyLeagueLoadingView isPostDraft={false} sport="cbb" />),
  'League of Legends': frame(320, <LegacyLeagueLoadingView isPostDraft={false} sport="lcs" />),
  Splash: frame(160, <SplashLoader alwaysVisible />),
  'An overlay, until pressed': () => (
    <SampleOwner initial={true}>
      {(loading, set) => (
        <Touchable accessibilityLabel="Load" onPress={() => set(!loading)} style={{ height: 80 }}>
          <LoadingFadeOverlay loading={loading} style={{ backgroundColor: theme.backgroundCard }}>
            <CenteredLoader />
          </LoadingFadeOverlay>
        </Touchable>
      )}
    </SampleOwner>
  ),
};
