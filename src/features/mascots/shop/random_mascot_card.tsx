/*
 * Draws one shop card in two states, chosen by whether the user's item map holds an id for the
 * random mascot's type. Without an id it shows the price and a chevron; with one, a button takes
 * their place and opens that item. Opening goes in a fixed order: the request, a reload of the
 * user's items, then the parent's callback. The wide part of the card calls onPress in both
 * states.
 */
import { StyleSheet, View } from 'react-native';
import { mascotShopImages } from '@/assets/catalogues/mascot_shop';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { type BoughtItem, getMyItemIdsMap, getMyItems, openItem, RANDOM_MASCOT } from '@/state/iap';
import { RowButton, Touchable } from '@/ui/buttons';
import { useSending } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { AppText, AutoShrinkText } from '@/ui/text';
import { ColorsV2, Fonts } from '@/ui/theme';
import { CookieAmount } from '../purchase/cookie_amount';

interface RandomMascotCardProps {
  onPress: () => void;
  onOpened: (item: BoughtItem) => void;
}

/** Leads to the random mascot. Whoever has a box that isn't open yet opens it here. */
export function RandomMascotCard({ onPress, onOpened }: RandomMascotCardProps) {
  const boxId = useAppSelector((state) => getMyItemIdsMap(state)[RANDOM_MASCOT]);
  // A dash stands in while the item type isn't loaded or has no cost. A cost of 0 is kept, as only
  // null and undefined fall through.
  const price = useAppSelector(
    ({ iap }) => iap.itemTypesMap[RANDOM_MASCOT]?.config.cookie_cost ?? '-',
  );
  return (
    <View style={styles.card}>
      <Touchable onPress={onPress} style={styles.way}>
        <Picture size={52} source={mascotShopImages.mysteryMascot} />
        <View style={styles.texts}>
          <AutoShrinkText style={styles.title} text="Random mascot" />
          <AppText style={styles.text}>{boxId ? 'You have one to open' : 'Maybe a legend'}</AppText>
        </View>
        {!boxId && (
          <>
            <CookieAmount cookies={price} size={20} />
            <Icon color={ColorsV2.APP_NAVY} name="chevron-forward" size={20} />
          </>
        )}
      </Touchable>
      {boxId && <OpenButton boxId={boxId} onOpened={onOpened} />}
    </View>
  );
}

function OpenButton({
  boxId,
  onOpened,
}: { boxId: string } & Pick<RandomMascotCardProps, 'onOpened'>) {
  const dispatch = useAppDispatch();
  const { loading, send } = useSending();
  const open = async () => {
    // Without an item the attempt counts as failed: the errors go back to the sender, as an empty
    // list if there are none, and neither the reload nor the callback runs.
    const { item, errors, isLost } = await dispatch(openItem(boxId));
    if (!item) return { errors: errors ?? [], isLost };
    // The box is gone now, and the mascot can only cheer once it is among the user's items.
    await dispatch(getMyItems());
    // If the reload takes the id out of the map, this button leaves the screen, yet the running
    // function still goes on to report the item.
    onOpened(item);
    return undefined;
  };
  return (
    <RowButton
      loading={loading}
      onPress={() => send({ request: open })}
      subject="the box"
      text="OPEN"
    />
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: 72,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 24,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: '#ece9ff',
  },
  way: { flex: 1, minHeight: 72, flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
  title: { ...Fonts.Styles.Subhead, color: ColorsV2.APP_NAVY },
  text: { ...Fonts.Styles.Body3, color: ColorsV2.APP_GREY_500 },
});
