/*
 * Collects the teams that the user wants to trade with and hands them to the trade composer. The
 * picked ids live in one list in this component. The board and the columns both read it through
 * getPartnerChoice, and a toggle from either changes that same list. START TRADE PROPOSAL then
 * passes the ids on as the partners, with the user's own team as a separate parameter.
 */
import { useState } from 'react';
import { useAppNavigation } from '@/navigation';
import { GradientButton } from '@/ui/buttons';
import { toggleItem } from '@/utils/lists';
import { TradeFooter } from '../trade_page';
import type { PartnerChoice } from './column_head';
import { RosterBoard } from './roster_board';
import { PARTNER_COLUMN_WIDTH, TradePartnerRosterColumn } from './roster_columns';
import { useTradeRosters } from './use_trade_rosters';

interface TradeCenterPartnersScreenProps {
  leagueId: string;
  isAllowGoBack?: boolean;
}

export function TradeCenterPartnersScreen({
  leagueId,
  isAllowGoBack,
}: TradeCenterPartnersScreenProps) {
  const navigation = useAppNavigation();
  const { myRosterId, rosterIds } = useTradeRosters(leagueId);
  const [partnerIds, setPartnerIds] = useState<readonly number[]>([]);

  const toggle = (rosterId: number) => setPartnerIds((ids) => toggleItem(ids, rosterId));

  // The user's own team gets an empty choice, with neither a state nor a toggle, so it cannot get
  // among the partners from here.
  const getPartnerChoice = (rosterId: number): PartnerChoice =>
    rosterId === myRosterId
      ? {}
      : { isSelected: partnerIds.includes(rosterId), onToggleSelect: () => toggle(rosterId) };

  const start = () => {
    // The button is disabled in this case too. The check also narrows the type, since the composer
    // needs a number.
    if (myRosterId === undefined) return;
    navigation.navigate('TradeCenterPlayersScreen', {
      leagueId,
      myRosterId,
      rosterIds: partnerIds,
      isAllowGoBack: true,
    });
  };

  return (
    <RosterBoard
      leagueId={leagueId}
      rosterIds={rosterIds}
      isAllowGoBack={isAllowGoBack}
      getPartnerChoice={getPartnerChoice}
      columnWidth={PARTNER_COLUMN_WIDTH}
      footer={
        <TradeFooter>
          <GradientButton
            disable={partnerIds.length === 0 || myRosterId === undefined}
            height={50}
            onPress={start}
            text="START TRADE PROPOSAL"
          />
        </TradeFooter>
      }
      renderColumn={(rosterId, isReady) => (
        <TradePartnerRosterColumn
          leagueId={leagueId}
          rosterId={rosterId}
          isReady={isReady}
          {...getPartnerChoice(rosterId)}
        />
      )}
      title="Select Trade Partners"
    />
  );
}
