/*
 * Draws one small player picture for the carousel's strip, with a frame, dimming and a badge laid
 * on as needed. The frame follows the slip and the badge follows the player's promoted lines, both
 * looked up by sport and player, while the dimming comes from the parent.
 */
import { View } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { PROMO_LINE_THEME_DATA } from '@/assets/catalogues/promo_line';
import { Picture } from '@/ui/images';
import { PlayerImage } from '@/ui/player_image';
import { ColorsV2, createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { findHeldGroup } from '../../board/players/wager_controls';
import { PicksService } from '../../lines/picks_service';
import { useSlip } from '../../slip/slip_context';

interface PlayerLinesCarouselAvatarProps {
  playerId: string;
  team?: string;
  number?: number;
  sport: string;
  gameId?: string;
  /** Whose page is shown. */
  isShown: boolean;
}

/** A player in the strip that leads to his page; whoever is on the slip has a frame. */
export function PlayerLinesCarouselAvatar({
  playerId,
  team,
  number,
  sport,
  gameId,
  isShown,
}: PlayerLinesCarouselAvatarProps) {
  const styles = themed.useThemedStyles();
  const { white } = useAppTheme();
  // The found group is reduced to a yes or no, as the frame needs nothing else from it.
  const isPicked = useSlip((slip) => !!findHeldGroup(slip, sport, playerId));
  const { data: promoted } = PicksService.Hooks.useAvailablePromoLinesForPlayer(sport, playerId);
  // One particular game has its own badge icon; players shown for any other game, or for none, get
  // the general discount badge.
  const { gameId: themedGame, iconSmall } = PROMO_LINE_THEME_DATA;
  return (
    <View style={[styles.box, isPicked && styles.picked, !isShown && styles.away]}>
      <PlayerImage
        backgroundColor={white}
        height={32}
        hideTeamLogo
        number={number}
        playerId={playerId}
        sport={sport}
        team={team}
        usePhoto
        width={32}
      />
      {Object.keys(promoted).length > 0 && (
        <View style={styles.badge}>
          <Picture
            size={16}
            source={gameId === themedGame ? iconSmall : AppImages.discount_badge_orange_2}
          />
        </View>
      )}
    </View>
  );
}

/**
 * The border is 4 wide even when transparent, so picking a player changes its colour without
 * moving the picture. With the 32 wide image that makes 40, and a radius of 20 turns it into a
 * circle.
 */
const themed = createThemedStyleSheet(() => ({
  box: { borderWidth: 4, borderRadius: 20, borderColor: 'transparent' },
  picked: { borderColor: ColorsV2.SQUADS_PURPLE },
  away: { opacity: 0.5 },
  badge: { position: 'absolute', top: -4, right: -4 },
}));
