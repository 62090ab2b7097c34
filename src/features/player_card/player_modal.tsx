/*
 * Puts the player card in a sheet and decides where a press on another player leads. `CardFrame`
 * works out the height, the sport and the league that the card gets. As a sheet of its own, the
 * card closes and asks for a new one; above another sheet it swaps the player in place, since
 * opening a global sheet would replace the one beneath.
 */
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { ToastModal } from '@/ui/feedback';
import { useCloseWithSheets } from '@/ui/hooks';
import { closeThen } from '@/ui/sheets';
import { createThemedStyleSheet } from '@/ui/theme';
import { useLeagueSport } from '@/v2/fantasy_tab/hooks';
import type { CardProps } from './card_values';
import { openPlayerCard, type PlayerCardParams } from './open_player_card';
import { PlayerCard } from './player_card';

/**
 * The handler is kept apart from the parameters, which are passed on when another card is opened.
 */
interface PlayerModalProps extends PlayerCardParams {
  onClose: () => void;
}

/**
 * The strip left free above the card when the window is not split.
 */
const SPACE_ABOVE = 16;
const LANDSCAPE_SHARE = 0.9;
/** One card is out of sight before the next comes. */
const REOPEN_DELAY = 400;

function CardFrame(props: PlayerModalProps & Pick<CardProps, 'onPressNewPlayerCard'>) {
  const styles = themed.useThemedStyles();
  const window = useWindowDimensions();
  // In a window 800 high with bars of 24 and 48, the card gets 800 - 24 - 48 - 16 = 712. When the
  // device is split it gets nine tenths of the window, here 720, and the bars are not deducted.
  const height = useAppSelector(({ device }) =>
    device.isSplit
      ? LANDSCAPE_SHARE * window.height
      : window.height -
        device.statusBarHeightIncludingNotch -
        device.softMenuBarHeight -
        SPACE_ABOVE,
  );
  const leagueSport = useLeagueSport(props.leagueId);
  // The player's own sport goes first, because `sport` may be that of a squad. The league's sport
  // counts only if the caller names none.
  const sport = props.playerSport ?? props.sport ?? leagueSport ?? 'nfl';
  const isPicksCard = props.usePicksPlayerCard || [leagueSport, props.sport].includes('lounge');
  // A chat may show somebody whom its own league can neither own nor score.
  const leagueId = leagueSport && leagueSport !== sport ? undefined : props.leagueId;
  // The player's id as key gives each player a fresh card, so the chosen tab, the scroll position
  // and an error don't carry over. The computed values stand after the spread props because they
  // must win over them.
  return (
    <View style={[styles.frame, { height }]}>
      <PlayerCard
        {...props}
        key={props.playerId}
        leagueId={leagueId}
        sport={sport}
        usePicksPlayerCard={isPicksCard}
      />
      <ToastModal />
    </View>
  );
}

/** Makes way for the card of whoever is pressed on it. */
function CardAsSheet({ onClose, ...params }: PlayerModalProps) {
  const reopen = (playerId: string, team: string) => {
    // The injury status is that of the player being left. The rest, such as the league, goes along
    // to the next card.
    const next = { ...params, playerId, team, playerInjuryStatus: undefined };
    closeThen(onClose, () => openPlayerCard(next), REOPEN_DELAY);
  };
  return <CardFrame {...params} onClose={onClose} onPressNewPlayerCard={reopen} />;
}

/** Goes from player to player in place, and leaves with whatever closes the sheet beneath it. */
function CardAboveSheet(props: PlayerModalProps) {
  // Empty until somebody is pressed; from then on it overrides the caller's player.
  const [other, setOther] = useState<PlayerCardParams>();
  useCloseWithSheets(props.onClose);
  // The undefined status has to be written out. Left off, the spread below would let the first
  // player's injury status through to the next one.
  const show = (playerId: string, team: string) =>
    setOther({ playerId, team, playerInjuryStatus: undefined });
  return <CardFrame {...props} {...other} onPressNewPlayerCard={show} />;
}

/**
 * The key matters above a sheet: if the caller passes another player, the state is dropped, and a
 * team-mate chosen earlier doesn't hide him.
 */
export const PlayerModal = ({
  isAboveSheet,
  ...card
}: PlayerModalProps & { isAboveSheet?: boolean }) =>
  isAboveSheet ? <CardAboveSheet {...card} key={card.playerId} /> : <CardAsSheet {...card} />;

/**
 * `overflow` clips the card's content to the rounded corners.
 */
const themed = createThemedStyleSheet((theme) => ({
  frame: {
    flexShrink: 1,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    overflow: 'hidden',
    backgroundColor: theme.backgroundDark,
  },
}));
