/*
 * Draws the notices that confirm a league was joined, imported or created. The league or lobby
 * comes in the payload and nothing is stored here; where a notice has a GOT IT button, pressing it
 * just calls `onClose`. An import and the creation of a bracket or League of Legends league share
 * one plain layout in theme colours, while other created leagues get a dark card with fixed
 * colours.
 */
import { StyleSheet, View } from 'react-native';
import { isBracketLeague, isLeagueOfLegends } from '@/constants/sports';
import { KEYS, localize } from '@/core/localisation';
import { MatchmakingToggle } from '@/ui/matchmaking';
import { Fonts, getButtonGradientForSport, useGetTheme } from '@/ui/theme';
import {
  Backdrop,
  Buttons,
  FilledButton,
  LeagueRow,
  NAVY,
  NoticeText,
  NoticeTitle,
  WHITE,
} from '../notice_parts';
import type { NoticeLeague, NoticeProps } from '../notice_types';

/**
 * The toggle receives the season, season type and sport of the lobby just joined, so it concerns
 * that kind of league and not matchmaking as a whole. The button leaves the toggle's setting as it
 * is.
 */
export function JoinMatchmakingLeagueSlider({
  payload: { lobby },
  onClose,
}: NoticeProps<'join_matchmaking_league'>) {
  const theme = useGetTheme();
  return (
    <>
      <NoticeTitle color={theme.primaryTextColor} screenShrink={0} style={styles.joined}>
        League joined!
      </NoticeTitle>
      <View style={[styles.matching, { backgroundColor: theme.primaryBackgroundColor }]}>
        <NoticeText color={theme.secondaryTextColor} style={styles.hint}>
          Toggle off if you're done looking for leagues
        </NoticeText>
        <MatchmakingToggle
          numberOfLines={1}
          season={lobby.season}
          seasonType={lobby.season_type}
          sport={lobby.sport}
        />
      </View>
      <Buttons>
        <FilledButton
          color={NAVY}
          gradient={['#33CEB8', '#5ceeda']}
          height={40}
          onPress={onClose}
          style={styles.gotIt}
          text="GOT IT"
        />
      </Buttons>
    </>
  );
}

/**
 * Has no button and takes no `onClose`, so closing is left to whatever shows the notice. Its texts
 * use theme colours, so the panel or backdrop behind must suit them. The description may be
 * missing; the league row then still stands in the space that is left.
 */
function PlainConfirmation(props: { title: string; description?: string; league: NoticeLeague }) {
  const { primaryTextColor: primary, secondaryTextColor: secondary } = useGetTheme();
  return (
    <>
      <NoticeTitle color={primary} numberOfLines={1}>
        {props.title}
      </NoticeTitle>
      <NoticeText color={secondary} numberOfLines={2}>
        {props.description}
      </NoticeText>
      <View style={styles.league}>
        <LeagueRow league={props.league} nameColor={primary} summaryColor={secondary} />
      </View>
    </>
  );
}

/**
 * Keys must equal the payload's `platform` exactly, in lower case. The value type admits
 * undefined, so a platform without an entry has to be handled as having no sentence.
 */
const IMPORTED: Record<string, string | undefined> = {
  espn: 'Your ESPN league has been imported!',
  yahoo: 'Your Yahoo league has been imported!',
};

/**
 * With 'espn' the description reads 'Your ESPN league has been imported!'; a platform not in the
 * table gives undefined, leaving the title and the league row.
 */
export function LeagueImportSuccessSlider({ payload }: NoticeProps<'league_import_success'>) {
  const { league, platform } = payload;
  return <PlainConfirmation description={IMPORTED[platform]} league={league} title="Congrats!" />;
}

export function NotificationLeagueCreatedConfirmation({
  payload: { league },
  onClose,
}: NoticeProps<'league_created_confirmation'>) {
  const theme = useGetTheme();
  // Tested ahead of the sport in the texts below, so a bracket league gets the `cbb` keys, and a
  // League of Legends league that is no bracket gets the general ones.
  const isPool = isBracketLeague(league.sport, league.season_type);

  // This return must stay below the `useGetTheme` call, because hooks have to run in the same
  // order on each render.
  if (isPool || isLeagueOfLegends(league.sport)) {
    const keys = KEYS.notification.leagueCreated;
    return (
      <>
        <Backdrop color={theme.headerBackgroundColor} />
        <PlainConfirmation
          description={localize(isPool ? keys.cbbDescription : keys.description)}
          league={league}
          title={localize(isPool ? keys.cbbHeader : keys.header)}
        />
      </>
    );
  }
  // The backdrop here is a fixed dark colour, so the texts take fixed light colours too; theme
  // colours could become unreadable on it.
  return (
    <>
      <Backdrop color="#3A465B" />
      <NoticeTitle color={WHITE} numberOfLines={1} style={styles.created}>
        League created successfully!
      </NoticeTitle>
      <View style={styles.card}>
        <LeagueRow league={league} nameColor={WHITE} summaryColor="#D8E2ED" />
      </View>
      <Buttons>
        <FilledButton
          color={NAVY}
          gradient={getButtonGradientForSport()}
          onPress={onClose}
          text="GOT IT"
          textStyles={styles.largeLabel}
        />
      </Buttons>
    </>
  );
}

/**
 * `league` takes the height left under the texts and centres its row there, while `card` has a
 * fixed height of 72.
 */
const styles = StyleSheet.create({
  matching: { height: 100, justifyContent: 'center', paddingHorizontal: 12, borderRadius: 12 },
  hint: { fontFamily: Fonts.INTER_BOLD, fontSize: 10, lineHeight: 14 },
  joined: { fontSize: 24, lineHeight: 32 },
  gotIt: { width: '40%' },
  league: { flex: 1, justifyContent: 'center' },
  created: { fontSize: 21 },
  card: {
    height: 72,
    marginTop: 6,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 16,
    backgroundColor: '#2C3748',
  },
  largeLabel: { fontSize: 14 },
});
