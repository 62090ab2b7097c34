import { LeagueGiftPurchaseButton } from '../purchase/league_gift_purchase_button';
import { OwnedMark, PriceButton } from '../purchase/price_button';
import { PurchaseWithCookiesButton } from '../purchase/purchase_with_cookies_button';
import type { DisplayMascotProps } from './tile';

type TileButtonProps = Pick<
  DisplayMascotProps,
  'mascot' | 'leagueId' | 'isGift' | 'isRotation' | 'onProcessing' | 'onComplete' | 'refusal'
>;

/** Buys the mascot of a tile, for the user or as a gift, or says that he has it. */
export function TileButton({
  mascot,
  leagueId,
  isGift,
  isRotation,
  onProcessing,
  onComplete,
  refusal,
}: TileButtonProps) {
  const { id, name, config, owned } = mascot;
  const price = config.cookie_cost;
  const drawPrice = (onPress: () => void, loading: boolean) => (
    <PriceButton loading={loading} name={name} onPress={onPress} price={price} />
  );
  if (isGift)
    return leagueId ? (
      <LeagueGiftPurchaseButton
        itemTypeId={id}
        leagueId={leagueId}
        mascot={mascot}
        onComplete={onComplete}
        price={price}
        refusal={refusal}
      >
        {drawPrice}
      </LeagueGiftPurchaseButton>
    ) : null;
  if (!isRotation) return owned ? <OwnedMark /> : null;
  // It stays when the mascot is bought: whoever has no such button any more counts as one who has left.
  return (
    <PurchaseWithCookiesButton
      itemTypeId={id}
      name={name}
      price={price}
      onProcessing={onProcessing}
      onComplete={onComplete}
      refusal={refusal}
    >
      {(onPress, loading) => (owned ? <OwnedMark /> : drawPrice(onPress, loading))}
    </PurchaseWithCookiesButton>
  );
}
