import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { ClaimPlayers, getClaimedPlayers } from '@/features/waivers/claims/claim_players';
import { getWaiverStatus, useWaiverFacts } from '@/features/waivers/waiver_status';
import type { Transaction } from '@/state/league';
import { FlexFill, Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { Fonts, useAppTheme } from '@/ui/theme';
import { useLeagueSport } from '../hooks';
import { WaiverRunTimeLabel } from './waiver_run_time_label';

interface WaiverTransactionItemProps {
  transaction: Transaction;
  isShowClearTime?: boolean;
}

/** A claim: its players, its bid and, on request, when it is decided. */
export function WaiverTransactionItem({
  transaction,
  isShowClearTime,
}: WaiverTransactionItemProps) {
  const { league_id: leagueId, settings } = transaction;
  const { green } = useAppTheme();
  const sport = useLeagueSport(leagueId) ?? '';
  const [player] = getClaimedPlayers(transaction);
  const { clearTime, pendingLastGameWaiver } = useAppSelector((state) =>
    getWaiverStatus(state, leagueId, player?.player_id, player?.team),
  );
  useWaiverFacts(leagueId);
  return (
    <Row style={styles.item}>
      <FlexFill>
        <ClaimPlayers claim={transaction} sport={sport} />
      </FlexFill>
      <View style={styles.terms}>
        {settings?.waiver_bid !== undefined && (
          <AppText color={green} style={Fonts.Styles.Subhead}>{`$${settings.waiver_bid}`}</AppText>
        )}
        {isShowClearTime && clearTime > 0 && (
          <WaiverRunTimeLabel pendingGame={pendingLastGameWaiver} timestamp={clearTime} />
        )}
      </View>
    </Row>
  );
}

const styles = StyleSheet.create({
  item: { gap: 8 },
  terms: { alignItems: 'flex-end', gap: 2 },
});
