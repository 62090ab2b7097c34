/*
 * Words draft picks for the general trade box and lists the ones a team can give. The list asks
 * the store for picks grouped by season, flattens them, and draws one memoized box per trade
 * format. That format is the thread through the code: it is the React key, the argument for the
 * choice, and the source of the label and origin.
 */
import isDeepEqual from 'fast-deep-equal';
import { memo } from 'react';
import { useAppSelector } from '@/core/store';
import { parsePickTrade, UNKNOWN_RECEIVER } from '@/rules/league';
import { getPicksAvailableToTradeForRoster } from '@/state/league';
import { useAppTheme } from '@/ui/theme';
import { useDraftPickText, useLeagueValue } from '@/v2/fantasy_tab/hooks';
import type { Team } from '../manager';
import { type BoxChoice, type BoxProps, TradeBox } from './trade_box';

interface TradeDraftPickBoxProps extends BoxProps {
  pickTradeFormat: string;
  /** Its team is a partner in the trade. */
  active?: boolean;
}

function DraftPickBox({ pickTradeFormat, active, ...box }: TradeDraftPickBoxProps) {
  const theme = useAppTheme();
  const { leagueId, rosterId } = box;
  const label = useDraftPickText({ leagueId, rosterId, pickTradeFormat });
  const { season, round, roundSuffix, pickInRound, playerName, pickOwnerName } = label;
  const pick = parsePickTrade(pickTradeFormat);
  // With round 2 and pickInRound 4 this reads "Rd 2.4". Until the place in the round is known, it
  // falls back to the round and its suffix, such as "2nd Rd".
  const place = pickInRound ? `Rd ${round}.${pickInRound}` : `${round}${roundSuffix} Rd`;
  // Names the owner only if the pick's two roster ids differ. When the format does not parse, both
  // sides are undefined and therefore equal, so no origin is shown.
  const origin = pickOwnerName && pick?.from !== pick?.roster_id ? `via ${pickOwnerName}` : '';
  return (
    <TradeBox
      {...box}
      fill={active ? theme.gray600 : theme.backgroundCard}
      lines={[season, place, playerName ? `(${playerName})` : origin]}
      name={`${season} ${place} ${origin}`.trim()}
      outline={theme.gray200}
      subject={{ type: 'pick', pickTradeFormat }}
    />
  );
}

/**
 * The deep comparison matters because the choice object may be rebuilt on each render of the
 * column. Equal routes then count as unchanged, but functions compare by reference, so onToggle
 * must stay the same one.
 */
export const TradeDraftPickBox = memo(DraftPickBox, isDeepEqual);

interface RosterTradePicksListProps extends Team {
  active?: boolean;
  getChoice?: (pickTradeFormat: string) => BoxChoice;
}

/** The picks that a team can give, where the league trades picks. */
export function RosterTradePicksList({ getChoice, ...box }: RosterTradePicksListProps) {
  const { leagueId, rosterId } = box;
  const isTraded = useLeagueValue(leagueId, (league) => !!league?.settings.pick_trading);
  // Without pick trading the selector yields undefined, and the component then draws nothing.
  const seasons = useAppSelector((state) =>
    isTraded
      ? getPicksAvailableToTradeForRoster(state, leagueId, rosterId, UNKNOWN_RECEIVER)
      : undefined,
  );
  return seasons
    ?.flatMap(({ picks }) => picks)
    .map(({ pickTradeFormat: text }) => (
      <TradeDraftPickBox {...box} choice={getChoice?.(text)} key={text} pickTradeFormat={text} />
    ));
}
