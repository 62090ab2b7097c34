/*
 * Lays out a player's action buttons in a row, each shown on its own condition. The roster action
 * needs a league, the trade button needs a kind of mark from the store and an owner, and the watch
 * button needs a sport that has a watch list. The league id is worked out first because the other
 * conditions and the watch button's text depend on it.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/store';
import { WatchlistSyncManager } from '@/features/players/loaders/watchlist_sync_manager';
import { WatchPlayerButton, type WatchState } from '@/features/players/rows/watch_player_button';
import { LeaguePlayerActionButton } from '@/features/waivers/roster_action/league_player_action_button';
import { ActionBoxFace } from '@/ui/buttons';
import { Row } from '@/ui/layout';
import type { CardValues } from '../card_values';
import { getTradeMarkKind, TradeBlockButton, TradeInterestButton } from './trade_buttons';

export interface PlayerCardActionsProps extends CardValues {
  /**
   * Reaches the roster action and takes the word from the watch button; the trade buttons aren't
   * told of it.
   */
  isIconOnly?: boolean;
  /** Takes what the buttons' requests are refused for, in place of alerts. */
  onErrors?: (errors: string[]) => void;
  style?: StyleProp<ViewStyle>;
}

export const ACTION_GAP = 9;

/**
 * The sync manager is mounted under the same condition as the button, so other sports have
 * neither.
 */
const WATCHED_SPORTS = ['nfl', 'nba'];
/**
 * Its keys are the kinds that getTradeMarkKind can give; a new kind needs an entry here.
 */
const TRADE_BUTTONS = { block: TradeBlockButton, interest: TradeInterestButton };

/**
 * While loading, the state isn't "on", so the outlined star and the word WATCH are passed along
 * with the loading flag.
 */
function WatchFace({ state, hasText }: { state: WatchState; hasText: boolean }) {
  const isOn = state === 'on';
  const text = isOn ? 'WATCHED' : 'WATCH';
  return (
    <ActionBoxFace
      icon={isOn ? 'star' : 'star-outline'}
      isOn={isOn}
      loading={state === 'loading'}
      text={hasText ? text : undefined}
    />
  );
}

/** Add, drop, claim or trade; the trade block or the user's interest; the watch list. */
export function PlayerCardActions(props: PlayerCardActionsProps) {
  const { player, playerId, sport, team, owner, isIconOnly, onErrors } = props;
  // Empty on a picks card, even if a league id came along, and then the roster action is left out.
  // It also decides the watch button's text: with a league there is only the star, without one the
  // word too, unless icons alone are asked for.
  const leagueId = (!props.usePicksPlayerCard && props.leagueId) || '';
  const kind = useAppSelector((state) => getTradeMarkKind(state, leagueId, playerId));
  // Stays falsy without a kind. An owner is needed as well, since the button acts on that owner's
  // roster.
  const TradeButton = kind && TRADE_BUTTONS[kind];
  return (
    <Row style={[styles.row, props.style]}>
      {!!leagueId && (
        <LeaguePlayerActionButton
          leagueId={leagueId}
          player={player}
          playerId={playerId}
          sport={sport}
          team={team}
          isIconOnly={isIconOnly}
          onErrors={onErrors}
        />
      )}
      {TradeButton && owner && (
        <TradeButton
          leagueId={leagueId}
          onErrors={onErrors}
          playerId={playerId}
          rosterId={owner.roster_id}
        />
      )}
      {WATCHED_SPORTS.includes(sport) && (
        <>
          <WatchlistSyncManager sport={sport} />
          <WatchPlayerButton
            playerId={playerId}
            renderButton={(state) => <WatchFace hasText={!leagueId && !isIconOnly} state={state} />}
            sport={sport}
          />
        </>
      )}
    </Row>
  );
}

const styles = StyleSheet.create({ row: { gap: ACTION_GAP } });
