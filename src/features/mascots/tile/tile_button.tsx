import { LeagueGiftPurchaseButton } from '../purchase/league_gift_purchase_button';
import { OwnedMark, PriceButton } from '../purchase/price_button';
import { PurchaseWithCookiesButton } from '../purchase/purchase_with_cookies_button';
import type { DisplayMascotProps } from './tile';

type TileButtonProps = Pick<
  DisplayMascotProps,
  'mascot' | 'leagueId' | 'isGift' | 'isRotation' | 'onProcessing' | 'onComplete' | 'onErrors'
>;

/** Buys the mascot of a tile, for the user or as a gift, or says that he has it. */
export function TileButton({
  mascot,
  leagueId,
  isGift,
  isRotation,
  onProcessing,
  onComplete,
  onErrors,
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
        onErrors={(error) => onErrors?.(error ? [error] : [])}
        price={price}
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
      onErrors={onErrors}
    >
      {(onPress, loading) => (owned ? <OwnedMark /> : drawPrice(onPress, loading))}
    </PurchaseWithCookiesButton>
  );
}
