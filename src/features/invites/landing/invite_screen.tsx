import { useState } from 'react';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';
import { isLeagueOfLegends } from '@/constants/sports';
import { AnalyticsTracker } from '@/core/analytics';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { COLUMN, TextButton, useFormRequest } from '@/features/sign_in';
import { navigateMain, navigateMainNested } from '@/navigation';
import { clearCode, clearReferringBranchData } from '@/state/branch';
import { acceptOptIn } from '@/state/league';
import { GradientButton } from '@/ui/buttons';
import { LoadingView } from '@/ui/feedback';
import { useSafeSingleEffect } from '@/ui/hooks';
import { GradientImageTile } from '@/ui/images';
import { SafeAreaBottomContainer } from '@/ui/layout';
import { getButtonGradientForSport, redesignDarkTheme } from '@/ui/theme';
import { ContestOptIn } from './contest_opt_in';
import { LeagueInviteCard } from './league_invite_card';
import { openInvitedLeague, settleInvite } from './settle_invite';
import { type InvitedLeague, useInvitedLeague } from './use_invited_league';

const trackStep = (step: string) =>
  AnalyticsTracker.trackOnboarding({ onboardingType: 'league_invite', step });

function trackJoinClick({ sport, seasonType }: InvitedLeague) {
  const isPool = isLeagueOfLegends(sport) && seasonType === 'post';
  AnalyticsTracker.trackInviteJoinClickExternal('league');
  AnalyticsTracker.branch_trackInviteJoinClickExternal('league');
  AnalyticsTracker.fb_trackInviteJoinClickExternal('league', isPool ? `${sport}_b` : sport);
}

function signUp() {
  trackStep('press_signup');
  const keyboardOffset = Platform.OS === 'ios' ? 0 : undefined;
  navigateMain('SignupPhoneOrEmailScreen', { addSafeAreaPadding: true, keyboardOffset });
}

/** Where an invitation's link leads. Whoever is signed out joins at the end of signing in or up. */
export function InviteScreen() {
  const dispatch = useAppDispatch();
  const link = useAppSelector((state) => state.branch.referringParams);
  const isSignedIn = useAppSelector((state) => !!state.auth.token);
  const paddingTop = useAppSelector((state) => state.device.statusBarHeightIncludingNotch);
  const league = useInvitedLeague(link);
  const [isOptedIn, setIsOptedIn] = useState(false);
  const { leagueId, rulesAddress, sport } = league;

  useSafeSingleEffect(() => {
    AnalyticsTracker.trackAmplitudeScreen('JOIN_INVITE', { sport, inviteType: link.type });
  });

  const join = useFormRequest(async (): Promise<undefined> => {
    if (rulesAddress && leagueId) dispatch(acceptOptIn(leagueId));
    trackJoinClick(league);
    if (isSignedIn) await dispatch(settleInvite({}));
    else signUp();
  });
  const decline = () => {
    dispatch(isSignedIn ? clearReferringBranchData() : clearCode());
    if (!isSignedIn) signUp();
  };
  const logIn = () => {
    trackStep('press_login');
    navigateMainNested('LoginScreenStack', 'LoginScreen');
  };
  const goToLeague = () => {
    openInvitedLeague(dispatch, { league_id: leagueId }, true);
    dispatch(clearReferringBranchData());
  };

  const look = { gradient: getButtonGradientForSport(sport), type: 'dark' } as const;
  return (
    <SafeAreaBottomContainer style={[styles.screen, { paddingTop }]}>
      <View style={styles.header}>
        <GradientImageTile width={45} />
        {!isSignedIn && <TextButton onPress={logIn} text="Login" />}
      </View>
      <ScrollView contentContainerStyle={[COLUMN, styles.card]} style={styles.body} tabIndex={0}>
        {league.isLoading ? <LoadingView /> : <LeagueInviteCard {...league} />}
      </ScrollView>
      <View style={COLUMN}>
        {league.hasJoined ? (
          <GradientButton {...look} onPress={goToLeague} text="ALREADY JOINED!" />
        ) : (
          <>
            {!!rulesAddress && (
              <ContestOptIn onChange={setIsOptedIn} rulesAddress={rulesAddress} value={isOptedIn} />
            )}
            <GradientButton
              {...look}
              disable={league.isLoading || (!!rulesAddress && !isOptedIn)}
              loading={join.loading}
              onPress={() => join.submit()}
              showDisableGrayBackground
              text={sport === 'cbb' ? 'JOIN POOL' : 'JOIN LEAGUE'}
            />
            <TextButton onPress={decline} text="No, Thanks" />
          </>
        )}
      </View>
    </SafeAreaBottomContainer>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingBottom: 16, backgroundColor: redesignDarkTheme.backgroundDark },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 24,
    paddingTop: 12,
  },
  body: { flex: 1 },
  card: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    paddingVertical: 16,
  },
});
