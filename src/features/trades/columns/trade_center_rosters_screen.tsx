/*
 * Shows the league's rosters as columns and offers two ways on to the choice of partners, one in
 * the header and one beside the title. Both run choosePartners, and both are there only when
 * useTradeRosters knows a team of the user's.
 */
import { AppImages } from '@/assets/catalogues/general';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { GradientButton } from '@/ui/buttons';
import { RosterBoard } from './roster_board';
import { COLUMN_WIDTH, TradeRosterColumn } from './roster_columns';
import { useTradeRosters } from './use_trade_rosters';

/** The league's teams side by side, to look through. */
export function TradeCenterRostersScreen({ leagueId }: { leagueId: string }) {
  const navigation = useAppNavigation();
  const { myRosterId, rosterIds } = useTradeRosters(leagueId);
  const choosePartners = () =>
    navigation.navigate('TradeCenterPartnersScreen', { leagueId, isAllowGoBack: true });
  // Without an own team this is false, and spreading false adds no props, so the board gets
  // neither button. The comparison is with undefined because a plain truth test would also turn
  // away a roster id of 0.
  const ways = myRosterId !== undefined && {
    headerRight: (
      <DefaultHeader.Button label="Select trade partners" onPress={choosePartners}>
        <DefaultHeader.Icon source={AppImages.trade} />
      </DefaultHeader.Button>
    ),
    titleRight: (
      <GradientButton
        onPress={choosePartners}
        shadowHeight={0}
        size="small"
        text="TRADE"
        textIcon={AppImages.trade}
      />
    ),
  };
  return (
    <RosterBoard
      leagueId={leagueId}
      rosterIds={rosterIds}
      {...ways}
      columnWidth={COLUMN_WIDTH}
      renderColumn={(rosterId, isReady) => (
        <TradeRosterColumn leagueId={leagueId} rosterId={rosterId} isReady={isReady} />
      )}
      title="Rosters"
    />
  );
}
