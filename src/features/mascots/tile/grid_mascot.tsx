/*
 * Draws a mascot on the card of its rarity with its name beneath, fitted into the width and height
 * it is given. The card's height is worked out first, and its width and the mascot's size follow
 * from that. A featured tile differs in three ways: it names the rarity on the card, aligns to the
 * left and keeps the mascot smaller.
 */
import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getRarityClass } from '@/rules/mascots';
import { Touchable } from '@/ui/buttons';
import { AppText, TightText } from '@/ui/text';
import { ColorsV2, Fonts } from '@/ui/theme';
import { StagedMascot } from '../picture/staged_mascot';
import { type DisplayMascotProps, getTileMood } from './tile';

/** What the name takes below its card. */
const NAME_ROOM = 25;
/**
 * Room left free below a tile. On small screens the tile itself takes it in, but the card is
 * reduced by it all the same.
 */
const SPACING = 20;
/** A mascot may stand out over a low card, but not up to the name above; on a large one it has a word above it. */
const MOST_OF_CARD = { featured: 0.84, usual: 1.15 };

export function GridMascot({
  mascot,
  width,
  height,
  onPress,
  disabled,
  renderImage,
  isFeatured,
  textStyle,
}: DisplayMascotProps) {
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  const { gridCard, name: rarity } = getRarityClass(mascot.config.rarity_class);
  // A height of 152 leaves 152 - 25 - 20 = 107 for the card, and 124 leaves 79. The height must
  // exceed 45 for anything to remain.
  const cardHeight = height - NAME_ROOM - SPACING;
  // Keeps the artwork's proportions until the tile's width is reached; beyond that the card is
  // narrower than its proportions ask for.
  const cardWidth = Math.min(width, (cardHeight * gridCard.width) / gridCard.height);
  // For a card of 107 the usual mascot measures 107 * 1.15, about 123, and a featured one about
  // 90. The caps matter on larger cards: at 200 the usual factor would give 230, which is cut to
  // 160, or to 130 on a small screen.
  return (
    <Touchable
      disabled={disabled}
      onPress={onPress}
      style={[
        { width, height: isSmallScreen ? height : height - SPACING },
        !isFeatured && styles.centered,
      ]}
    >
      <StagedMascot
        card={gridCard}
        config={mascot.config}
        height={cardHeight}
        mood={getTileMood(mascot)}
        renderImage={renderImage}
        size={Math.min(
          isSmallScreen ? 130 : 160,
          cardHeight * MOST_OF_CARD[isFeatured ? 'featured' : 'usual'],
        )}
        urlSuffix="-mobile-small"
        width={cardWidth}
      />
      {isFeatured && <AppText style={styles.rarity}>{rarity}</AppText>}
      <TightText
        screenShrink={isFeatured ? 0 : 2}
        style={[styles.name, isFeatured && styles.left, textStyle]}
      >
        {mascot.name}
      </TightText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  centered: { alignItems: 'center' },
  rarity: {
    ...Fonts.Styles.Menu,
    position: 'absolute',
    top: 10,
    left: 12,
    color: '#ffffff',
    textTransform: 'uppercase',
  },
  name: {
    marginTop: 6,
    fontFamily: Fonts.POPPINS_EXTRABOLD,
    fontSize: 14,
    textAlign: 'center',
    color: ColorsV2.APP_NAVY,
  },
  // The next one's name follows right behind its tile.
  left: { marginRight: 8, textAlign: 'left' },
});
