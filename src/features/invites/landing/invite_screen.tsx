import { useState } from 'react';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';
import { isLeagueOfLegends } from '@/constants/sports';
import { AnalyticsTracker } from '@/core/analytics';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { COLUMN, TextButton, useFormRequest } from '@/features/sign_in';
import { navigateMain, navigateMainNested } from '@/navigation';
import { acceptRules, clearCode, clearReferringBranchData } from '@/state/branch';
import { GradientButton } from '@/ui/buttons';
import { LoadingView } from '@/ui/feedback';
import { useSafeSingleEffect } from '@/ui/hooks';
import { GradientImageTile } from '@/ui/images';
import { SafeAreaBottomContainer } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { Fonts, getButtonGradientForSport, redesignDarkTheme } from '@/ui/theme';
import { ContestOptIn } from './contest_opt_in';
import { InvitationCard } from './invitation_card';
import { InviteErrorScreen } from './invite_error_screen';
import type { InvitationKind } from './kinds';
import { openInvited, settleInvite } from './settle_invite';
import { type Invited, useInvited } from './use_invited';

const JOIN_TEXTS: Record<InvitationKind, string> = {
  channel: 'JOIN CHANNEL',
  draft: 'JOIN DRAFT',
  picks: 'PLAY NOW',
  league: 'JOIN LEAGUE',
  friend: 'ACCEPT',
};

const trackStep = (step: string) =>
  AnalyticsTracker.trackOnboarding({ onboardingType: 'league_invite', step });

function trackJoinClick({ kind, sport, told }: Invited) {
  if (!kind || kind === 'picks') return;
  const isPool = isLeagueOfLegends(sport) && told.season_type === 'post';
  const sportKey = kind === 'league' || kind === 'draft' ? sport : undefined;
  AnalyticsTracker.trackInviteJoinClickExternal(kind);
  AnalyticsTracker.branch_trackInviteJoinClickExternal(kind);
  AnalyticsTracker.fb_trackInviteJoinClickExternal(kind, isPool ? `${sportKey}_b` : sportKey);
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
  const invited = useInvited(link);
  const [isOptedIn, setIsOptedIn] = useState(false);
  const { kind, leagueId, rulesAddress, sport } = invited;

  useSafeSingleEffect(() => {
    AnalyticsTracker.trackAmplitudeScreen('JOIN_INVITE', { sport, inviteType: link.type });
  });

  const leave = () => dispatch(clearReferringBranchData());
  const goThere = () => {
    openInvited(dispatch, { ...invited.told, type: invited.type });
    leave();
  };
  const join = useFormRequest(async (): Promise<undefined> => {
    if (rulesAddress && leagueId) dispatch(acceptRules(leagueId));
    trackJoinClick(invited);
    if (!isSignedIn) signUp();
    // Its board is looked at first, and joined from there.
    else if (kind === 'draft') goThere();
    else await dispatch(settleInvite({}));
  });
  const decline = () => {
    if (isSignedIn) return leave();
    dispatch(clearCode());
    signUp();
  };
  const logIn = () => {
    trackStep('press_login');
    navigateMainNested('LoginScreenStack', 'LoginScreen');
  };

  const look = { gradient: getButtonGradientForSport(sport), type: 'dark' } as const;
  // It has ended, and the next screens are about to come.
  if (Object.keys(link).length === 0) return <View style={styles.screen} />;
  if (!kind) return <InviteErrorScreen dismissText="BACK TO APP" />;
  return (
    <SafeAreaBottomContainer style={[styles.screen, { paddingTop }]}>
      <View style={styles.header}>
        <GradientImageTile width={45} />
        {!isSignedIn && <TextButton onPress={logIn} text="Login" />}
      </View>
      <ScrollView contentContainerStyle={[COLUMN, styles.card]} style={styles.body} tabIndex={0}>
        {invited.isLoading ? (
          <LoadingView />
        ) : (
          <InvitationCard {...invited} kind={kind}>
            <AppText style={styles.sentence}>{invited.sentence}</AppText>
          </InvitationCard>
        )}
      </ScrollView>
      <View style={COLUMN}>
        {invited.hasJoined ? (
          <GradientButton {...look} onPress={goThere} text="ALREADY JOINED!" />
        ) : (
          <>
            {!!rulesAddress && (
              <ContestOptIn onChange={setIsOptedIn} rulesAddress={rulesAddress} value={isOptedIn} />
            )}
            <GradientButton
              {...look}
              disable={invited.isLoading || (!!rulesAddress && !isOptedIn)}
              loading={join.loading}
              onPress={() => join.submit()}
              showDisableGrayBackground
              text={sport === 'cbb' && kind === 'league' ? 'JOIN POOL' : JOIN_TEXTS[kind]}
            />
            <TextButton
              onPress={decline}
              text={isSignedIn && kind === 'friend' ? 'Ignore the Request' : 'No, Thanks'}
            />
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
  sentence: { ...Fonts.Styles.Body1, lineHeight: 23, textAlign: 'center', color: '#ffffff' },
});
