import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { useAppSelector } from '@/core/store';
import { openOffer } from '@/features/trades/open_trade_center';
import { TradeLink } from '@/features/trades/trade_link';
import { isOfferExpired, OPEN_STATUSES } from '@/rules/league';
import type { LeagueUser } from '@/state/league';
import { BarePressable } from '@/ui/buttons';
import { Row } from '@/ui/layout';
import type { ById } from '@/utils/records';
import { ChatText } from '../../row/chat_text';
import { CardFrame } from '../card_frame';
import { AssetLine, type Move, PlayerLine } from '../player_line';
import { listOf, readJson } from '../sent_data';
import type { CardPlayer, CardProps } from '../types';
import { PickLine } from './pick_line';
import type { MovedPick, RosterSide } from './types';

const OPEN_COLOR = '#F97A5A';

const FIELDS = {
  add: { players: 'adds', picks: 'added_picks', budget: 'added_budget' },
  drop: { players: 'drops', picks: 'dropped_picks', budget: 'dropped_budget' },
} as const;

export const renderPlayers = (side: RosterSide, move: Move) =>
  listOf<CardPlayer>(side[FIELDS[move].players]).map((player) => (
    <PlayerLine key={`${move} ${player?.player_id}`} move={move} player={player} />
  ));

export const Manager = ({ side, rosterId }: { side: RosterSide; rosterId: string }) => (
  <ChatText look="title" numberOfLines={1}>
    {`@${side.user?.display_name ?? `Team ${rosterId}`}`}
  </ChatText>
);

/** Two to a line where names still fit; one alone has the whole of it. */
export function Pairs({ children }: { children: ReactNode }) {
  return (
    <View style={styles.pairs}>
      {Children.map(children, (child) => (
        <View style={styles.half}>{child}</View>
      ))}
    </View>
  );
}

interface TradeCardProps extends Pick<CardProps<unknown>, 'showReactionsOnLongPress'> {
  sides: ById<RosterSide>;
  leagueId: string;
  /** By user id: who the picks' owners are, where the league may not be loaded. */
  users?: ById<LeagueUser>;
  transactionId?: string;
  /** Ends the card. */
  children?: ReactNode;
}

/** What each team receives; with more than two, also what it gives. */
export function TradeSides({ sides, leagueId, users, transactionId, ...props }: TradeCardProps) {
  const entries = Object.entries(sides).filter(([, side]) => side);
  // A message says how the trade stood when it was written; the league knows how it stands now.
  const isOpen = useAppSelector(({ league }) => {
    const held = league.transactionsMap[transactionId ?? ''];
    if (held && isOfferExpired(held)) return false;
    return OPEN_STATUSES.includes((held ?? entries.at(-1)?.[1])?.status ?? '');
  });
  if (entries.length === 0) return null;
  const moves: Move[] = entries.length > 2 ? ['add', 'drop'] : ['add'];

  const open = leagueId && transactionId ? () => openOffer(leagueId, transactionId) : undefined;

  const renderAssets = (side: RosterSide, move: Move) => [
    ...renderPlayers(side, move),
    ...listOf<MovedPick>(side[FIELDS[move].picks]).map((pick) => (
      <PickLine
        leagueId={leagueId}
        move={move}
        pick={pick}
        key={`${move} ${pick.roster_id} ${pick.season} ${pick.round}`}
        pickOwner={users?.[pick.original_owner_id ?? ''] ?? users?.[pick.previous_owner_id ?? '']}
      />
    )),
    ...listOf<{ amount: number }>(side[FIELDS[move].budget]).map(({ amount }, place) => (
      <AssetLine emblem="$" key={`${move} $${place}`} move={move} title={`$${amount} FAAB`} />
    )),
  ];

  return (
    <CardFrame stripeColor={isOpen ? OPEN_COLOR : undefined} style={styles.card}>
      {/* It holds buttons, so it can't be one: keyboards and screen readers take its link. */}
      <BarePressable
        accessible={false}
        onLongPress={props.showReactionsOnLongPress}
        onPress={open}
        style={styles.card}
        tabIndex={-1}
      >
        {entries.map(([rosterId, side]) => {
          const assets = moves.flatMap((move) => renderAssets(side, move));
          return (
            <View key={rosterId} style={styles.side}>
              <Row style={styles.receiver}>
                <Manager rosterId={rosterId} side={side} />
                {/* With more teams each line also tells what it gives. */}
                {moves.length === 1 && (
                  <ChatText isQuiet look="detail">
                    gets
                  </ChatText>
                )}
              </Row>
              {assets.length > 0 && <Pairs>{assets}</Pairs>}
              {assets.length === 0 && moves.length === 1 && (
                <ChatText isQuiet look="detail">
                  Nothing, nada, zip, zilch
                </ChatText>
              )}
            </View>
          );
        })}
        {open && <TradeLink icon={AppImages.view} onPress={open} text="VIEW TRADE" />}
      </BarePressable>
      {props.children}
    </CardFrame>
  );
}

interface TradeOffer {
  league_id?: string;
  transaction_id?: string;
  transactions_by_roster?: ById<RosterSide> | string;
  users_in_league_map?: ById<LeagueUser> | string;
}

/** An offer in a conversation. Its maps may have travelled as JSON text. */
export function CommentEmbedTradeDm({
  data,
  leagueId,
  showReactionsOnLongPress,
}: CardProps<TradeOffer>) {
  return (
    <TradeSides
      leagueId={data.league_id || leagueId || ''}
      sides={readJson(data.transactions_by_roster) ?? {}}
      showReactionsOnLongPress={showReactionsOnLongPress}
      transactionId={data.transaction_id}
      users={readJson(data.users_in_league_map)}
    />
  );
}

const styles = StyleSheet.create({
  card: { gap: 10 },
  side: { gap: 6 },
  receiver: { alignItems: 'baseline', gap: 4 },
  pairs: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 6, rowGap: 8 },
  half: { flexGrow: 1, flexShrink: 1, flexBasis: '40%', minWidth: 140 },
});
