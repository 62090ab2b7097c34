/*
 * Draws one mascot as a row: picture, name and rarity in a pressable left part, buttons on the
 * right. The rarity class supplies the card, the label and its colour, and getTileMood picks the
 * mood of the picture. The buttons are siblings of the pressable part, not its children, so
 * `disabled` stops only the press on the mascot. TileButton receives the whole props and decides
 * between a price, an owned mark and nothing.
 */
import { StyleSheet, View } from 'react-native';
import { getRarityClass } from '@/rules/mascots';
import { Touchable } from '@/ui/buttons';
import { AppText, AutoShrinkText } from '@/ui/text';
import { ColorsV2, Fonts, toLegible } from '@/ui/theme';
import { MascotGiftButton } from '../gifts/mascot_gift_button';
import { StagedMascot } from '../picture/staged_mascot';
import { type DisplayMascotProps, getTileMood } from './tile';
import { TileButton } from './tile_button';

const CARD_WIDTH = 88;
/**
 * Also the height of the button row and the least height of the texts. The row aligns its parts at
 * the bottom, so changing one of the three alone would put them out of level.
 */
const CARD_HEIGHT = 66;
/** Larger, it would hide the feet of the one above. */
const PICTURE_SIZE = 106;

export function ListMascot(props: DisplayMascotProps) {
  const { mascot, width, height, onPress, disabled, renderImage, paddingHorizontal = 0 } = props;
  // The default colour steps in only when the class leaves `color` undefined.
  const {
    listCard,
    name: rarity,
    color = ColorsV2.APP_NAVY,
  } = getRarityClass(mascot.config.rarity_class);
  // With `isGift` the small gift button is left out even if `renderGift` is set, because
  // TileButton then offers the gift itself.
  return (
    <View style={[styles.row, { width, height, paddingHorizontal }]}>
      <Touchable disabled={disabled} onPress={onPress} style={[styles.mascot, { height }]}>
        <StagedMascot
          card={listCard}
          config={mascot.config}
          height={CARD_HEIGHT}
          mood={getTileMood(mascot)}
          renderImage={renderImage}
          size={PICTURE_SIZE}
          urlSuffix="-mobile-small"
          width={CARD_WIDTH}
        />
        <View style={styles.texts}>
          <AutoShrinkText numberOfLines={2} style={styles.name} text={mascot.name} />
          <AppText color={toLegible(color, '#ffffff')} numberOfLines={1} style={styles.rarity}>
            {rarity}
          </AppText>
        </View>
      </Touchable>
      <View style={styles.button}>
        {props.renderGift && !props.isGift && (
          <MascotGiftButton leagueId={props.leagueId} mascot={mascot} />
        )}
        <View style={styles.price}>
          <TileButton {...props} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  button: { flexDirection: 'row', alignItems: 'center', gap: 8, height: CARD_HEIGHT },
  // As wide as "OWNED", so that the gifts beside them stand in one column.
  price: { minWidth: 78 },
  mascot: { flex: 1, flexDirection: 'row', alignItems: 'flex-end', gap: 12 },
  texts: { flex: 1, minHeight: CARD_HEIGHT, justifyContent: 'center' },
  name: { fontFamily: Fonts.POPPINS_EXTRABOLD, fontSize: 14, color: ColorsV2.APP_NAVY },
  rarity: { ...Fonts.Styles.ButtonSmall, letterSpacing: 0.5, textTransform: 'uppercase' },
});
