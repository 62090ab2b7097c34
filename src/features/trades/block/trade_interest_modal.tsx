/*
 * Lists the teams interested in something the user owns and lets the user begin a trade with one
 * of them. The subject becomes a league key, which selects the interested rosters, and a trade
 * item, which opens the trade. Both are built from the same props, so the list and the offer
 * concern the same player or pick.
 */
import { useAppSelector } from '@/core/store';
import type { TradeItem } from '@/rules/trades';
import { getInterestedRosterIds } from '@/state/league';
import { useDraftPickText, useMyRosterId } from '@/v2/fantasy_tab/hooks';
import { checkTradeDeadline, openTradeFor } from '../open_trade_center';
import { TeamRow, TeamSheet } from '../team_sheet';
import { TradeText } from '../trade_text';
import { getTradeBlockKey, type PlayerOrPick } from './use_trade_marks';

/** Who would like a player or a pick of the user's, each with the start of an offer. */
export function TradeInterestModal(
  props: PlayerOrPick & { leagueId: string; onClose: () => void },
) {
  const { type, leagueId, player, pickTradeFormat = '', onClose } = props;
  const myRosterId = useMyRosterId(leagueId) ?? 0;
  const key = getTradeBlockKey(props);
  const rosterIds = useAppSelector((state) =>
    getInterestedRosterIds(state, leagueId, key, myRosterId),
  );
  const pick = useDraftPickText({ leagueId, rosterId: myRosterId, pickTradeFormat });
  const title = pick.pickOwnerName ? `${pick.text} via ${pick.pickOwnerName}` : pick.text;
  // The item always leaves the user's roster. Its text is the player's id or, for a pick, the
  // pick's trade format, the same form that the boxes in the columns hand out.
  const item: TradeItem = {
    kind: type,
    text: player?.player_id ?? pickTradeFormat,
    from: myRosterId,
  };

  // The deadline is checked at the press and not when the sheet is drawn, so a sheet left open is
  // judged by the moment of the offer.
  const offerTo = (rosterId: number) => {
    if (checkTradeDeadline(leagueId)) openTradeFor(item, rosterId, { leagueId, myRosterId });
  };

  return (
    <TeamSheet
      heading="INTEREST FROM"
      leagueId={leagueId}
      player={player}
      title={title}
      onClose={onClose}
    >
      {rosterIds.map((rosterId) => (
        <TeamRow
          key={rosterId}
          leagueId={leagueId}
          rosterId={rosterId}
          onPress={() => offerTo(rosterId)}
          text="TRADE"
        />
      ))}
      {rosterIds.length === 0 && (
        <TradeText isQuiet look="body" numberOfLines={3}>
          Nobody has shown interest yet. The trade block tells the league that you are open to
          offers.
        </TradeText>
      )}
    </TeamSheet>
  );
}
