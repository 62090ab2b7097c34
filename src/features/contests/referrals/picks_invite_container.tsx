/*
 * Builds the page where a user shares a referral code and sees what it has earned. The display
 * name gives the code, the code gives the link, and both go to the copy box at the top and to the
 * contacts panel at the foot. The referral hook supplies the count, which drives the tracker, the
 * ladder and the limit notice alike. The wallet's verification state picks between two layouts:
 * the foot with its invite button, or a lock laid over what is below the banner, with the page
 * held still beneath it.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { referralImages } from '@/assets/catalogues/referrals';
import { AnalyticsTracker } from '@/core/analytics';
import { showToast } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { navigateMain, useBottomTabBarControls } from '@/navigation';
import { copyToClipboard } from '@/platform/clipboard';
import { getSiteAddress } from '@/rules/sharing';
import { getReferralCode, getReferralEarnings, REFERRAL_CAP } from '@/rules/wallet';
import { myUserProfile } from '@/state/wallet';
import { Avatar } from '@/ui/avatars';
import { GradientButton, Touchable } from '@/ui/buttons';
import { RetryNotice } from '@/ui/feedback';
import { Icon } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { Center, FlexFill, Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { BonusLadder } from './bonus_ladder';
import { PicksInviteFriendsContactsPanel } from './picks_invite_friends_contacts_panel';
import { ReferralBanner, useReferralBannerHeight } from './referral_banner';
import { composeReferral } from './referral_text';
import { useReferrals } from './use_referrals';

interface PicksInviteContainerProps {
  /**
   * Comes after the page's own style in the array, so a paddingBottom given here replaces the 260
   * that keeps the last rows clear of the foot.
   */
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Where the page begins, for whoever has yet to be verified. */
  extraTopPadding?: number;
}

/**
 * The $25 and $100 are written out here, in the banner and, for the match, in the message to
 * friends, while the tracker asks getReferralEarnings. A change of the offer has to reach each of
 * these places.
 */
const SMALL_PRINT =
  '*1 referral = $25 in play-through credits when your friend deposits for the first time. **Each friend will get up to $100 deposit match. Restrictions Apply.';

/** What the user has earned by bringing friends, what comes next, and the code to bring more. */
export function PicksInviteContainer({
  contentContainerStyle,
  extraTopPadding = 0,
}: PicksInviteContainerProps) {
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const { height: barHeight } = useBottomTabBarControls();
  const name = useAppSelector(({ auth }) => auth.user?.display_name);
  // Strictly false, so a state not yet known (undefined or null) leaves the page unlocked instead
  // of flashing the lock at someone already verified.
  const isLocked = useAppSelector(({ wallet }) => wallet.userIsKYCDepositVerified === false);
  // While claims are still missing, count can already hold the number last viewed, so the tracker
  // may say 3 with no list of names under it.
  const { claims, count, seenBefore, hasFailed, retry } = useReferrals();
  // The change counts, not the value: false to true opens the panel, and true to false opens it
  // once more. That lets the ladder open a sheet whose open state lives in the panel.
  const [triggerOpenPanel, setTriggerOpenPanel] = useState(false);
  // Worked out anew on each render, so code, link and message follow the name when the user's data
  // arrives or changes.
  const code = getReferralCode(name);
  // The link takes the code in capitals, as the box shows it, while code itself is passed on as
  // getReferralCode returned it.
  const inviteLink = getSiteAddress('promo', code.toUpperCase());
  // Asks for the profile on arrival without waiting for it: the page renders from what the store
  // holds, and again when a selected value changes.
  useEffect(() => {
    dispatch(myUserProfile());
  }, [dispatch]);

  // Scrolling stops while locked because the lock's top is a fixed distance; if the banner could
  // scroll away, the lock would no longer begin at its lower edge. The foot lies outside the
  // ScrollView and is lifted by barHeight, so it stays above the tab bar. With a count of 0 the
  // sum loses its mint colour.
  return (
    <FlexFill>
      <ScrollView
        contentContainerStyle={[styles.content, contentContainerStyle]}
        keyboardShouldPersistTaps="handled"
        scrollEnabled={!isLocked}
        showsVerticalScrollIndicator={false}
        tabIndex={0}
      >
        <ReferralBanner />
        <View inert={isLocked}>
          <CodeBox code={code} link={inviteLink} />
          <Row style={styles.tracker}>
            <View style={styles.texts}>
              <AppText accessibilityRole="header" style={styles.title}>
                Referral Tracker
              </AppText>
              <AppText style={styles.quiet}>
                Total referrals: <AppText style={styles.count}>{count}</AppText> out of{' '}
                {REFERRAL_CAP}
              </AppText>
            </View>
            <View style={styles.earned}>
              <AppText style={[styles.money, count === 0 && styles.nothing]}>
                ${getReferralEarnings(count)}
              </AppText>
              <AppText style={styles.caption}>Total Credit Earned</AppText>
            </View>
          </Row>
          <BonusLadder
            count={count}
            onInvite={() => setTriggerOpenPanel((flag) => !flag)}
            seenBefore={seenBefore}
          />
          {hasFailed && <RetryNotice onPress={retry} text="Your referrals didn’t load." />}
          <AppText style={styles.smallPrint}>{SMALL_PRINT}</AppText>
          {claims.length > 0 && (
            <AppText accessibilityRole="header" style={styles.heading}>
              Referrals
            </AppText>
          )}
          {claims.map(({ username, avatar }) => (
            <Row key={username} style={styles.friend}>
              <Avatar avatar={avatar} displayName={username} width={32} />
              <AppText numberOfLines={1} style={styles.name}>
                {username}
              </AppText>
            </Row>
          ))}
        </View>
      </ScrollView>
      {isLocked ? (
        <VerificationLock top={extraTopPadding} />
      ) : (
        <View style={[styles.foot, { bottom: barHeight }]}>
          <PicksInviteFriendsContactsPanel
            code={code}
            inviteLink={inviteLink}
            showReferralLimit={count >= REFERRAL_CAP}
            triggerOpenPanel={triggerOpenPanel}
          />
        </View>
      )}
    </FlexFill>
  );
}

/**
 * Shows the code alone but copies the whole message, so link is needed here though it is not
 * displayed.
 */
function CodeBox({ code, link }: { code: string; link: string }): ReactNode {
  const styles = themed.useThemedStyles();
  const { lilac } = useAppTheme();
  async function copy() {
    // Tracked before the copy is tried, so the event counts presses, including those where copying
    // fails.
    AnalyticsTracker.trackPressedPromo('GIVE_GET_PROMO', { source: 'TAB', action: 'COPY_URL' });
    // The toast waits for the result, because success may be claimed only once copyToClipboard has
    // answered with a truthy value.
    const isCopied = await copyToClipboard(composeReferral(code, link));
    if (isCopied) showToast({ icon: 'success', text: 'Copied!' });
    else showToast({ icon: 'error', text: 'Unable to copy the code' });
  }
  return (
    <View style={styles.codeArea}>
      <Touchable
        accessibilityLabel={`Copy ${code.toUpperCase()}`}
        onPress={copy}
        style={styles.code}
      >
        <AppText numberOfLines={1} style={styles.codeText}>
          {code.toUpperCase()}
        </AppText>
        <View style={styles.copy}>
          <Icon color={lilac} name="copy-outline" size={22} />
        </View>
      </Touchable>
      <View style={styles.codeLabel}>
        <AppText style={styles.codeLabelText}>Your Referral Code</AppText>
      </View>
      <AppText style={styles.note}>Apply this code on the deposit screen.</AppText>
    </View>
  );
}

/** Lies over all but the banner, until the user has shown who he is. */
function VerificationLock({ top }: { top: number }) {
  const styles = themed.useThemedStyles();
  const { gradients, lilac } = useAppTheme();
  // The same hook that sizes the banner, so the two edges meet at any window width, also after a
  // rotation.
  const bannerHeight = useReferralBannerHeight();
  // Left, right and bottom are 0, so top alone decides what stays visible. With a window 400 wide
  // and a top of 50, the banner is 128 high and the lock begins at 178. For this to fit, the
  // caller's extraTopPadding must match the space that contentContainerStyle leaves above the
  // banner.
  return (
    <View style={[styles.lock, { top: top + bannerHeight }]}>
      <Picture source={referralImages.lock} style={styles.lockPicture} />
      <Center style={styles.lockIcon}>
        <Icon color={lilac} name="lock-closed" size={20} />
      </Center>
      <AppText style={styles.lockText}>{'Complete verification to\nunlock referral promo'}</AppText>
      <GradientButton
        gradient={gradients.lilac}
        height={48}
        onPress={() => navigateMain('KYCVerificationScreen', {})}
        style={styles.verify}
        text="VERIFY NOW"
      />
    </View>
  );
}

/**
 * Some numbers depend on each other. The code box starts at 24, so a label at 15 straddles its
 * dashed border, and the label's background hides the dashes behind the words. The copy icon takes
 * 20 + 22 = 42 from the right edge, inside the 48 that the code's text keeps free. A radius of 28
 * is half the height of 56, which rounds the ends fully.
 */
const themed = createThemedStyleSheet((theme) => ({
  content: { paddingBottom: 260 },
  codeArea: { paddingTop: 24, paddingHorizontal: 16 },
  code: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 56,
    paddingHorizontal: 48,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 28,
    borderColor: theme.lilac,
  },
  codeText: { ...Fonts.Styles.H4, flex: 1, textAlign: 'center', color: theme.primaryText },
  copy: { position: 'absolute', right: 20 },
  codeLabel: {
    position: 'absolute',
    top: 15,
    alignSelf: 'center',
    paddingHorizontal: 8,
    backgroundColor: theme.backgroundBase,
  },
  codeLabelText: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  note: {
    ...Fonts.Styles.Body3,
    paddingTop: 8,
    textAlign: 'center',
    color: theme.secondaryText,
  },
  tracker: { alignItems: 'flex-end', gap: 12, paddingTop: 24, paddingHorizontal: 16 },
  texts: { flex: 1, gap: 4 },
  title: { ...Fonts.Styles.Subhead, color: theme.primaryText },
  quiet: { ...Fonts.Styles.Body2, color: theme.secondaryText },
  count: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  earned: { alignItems: 'flex-end' },
  money: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 28,
    fontVariant: ['tabular-nums'],
    color: theme.mint,
  },
  nothing: { color: theme.primaryText },
  caption: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  smallPrint: {
    ...Fonts.Styles.Body3,
    padding: 16,
    lineHeight: 18,
    color: theme.secondaryText,
  },
  heading: {
    ...Fonts.Styles.Subhead,
    paddingHorizontal: 16,
    paddingVertical: 8,
    color: theme.primaryText,
  },
  friend: { gap: 12, height: 54, paddingHorizontal: 16 },
  name: { ...Fonts.Styles.Body2Bold, flex: 1, color: theme.primaryText },
  foot: {
    position: 'absolute',
    left: 0,
    right: 0,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: theme.backgroundDark,
  },
  lock: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    gap: 16,
    paddingTop: 24,
    backgroundColor: theme.backgroundDark,
  },
  // Its shields stand below the button.
  lockPicture: { position: 'absolute', top: 152, width: '100%', height: 300, opacity: 0.3 },
  lockIcon: { width: 44, height: 44, borderRadius: 22, backgroundColor: theme.backgroundCard },
  lockText: { ...Fonts.Styles.Title, textAlign: 'center', color: theme.primaryText },
  verify: { alignSelf: 'stretch', marginHorizontal: 16 },
}));
