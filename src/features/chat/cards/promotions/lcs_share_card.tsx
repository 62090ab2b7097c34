/*
 * Draws a band that asks the members of a league to share a promotion, and changes its words and
 * sign once the user has done so. That state isn't kept here but read from the user's own record
 * in the league store, so the band changes when the store does. A tap starts the sharing in both
 * states.
 */
import { StyleSheet } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { lolPromotionImages } from '@/assets/catalogues/lol_promotion';
import config from '@/core/config';
import { useAppSelector } from '@/core/store';
import { share_lcs_promo } from '@/features/share/lcs_promo';
import { Touchable } from '@/ui/buttons';
import { Picture } from '@/ui/images';
import { Center, FlexFill } from '@/ui/layout';
import { Fonts, useGetTheme } from '@/ui/theme';
import { ChatText } from '../../row/chat_text';
import type { DataProps } from '../types';

/**
 * The height of the band and also the size of the logo and the width of its place, so the logo
 * fills a square at the left edge.
 */
const HEIGHT = 70;

/** Asks a league's members to tell others of Redavur AVA. Its data is the league's id. */
export function CommentEmbedLcsShare({
  data: leagueId,
  showReactionsOnLongPress,
}: DataProps<string>) {
  const theme = useGetTheme();
  // Both conditions must hold for the same record, so another member's share doesn't count. The
  // selector gives a plain yes or no instead of the list, which spares a render when other members
  // change. A league that isn't loaded gives undefined, which reads as not shared.
  const hasShared = useAppSelector(({ auth, league }) =>
    league.usersInLeague[leagueId]?.some(
      (one) => one.user_id === auth.user?.user_id && one.metadata?.share_type,
    ),
  );
  return (
    <Touchable
      onLongPress={showReactionsOnLongPress}
      onPress={() => share_lcs_promo(leagueId)}
      style={[styles.band, { backgroundColor: theme.chatEmbedBackgroundColor }]}
    >
      <Center style={styles.logo}>
        <Picture
          fallback={<Picture size={48} source={lolPromotionImages.lcs_promo_slider} />}
          size={HEIGHT}
          source={`${config.app.asset_url}/images/landing/redavurava/og_logo.png`}
        />
      </Center>
      <FlexFill>
        <ChatText look="strong" style={styles.title}>
          {hasShared ? 'Share complete!' : 'Play Redavur AVA'}
        </ChatText>
        {!hasShared && (
          <ChatText look="note" style={styles.line}>
            and win in-game items
          </ChatText>
        )}
      </FlexFill>
      <Picture
        size={24}
        source={hasShared ? AppImages.checkmark2 : AppImages.share}
        style={styles.sign}
        tintColor={theme.primaryTextColor}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: 480,
    height: HEIGHT,
    marginVertical: 16,
    borderRadius: 8,
    overflow: 'hidden',
  },
  logo: { width: HEIGHT, marginRight: 6 },
  title: { fontSize: 16 },
  line: { fontFamily: Fonts.INTER_BOLD },
  sign: { alignSelf: 'flex-end', marginRight: 10, marginBottom: 10 },
});
