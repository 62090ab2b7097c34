import { useEffect, useState } from 'react';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';
import { isBracketLeague, isLeagueOfLegends } from '@/constants/sports';
import { AnalyticsTracker } from '@/core/analytics';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { COLUMN, SecondChoice, useFormRequest } from '@/features/sign_in';
import { navigateMain, navigateMainNested } from '@/navigation';
import {
  acceptRules,
  clearCode,
  clearReferringBranchData,
  setIsPicksInvite,
  setReferringBranchData,
} from '@/state/branch';
import { GradientButton } from '@/ui/buttons';
import { LoadingView } from '@/ui/feedback';
import { useSafeSingleEffect } from '@/ui/hooks';
import { GradientImageTile } from '@/ui/images';
import { SafeAreaBottomContainer } from '@/ui/layout';
import { AppText, BALANCED } from '@/ui/text';
import { Fonts, getButtonGradientForSport, redesignDarkTheme } from '@/ui/theme';
import { ContestOptIn } from './contest_opt_in';
import { InvitationCard } from './invitation_card';
import { InviteErrorScreen } from './invite_error_screen';
import type { InvitationKind } from './kinds';
import { PicksInvitation } from './picks_invitation';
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

/** A squad counts as the league that it is; an invitation to the picks alone isn't counted. */
function trackJoinClick({ kind, type, sport, told }: Invited) {
  const subject = kind === 'picks' && type === 'league_invite' ? 'league' : kind;
  if (!subject || subject === 'picks') return;
  const isPool = isLeagueOfLegends(sport) && told.season_type === 'post';
  const sportKey = subject === 'league' || subject === 'draft' ? sport : undefined;
  AnalyticsTracker.trackInviteJoinClickExternal(subject);
  AnalyticsTracker.branch_trackInviteJoinClickExternal(subject);
  AnalyticsTracker.fb_trackInviteJoinClickExternal(subject, isPool ? `${sportKey}_b` : sportKey);
}

function signUp() {
  trackStep('press_signup');
  const keyboardOffset = Platform.OS === 'ios' ? 0 : undefined;
  navigateMain('SignupPhoneOrEmailScreen', { keyboardOffset });
}

/** Where an invitation's link leads. Whoever is signed out joins at the end of signing in or up. */
export function InviteScreen() {
  const dispatch = useAppDispatch();
  const pending = useAppSelector((state) => state.branch.referringParams);
  const [declinedCode, setDeclinedCode] = useState<string>();
  // Whoever has declined can come back from signing up, and think better of it.
  const link = declinedCode && !pending.code ? { ...pending, code: declinedCode } : pending;
  const isSignedIn = useAppSelector((state) => !!state.auth.token);
  const paddingTop = useAppSelector((state) => state.device.statusBarHeightIncludingNotch);
  const invited = useInvited(link);
  const [isOptedIn, setIsOptedIn] = useState(false);
  const { kind, leagueId, rulesAddress, sport } = invited;
  const isPool = kind === 'league' && isBracketLeague(sport, invited.told.season_type);

  useSafeSingleEffect(() => {
    AnalyticsTracker.trackAmplitudeScreen('JOIN_INVITE', { sport, inviteType: link.type });
  });

  // Whoever comes for the picks is asked where he is, unless he turns back here.
  useEffect(() => {
    if (kind) dispatch(setIsPicksInvite(kind === 'picks'));
  }, [dispatch, kind]);

  const leave = () => {
    dispatch(setIsPicksInvite(false));
    dispatch(clearReferringBranchData());
  };
  const goThere = () => {
    openInvited(dispatch, { ...invited.told, type: invited.type });
    leave();
  };
  const join = useFormRequest(async (): Promise<undefined> => {
    if (rulesAddress && leagueId) dispatch(acceptRules(leagueId));
    trackJoinClick(invited);
    if (!isSignedIn) {
      if (link !== pending) dispatch(setReferringBranchData(link));
      signUp();
    }
    // Its board is looked at first, and joined from there.
    else if (kind === 'draft') goThere();
    else await dispatch(settleInvite({}));
  });
  const decline = () => {
    if (isSignedIn) return leave();
    setDeclinedCode(link.code);
    dispatch(clearCode());
    signUp();
  };
  const logIn = () => {
    trackStep('press_login');
    navigateMainNested('LoginScreenStack', 'LoginScreen');
  };

  const gradient = getButtonGradientForSport(kind === 'picks' ? 'lounge' : sport);
  const look = { gradient, type: 'dark' } as const;
  // It has ended, and the next screens are about to come.
  if (Object.keys(pending).length === 0) return <View style={styles.screen} />;
  if (!kind || invited.refusal) {
    return <InviteErrorScreen dismissText="BACK TO APP" errors={invited.refusal} onClose={leave} />;
  }
  return (
    <SafeAreaBottomContainer style={[styles.screen, { paddingTop }]}>
      <View style={styles.header}>
        <GradientImageTile width={45} />
        {!isSignedIn && <SecondChoice onPress={logIn} text="Login" />}
      </View>
      <ScrollView
        contentContainerStyle={[COLUMN, styles.card]}
        keyboardShouldPersistTaps="handled"
        style={styles.body}
        tabIndex={0}
      >
        {invited.isLoading && <LoadingView />}
        {!invited.isLoading && kind === 'picks' && <PicksInvitation invited={invited} />}
        {!invited.isLoading && kind !== 'picks' && (
          <InvitationCard {...invited} kind={kind}>
            <AppText {...BALANCED} style={styles.sentence}>
              {invited.sentence}
            </AppText>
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
              text={isPool ? 'JOIN POOL' : JOIN_TEXTS[kind]}
            />
            <SecondChoice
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
