/*
 * Builds the bar at the top of a league: back button, picture and name, then the ways to settings
 * and conversations. It takes a league id and looks the record up itself, so it can be drawn
 * before the record arrives and follows a change of name. The conversations button adds up what is
 * waiting, and carries a tooltip while mayHint is true.
 */
import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { type RootState, useAppSelector } from '@/core/store';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { getSeasonLabel } from '@/rules/players';
import { getLeagueDmRequests } from '@/state/request';
import { AvatarLeague } from '@/ui/avatars';
import { Icon } from '@/ui/icons';
import { CountBadge } from '@/ui/indicators';
import { AppText, AutoShrinkText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { FantasyTooltipSequenceNumber, SequentialTabTooltip } from '@/ui/tooltips';

interface LeagueHeaderProps {
  leagueId: string;
  /** Nothing else is asking for the user's attention. */
  mayHint: boolean;
}

/** What waits on the page that the button opens. */
const getWaitingCount = (state: RootState, leagueId: string) =>
  (state.auth.user?.notifications?.unread_dms ?? 0) + getLeagueDmRequests(state, leagueId).length;

/**
 * The button is built once and returned bare or inside the tooltip, so its label, badge and action
 * are the same either way.
 */
function ConversationsButton({ leagueId, mayHint }: LeagueHeaderProps) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const navigation = useAppNavigation();
  // Unread direct messages and this league's requests are added: 2 and 1 show 3. Without a user or
  // notifications the first part counts as 0.
  const count = useAppSelector((state) => getWaitingCount(state, leagueId));
  // Shared with the tooltip, so that pressing either one opens the same page.
  const open = () => navigation.navigate('LeagueDmScreen', { leagueId });

  const button = (
    <View>
      <DefaultHeader.Button
        label={count ? `Conversations, ${count} waiting` : 'Conversations'}
        onPress={open}
      >
        <Icon color={theme.primaryText} name="paper-plane-outline" size={22} />
      </DefaultHeader.Button>
      <CountBadge borderColor={theme.backgroundBase} count={count} style={styles.badge} />
    </View>
  );
  // Leaving out the wrapper, rather than hiding it, keeps this hint out of the tooltip sequence
  // while a notice may still come.
  if (!mayHint) return button;
  return (
    <SequentialTabTooltip
      onPress={open}
      tooltipKey="fantasy"
      tooltipSequenceNumber={FantasyTooltipSequenceNumber.LeagueDM}
      tooltipText="Talk to your leaguemates one on one, without leaving the league."
      tooltipTitle="Direct messages"
    >
      {button}
    </SequentialTabTooltip>
  );
}

/**
 * It needs no more than the id; the settings screen receives that as its parameter.
 */
function SettingsButton({ leagueId }: { leagueId: string }) {
  const theme = useAppTheme();
  const navigation = useAppNavigation();
  return (
    <DefaultHeader.Button
      label={localize(KEYS.leagueSettings.header)}
      onPress={() => navigation.navigate('LeagueSettingsScreen', { leagueId })}
    >
      <Icon color={theme.primaryText} name="settings-outline" size={22} />
    </DefaultHeader.Button>
  );
}

/** A league's picture and name, between the way back and the user's conversations. */
export function LeagueHeader(props: LeagueHeaderProps) {
  const styles = themed.useThemedStyles();
  const navigation = useAppNavigation();
  // Undefined until the record is loaded, and again once the league is deleted. The bar then keeps
  // its back button, leaves the middle empty and puts a placeholder on the right, so nobody can
  // open settings for a league that isn't there.
  const league = useAppSelector((state) => state.league.leaguesMap[props.leagueId]);
  // All seasons of a league share its name.
  const isEarlier = useAppSelector(
    ({ sportInfo }) => !!league && league.season < (sportInfo[league.sport]?.season ?? ''),
  );
  // Seasons are compared as text, which works for years of four digits: '2023' comes before '2024'
  // and gets its label. If the sport's current season isn't known yet, no label is shown. The name
  // is also the key of its text, so a renamed league gets a fresh AutoShrinkText instead of one
  // that was fitted to the old name.
  return (
    <DefaultHeader.Component
      centerContent={
        <View style={styles.title}>
          {league && (
            <>
              <AvatarLeague
                avatar={league.avatar}
                name={league.name}
                sport={league.sport}
                width={28}
              />
              <AutoShrinkText
                accessibilityRole="header"
                key={league.name}
                style={styles.name}
                text={league.name}
              />
              {isEarlier && (
                <AppText numberOfLines={1} style={styles.season}>
                  {getSeasonLabel(league.sport, league.season)}
                </AppText>
              )}
            </>
          )}
        </View>
      }
      leftContent={<DefaultHeader.BackButton navigation={navigation} />}
      rightContent={
        league ? (
          <>
            <SettingsButton leagueId={props.leagueId} />
            <ConversationsButton {...props} />
          </>
        ) : (
          <DefaultHeader.ContentPlaceholder />
        )
      }
    />
  );
}

/**
 * In a narrow bar the name gives way, since it may shrink and the season may not. The badge is
 * held at its left edge, so a longer count grows to the right.
 */
const themed = createThemedStyleSheet((theme) => ({
  title: { flexDirection: 'row', alignItems: 'center', gap: 8, maxWidth: '100%' },
  name: { ...Fonts.Styles.Subhead, flexShrink: 1, lineHeight: 24, color: theme.primaryText },
  season: { ...Fonts.Styles.Body3Bold, flexShrink: 0, color: theme.secondaryText },
  // Beside the picture rather than over it, however many there are.
  badge: { top: -2, right: 'auto', left: 22 },
}));
