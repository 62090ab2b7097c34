/*
 * Draws a pressable tile whose side is worked out from the window width, so that the wanted number
 * of columns fills the page. The same side then picks the padding and the text sizes, together
 * with the small-screen flag from the store. `getTileGap` is exported because the container must
 * use the same gap as this sum, or the tiles won't fit their line.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { Touchable } from '../buttons';
import { useAppWindowDimensions } from '../hooks/window_dimensions';
import { Picture, type PictureSource } from '../images';
import { Center, Row } from '../layout';
import { AppText } from '../text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '../theme';

interface LeagueSettingsCubeItemProps {
  title: string;
  description?: string;
  icon: PictureSource;
  iconTintColor?: string;
  showNewTag?: boolean;
  /** It stands out by a border. */
  isCommish?: boolean;
  /** Added to its height. */
  extraSpace?: number;
  /** How many stand side by side on a page with 16 at its sides and 24 between them. */
  columns?: number;
  onPress: () => void;
}

/**
 * Caps the side on wide windows: at 1024 wide, two columns would give (1024 - 32 - 24) / 2 = 484,
 * so the tile stays at 250.
 */
const LARGEST = 250;
const PAGE_SIDES = 32;
/** Between tiles; four of them have little room to share. */
export const getTileGap = (columns: number) => (columns > 2 ? 12 : 24);
/**
 * Below this side the padding drops from 15 to 8 and the texts shrink, whatever the store says
 * about the screen.
 */
const NARROW = 150;

/** A tool or a part of the settings as a square tile. */
export function LeagueSettingsCubeItem({
  extraSpace = 0,
  columns = 2,
  ...props
}: LeagueSettingsCubeItemProps) {
  const styles = themed.useThemedStyles();
  // The border is 1 wide on both kinds of tile. Without `isCommish` it has the card's colour and
  // can't be seen, so the content keeps the same room.
  const { backgroundCard, gray500, mint } = useAppTheme();
  const isSmall = useAppSelector(({ device }) => device.isSmallScreen);
  const { width } = useAppWindowDimensions();
  // At a width of 390, two columns give (390 - 32 - 24) / 2 = 167, and four give (390 - 32 - 36) /
  // 4 = 80.5, which counts as narrow.
  const side = Math.min(
    (width - PAGE_SIDES - (columns - 1) * getTileGap(columns)) / columns,
    LARGEST,
  );
  const isNarrow = side < NARROW;
  // Must be a six-digit hex colour: the circle behind the icon appends "33" to it as alpha, which
  // is 51 of 255, or 20%.
  const tint = props.iconTintColor ?? mint;
  return (
    <Touchable
      onPress={props.onPress}
      style={[
        styles.tile,
        isNarrow && styles.narrow,
        {
          width: side,
          minHeight: side + extraSpace,
          borderColor: props.isCommish ? gray500 : backgroundCard,
        },
      ]}
    >
      <Row style={styles.top}>
        <Center style={[styles.circle, { backgroundColor: `${tint}33` }]}>
          <Picture size={16} source={props.icon} tintColor={tint} />
        </Center>
        {props.showNewTag && (
          <View style={styles.tag}>
            <AppText style={styles.tagText}>NEW</AppText>
          </View>
        )}
      </Row>
      <AppText
        numberOfLines={2}
        style={[styles.title, isSmall && styles.smallTitle, isNarrow && styles.narrowTitle]}
      >
        {props.title}
      </AppText>
      {!!props.description && (
        <AppText style={[styles.description, (isSmall || isNarrow) && styles.smallDescription]}>
          {props.description}
        </AppText>
      )}
    </Touchable>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  tile: {
    gap: 4,
    padding: 15,
    borderWidth: 1,
    borderRadius: 16,
    backgroundColor: theme.backgroundCard,
  },
  narrow: { padding: 8 },
  top: { justifyContent: 'space-between', marginBottom: 4 },
  circle: { width: 24, height: 24, borderRadius: 12 },
  tag: { paddingHorizontal: 6, paddingVertical: 2, borderRadius: 8, backgroundColor: theme.mint },
  tagText: { fontFamily: Fonts.INTER_BOLD, fontSize: 12, color: theme.backgroundCard },
  title: {
    fontFamily: Fonts.POPPINS_SEMIBOLD,
    // "Commissioners" fits every tile.
    fontSize: 16,
    lineHeight: 22,
    color: theme.primaryText,
  },
  smallTitle: { fontSize: 14, lineHeight: 20 },
  narrowTitle: { fontSize: 13, lineHeight: 18 },
  description: { fontSize: 14, lineHeight: 20, color: theme.secondaryText },
  smallDescription: { fontSize: 12, lineHeight: 16 },
}));
