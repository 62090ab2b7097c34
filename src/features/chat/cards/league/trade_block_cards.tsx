import type { FuturePick } from '@/rules/league';
import type { LeagueUser } from '@/state/league';
import { ColorsV2 } from '@/ui/theme';
import { getOrdinalFromNumber } from '@/utils/numbers';
import { CardFrame } from '../card_frame';
import { AssetLine, PlayerLine } from '../player_line';
import type { CardPlayer, CardProps } from '../types';

/** Older messages hold the player's fields themselves. */
type ListedPlayer = CardPlayer & { player?: CardPlayer };

export function CommentEmbedTradeBlockPlayer({ data }: CardProps<ListedPlayer>) {
  const player = data.player ?? data;
  if (!player.player_id) return null;
  return (
    <CardFrame stripeColor={ColorsV2.APP_MINT}>
      <PlayerLine player={player} />
    </CardFrame>
  );
}

interface ListedPick {
  draft_pick?: FuturePick;
  owner?: LeagueUser;
  original_owner?: LeagueUser;
}

export function CommentEmbedTradeBlockPick({ data }: CardProps<ListedPick>) {
  if (!data.draft_pick?.round) return null;
  const round = getOrdinalFromNumber(data.draft_pick.round);
  const firstOwner = data.original_owner?.display_name;
  const via = firstOwner && firstOwner !== data.owner?.display_name ? ` via ${firstOwner}` : '';
  return (
    <CardFrame stripeColor={ColorsV2.APP_MINT}>
      <AssetLine
        detail={`DRAFT PICK${via}`}
        emblem={round.toUpperCase()}
        title={`${data.draft_pick.season} ${round} Rd`}
      />
    </CardFrame>
  );
}
