import { useState } from 'react';
import { View } from 'react-native';
import { showNetworkActionFailureToastIfNeeded } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { NotificationCounters } from '@/state/auth';
import {
  clearBadgeCount,
  countBadge,
  getNumberOfUnreadLeagues,
  getUnreadLeagueData,
} from '@/state/notification';
import { createReceipt } from '@/state/read_receipt';
import { GradientButton } from '@/ui/buttons';
import { RadioSelectGroup } from '@/ui/options';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { toggleItem } from '@/utils/lists';

/** The beginning of several counters' names. */
const KYC_PROMO = 'kyc_promo';
/** No counter of the server: clearing it marks the leagues as read. */
const LEAGUE_MESSAGES = 'league_messages';

const LABELS: Record<string, string> = {
  drafts_in_progress: 'Drafts in progress',
  unread_dms: 'Unread DMs',
  unread_mentions: 'Unread mentions',
  friend_requests: 'Friend requests',
  league_requests: 'League requests',
  co_owner_request: 'Co-owner requests',
  account_needs_email_or_phone: 'Missing email / phone number',
  account_needs_password: 'Missing password',
  channel_requests: 'Channel request',
  dm_single_requests: 'DM request',
  dm_group_requests: 'DM group request',
  matchmaking_invite_requests: 'Matchmaking invites',
  matchmaking_request_requests: 'Matchmaking requests',
  wallet_launch_promo_needs_bank_linked: 'Wallet Linking',
};

function listEntries(counters: NotificationCounters, unreadLeagues: number) {
  const isRaised = (key: string) => (counters[key] ?? 0) > 0;
  const promos = Object.keys(counters).filter((key) => key.startsWith(KYC_PROMO) && isRaised(key));
  const unread = `Unread league messages (${counters[LEAGUE_MESSAGES] || unreadLeagues})`;
  return [
    ...Object.keys(LABELS)
      .filter(isRaised)
      .map((value) => ({ value, name: `${LABELS[value]} (${counters[value]})` })),
    ...promos.map((value, index) => ({ value, name: `KYC Promo ${index + 1}` })),
    ...(unreadLeagues ? [{ value: LEAGUE_MESSAGES, name: unread }] : []),
  ];
}

/** Lists the counters behind the user's dots and badges, and clears those that are stuck. */
export function NotificationClearTool() {
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const counters = useAppSelector((state) => state.auth.user?.notifications);
  const entries = listEntries(counters ?? {}, useAppSelector(getNumberOfUnreadLeagues));
  const [chosen, setChosen] = useState<string[]>([]);
  const [isLoading, setIsLoading] = useState(false);
  const selected = chosen.filter((key) => entries.some(({ value }) => value === key));

  const toggle = (key: string) => setChosen(toggleItem(chosen, key));

  async function clear(keys: string[]) {
    if (isLoading) return;
    const onServer = keys.filter((key) => key !== LEAGUE_MESSAGES);
    const unread = keys.includes(LEAGUE_MESSAGES) ? Object.values(getUnreadLeagueData()) : [];
    setChosen([]);
    setIsLoading(true);
    const outcomes = await Promise.all([
      ...(onServer.length > 0 ? [dispatch(clearBadgeCount(onServer))] : []),
      ...unread.map(({ parentType, parentId, messageId }) =>
        dispatch(createReceipt(parentType, parentId, messageId ?? '')),
      ),
    ]);
    setIsLoading(false);
    showNetworkActionFailureToastIfNeeded(outcomes.find(({ errors }) => errors));
  }

  const button = {
    height: 30,
    showDisableGrayBackground: true,
    loading: isLoading,
    style: styles.button,
    type: 'dark',
  } as const;
  return (
    <View style={styles.tool}>
      <AppText style={styles.title}>
        {`Device notifications: ${entries.length > 0 ? countBadge(counters) : 0}`}
      </AppText>
      {entries.length > 0 && (
        <RadioSelectGroup
          disabled={isLoading}
          items={entries}
          onSelected={toggle}
          paddingHorizontal={0}
          selectedValues={selected}
        />
      )}
      <View style={styles.buttons}>
        <GradientButton
          {...button}
          disable={selected.length === 0}
          onPress={() => clear(selected)}
          text="Clear selected"
          textStyles={styles.label}
        />
        <GradientButton
          {...button}
          disable={entries.length === 0}
          onPress={() => clear([...Object.keys(LABELS), KYC_PROMO, LEAGUE_MESSAGES])}
          text="Clear all"
          textStyles={styles.label}
        />
      </View>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  tool: { gap: 8, padding: 12, borderRadius: 12, backgroundColor: theme.backgroundCard },
  title: { ...Fonts.Styles.Subhead, color: theme.primaryText },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 4 },
  button: { flex: 1 },
  label: Fonts.Styles.TextCtaSmall,
}));
