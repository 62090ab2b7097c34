import { isLeagueOfLegends } from '@/constants/sports';
import { openGlobalModal } from '@/core/message_bus';
import { getPlayerName } from '@/rules/players';
import type { Player } from '@/state/player';
import { ActionBox } from '@/ui/buttons';
import { toLegible, useAppTheme } from '@/ui/theme';
import { ACTION_LOOKS } from './action_looks';
import type { RosterDecision } from './decide_roster_action';
import { RoundActionButton } from './round_action_button';
import { type RosterActionOptions, useRosterAction } from './use_roster_action';

interface LeaguePlayerActionButtonProps extends RosterActionOptions {
  leagueId: string;
  playerId: string;
  sport?: string;
  /** The round form for the rows of a list. */
  rowStyle?: boolean;
  isIconOnly?: boolean;
}

/** A claimed player can be claimed again, with another drop, so he keeps his label. */
function getLabel({ action, clearDay }: RosterDecision): string {
  if (action === 'drop' || action === 'trade') return action.toUpperCase();
  return clearDay ? `W (${clearDay})` : 'ADD';
}

/** Drops, trades for, claims or adds a player, whichever fits: on his card and in lists. */
export function LeaguePlayerActionButton(props: LeaguePlayerActionButtonProps) {
  const { leagueId, playerId, sport = 'nfl', rowStyle, isIconOnly, ...options } = props;
  const theme = useAppTheme();
  // A row leaves its list when somebody else takes the player, and would take its own sheet along.
  const openAddSheet = (playerData: Player, playerStatus: string) =>
    openGlobalModal({
      modal: 'league_add_player',
      modalParams: { leagueId, sport, playerData, playerStatus },
    });
  const { decision, player, loading, perform, modals } = useRosterAction(leagueId, playerId, {
    ...options,
    onPressAddPlayer: options.onPressAddPlayer ?? (rowStyle ? openAddSheet : undefined),
  });
  if (!decision) return null;

  const { action, isAllowed } = decision;
  const text = getLabel(decision);
  const label = `${text} ${getPlayerName(player)}${action === 'claimed' ? ', claimed' : ''}`;
  const shared = { label, loading, onPress: perform };
  const { icon, circled, color } = ACTION_LOOKS[action];
  // Alone, a plus would not tell a claim from an add.
  const sign = decision.clearDay ? icon : circled;
  const hasText = !isIconOnly || isLeagueOfLegends(sport);
  const hasIcon = !hasText || sport === 'nfl' || action === 'trade';
  const box = !rowStyle && isAllowed && (
    <ActionBox
      {...shared}
      icon={hasIcon ? sign : undefined}
      iconColor={action === 'trade' ? undefined : toLegible(theme[color], theme.white)}
      text={hasText ? text : undefined}
    />
  );
  return (
    <>
      {rowStyle ? <RoundActionButton {...decision} {...shared} /> : box}
      {modals}
    </>
  );
}
