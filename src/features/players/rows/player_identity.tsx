/*
 * Lays out an optional roster action button, the rank, and a touchable area with photo and texts
 * that opens the player card. It returns a fragment, so these parts become direct children of the
 * caller's row and rely on that row for their arrangement.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { openPlayerCard } from '@/features/player_card/open_player_card';
import { LeaguePlayerActionButton } from '@/features/waivers/roster_action/league_player_action_button';
import type { Player } from '@/state/player';
import { Touchable } from '@/ui/buttons';
import { PlayerImage } from '@/ui/player_image';
import { AppText, useTextScale } from '@/ui/text';
import { Fonts, useAppTheme } from '@/ui/theme';

interface PlayerIdentityProps {
  sport: string;
  player: Player;
  rank: number;
  /**
   * Without it there is no action button, whatever isAllowAddPlayerForLeague says, but the card
   * still opens.
   */
  leagueId?: string;
  isAllowAddPlayerForLeague?: boolean;
  /**
   * Can just take the photo away: leaving it unset does not bring one back on a small screen or
   * with large letters.
   */
  hidePhoto?: boolean;
  /** His name and what else is said of him. */
  children: ReactNode;
}

/** How the row of a ranking begins: what can be done with him, his place, and the way to his card. */
export function PlayerIdentity(props: PlayerIdentityProps) {
  const { sport, player, rank, leagueId } = props;
  const { player_id: playerId, team } = player;
  const { backgroundCard, secondaryText } = useAppTheme();
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  // Large letters need its room: beside it hardly anything would be left of his owner's name.
  const hasRoomForPhoto = useTextScale() < 1.2 && !isSmallScreen;
  // The action button stands outside the Touchable, so pressing it is separate from opening the
  // card.
  return (
    <>
      {!!leagueId && props.isAllowAddPlayerForLeague && (
        <LeaguePlayerActionButton
          leagueId={leagueId}
          player={player}
          playerId={playerId}
          rowStyle
          sport={sport}
          team={team}
        />
      )}
      <AppText color={secondaryText} style={rank < 100 ? styles.rank : styles.longRank}>
        {rank}
      </AppText>
      <Touchable
        onPress={() => openPlayerCard({ playerId, team, leagueId, sport })}
        style={styles.player}
      >
        {hasRoomForPhoto && !props.hidePhoto && (
          <PlayerImage
            backgroundColor={backgroundCard}
            playerId={playerId}
            sport={sport}
            team={team ?? undefined}
            usePhoto
            width={32}
          />
        )}
        <View style={styles.texts}>{props.children}</View>
      </Touchable>
    </>
  );
}

/**
 * Both rank styles share this width, so the names line up whether the rank is 99 or, in the
 * caption font, 100.
 */
const RANK = { width: 26, textAlign: 'center' } as const;

/**
 * The touchable part stretches to the full height of the row and takes the width that button and
 * rank leave; the texts then get what the photo leaves of it.
 */
const styles = StyleSheet.create({
  rank: { ...Fonts.Styles.Body2Bold, ...RANK },
  longRank: { ...Fonts.Styles.Caption1Bold, ...RANK },
  player: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
});
