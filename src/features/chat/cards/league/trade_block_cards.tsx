import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { useAppSelector } from '@/core/store';
import { checkTradeDeadline, openTradeFor } from '@/features/trades/open_trade_center';
import { TradeLink } from '@/features/trades/trade_link';
import { navigateMain } from '@/navigation';
import { type FuturePick, formatPickTrade, getPickHolder, UNKNOWN_RECEIVER } from '@/rules/league';
import type { TradeItem } from '@/rules/trades';
import { type CachedComment, PARENT_TYPE } from '@/state/comment';
import { getLeagueOwnedPlayers, type LeagueUser } from '@/state/league';
import { Row } from '@/ui/layout';
import { ColorsV2 } from '@/ui/theme';
import { getOrdinalFromNumber } from '@/utils/numbers';
import { useMyRosterId } from '@/v2/fantasy_tab/hooks';
import { CardFrame } from '../card_frame';
import { AssetLine, PlayerLine } from '../player_line';
import type { CardPlayer, CardProps } from '../types';

interface ListingProps {
  leagueId: string | undefined;
  /** Nothing where the team that has listed it is not known. */
  item: TradeItem | undefined;
  children: ReactNode;
}

/** Something on the trade block, and the ways from it into the trade center. */
function Listing({ leagueId, item, children }: ListingProps) {
  const myRosterId = useMyRosterId(leagueId);
  return (
    <CardFrame stripeColor={ColorsV2.APP_MINT} style={styles.card}>
      <View style={styles.asset}>{children}</View>
      {!!leagueId && (
        <Row style={styles.links}>
          <TradeLink
            icon={AppImages.view}
            onPress={() => navigateMain('TradeCenterRostersScreen', { leagueId })}
            text="VIEW"
          />
          {item && !!myRosterId && item.from !== myRosterId && (
            <TradeLink
              icon={AppImages.trade}
              onPress={() => {
                if (checkTradeDeadline(leagueId))
                  openTradeFor(item, myRosterId, { leagueId, myRosterId });
              }}
              text="TRADE"
            />
          )}
        </Row>
      )}
    </CardFrame>
  );
}

const getLeagueId = ({ parent_type, parent_id }: CachedComment) =>
  parent_type === PARENT_TYPE.LEAGUE ? parent_id : undefined;

interface Listed {
  roster?: { roster_id?: number };
}

/** Older messages hold the player's fields themselves. */
type ListedPlayer = CardPlayer & Listed & { player?: CardPlayer };

export function CommentEmbedTradeBlockPlayer({ data, comment }: CardProps<ListedPlayer>) {
  const leagueId = getLeagueId(comment);
  const player = data.player ?? data;
  const { player_id: text } = player;
  const from = useAppSelector((state) => {
    const { rostersInLeague, leaguePlayersStatusMap } = state.league;
    const id = leagueId ?? '';
    // He may have changed teams since.
    if (rostersInLeague[id]) return getLeagueOwnedPlayers(state, id)[text]?.roster_id;
    return data.roster?.roster_id ?? leaguePlayersStatusMap[id]?.[text]?.settings?.otb;
  });
  if (!text) return null;
  return (
    <Listing item={from ? { kind: 'player', text, from } : undefined} leagueId={leagueId}>
      <PlayerLine player={player} />
    </Listing>
  );
}

interface ListedPick extends Listed {
  draft_pick?: FuturePick;
  owner?: LeagueUser;
  original_owner?: LeagueUser;
}

export function CommentEmbedTradeBlockPick({ data, comment }: CardProps<ListedPick>) {
  const leagueId = getLeagueId(comment);
  const from = useAppSelector(({ league }) => {
    const trades = league.draftPickTradesInLeague[leagueId ?? ''];
    return trades && data.draft_pick
      ? getPickHolder(trades, data.draft_pick)
      : (data.roster?.roster_id ?? 0);
  });
  if (!data.draft_pick?.round) return null;
  const round = getOrdinalFromNumber(data.draft_pick.round);
  const firstOwner = data.original_owner?.display_name;
  const via = firstOwner && firstOwner !== data.owner?.display_name ? ` via ${firstOwner}` : '';
  const text = formatPickTrade(data.draft_pick, UNKNOWN_RECEIVER, from);
  return (
    <Listing item={from ? { kind: 'pick', text, from } : undefined} leagueId={leagueId}>
      <AssetLine
        detail={`DRAFT PICK${via}`}
        emblem={round.toUpperCase()}
        title={`${data.draft_pick.season} ${round} Rd`}
      />
    </Listing>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 2 },
  asset: { flexGrow: 1, flexShrink: 1, flexBasis: 140 },
  links: { gap: 14 },
});
