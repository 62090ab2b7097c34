import { StyleSheet, View } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { isBracketLeague } from '@/constants/sports';
import { AvatarLeague } from '@/ui/avatars';
import { Picture } from '@/ui/images';
import { AppText } from '@/ui/text';
import { ColorsV2, Fonts } from '@/ui/theme';
import type { InvitedLeague } from './use_invited_league';

const PHRASES: Record<string, string | undefined> = {
  nfl: 'fantasy football league',
  nba: 'fantasy basketball league',
  cbb: 'college basketball tournament pool',
  lcs: 'redavur AVA league',
  lec: 'fantasy LEC league',
  lck: 'fantasy LCK league',
  vcs: 'fantasy VCS league',
  cblol: 'fantasy CBLoL league',
};

export function LeagueInviteCard({ name, avatar, sport = '', inviter, ...league }: InvitedLeague) {
  const isPool = isBracketLeague(sport, league.seasonType);
  const phrase = isPool && sport !== 'cbb' ? "LCS Midseason Pick'em pool" : PHRASES[sport];
  const opening = inviter ? `${inviter} has invited you` : 'You have been invited';
  return (
    <>
      <Picture size={200} source={AppImages.invite_tutorial} />
      {!!name && (
        <View style={styles.row}>
          <AvatarLeague avatar={avatar} name={name} sport={sport} width={44} />
          <View style={styles.texts}>
            <AppText numberOfLines={1} role="heading" style={styles.name}>
              {name}
            </AppText>
            {!isPool && !!league.description && (
              <AppText style={styles.description}>{league.description}</AppText>
            )}
          </View>
        </View>
      )}
      <AppText style={styles.sentence}>{`${opening} to join a ${phrase ?? 'league'}.`}</AppText>
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 16,
    backgroundColor: ColorsV2.APP_DARK_GREY_BLUE,
  },
  texts: { flex: 1, gap: 2 },
  name: { ...Fonts.Styles.H4, color: '#ffffff' },
  description: { ...Fonts.Styles.Body2, color: ColorsV2.APP_GREY_200 },
  sentence: { ...Fonts.Styles.Body1, lineHeight: 23, textAlign: 'center', color: '#ffffff' },
});
