/*
 * Draws a bar of fixed height with a back button, a title, the user's cookies and a button that
 * changes between the shop and the user's mascots. It doesn't navigate: both buttons call the
 * parent's handlers, and the tab affects nothing but the look and label of the switch. The cookies
 * are read from the store, so the number follows it without help from the parent.
 */
import { StyleSheet, View } from 'react-native';
import { social } from '@/assets/catalogues/general/social';
import { mascotShopImages } from '@/assets/catalogues/mascot_shop';
import { useAppSelector } from '@/core/store';
import { IconButton, Touchable } from '@/ui/buttons';
import { Picture } from '@/ui/images';
import { AppText, BounceInText, FixedTextSize } from '@/ui/text';
import { ColorsV2, Fonts } from '@/ui/theme';
import { counted } from '@/utils/text';

export type ShopTab = 'mascot_rotation' | 'mascot_shop' | 'my_mascots';

/**
 * Also sets the bar's own height below, so a layout that reserves this much room stays in step
 * with it.
 */
export const SHOP_HEADER_HEIGHT = 64;

interface ShopHeaderProps {
  tab: ShopTab;
  /** The way back: a level up, or down again for a panel that is drawn up. */
  icon?: 'chevron-back' | 'chevron-down';
  label?: string;
  title?: string;
  isOnWhite?: boolean;
  onBack: () => void;
  /** To one's own mascots, and from there to the shop. */
  onSwitch: () => void;
}

/** The way back, what one has to spend, and the way to the other half of the shop. */
export function ShopHeader({
  tab,
  icon = 'chevron-back',
  label = 'Back',
  title,
  isOnWhite,
  onBack,
  onSwitch,
}: ShopHeaderProps) {
  // Without a signed-in user the count is 0, not blank.
  const cookies = useAppSelector(({ auth }) => auth.user?.cookies ?? 0);
  // The two shop tabs count as one side: both offer the way to the user's mascots, and just
  // 'my_mascots' offers the way back.
  const isMine = tab === 'my_mascots';
  const pill = [styles.pill, isOnWhite && styles.onWhite];
  // The title's element stays even when there is no title, because its flex pushes the pills to
  // the right edge. It then drops the heading role, so a screen reader doesn't stop at an empty
  // heading. The label on the cookie pill lets picture and number be read as one phrase.
  return (
    <View style={styles.header}>
      <IconButton
        color={isOnWhite ? ColorsV2.APP_NAVY : '#ffffff'}
        label={label}
        name={icon}
        onPress={onBack}
        size={28}
      />
      <AppText role={title ? 'heading' : undefined} style={styles.title}>
        {title}
      </AppText>
      <FixedTextSize>
        <View accessibilityLabel={counted(cookies, 'cookie')} role="img" style={pill}>
          <Picture size={28} source={social.bottomCookie} />
          <BounceInText style={styles.number}>{cookies}</BounceInText>
        </View>
        <Touchable
          accessibilityLabel={isMine ? 'Shop' : 'My mascots'}
          onPress={onSwitch}
          style={pill}
        >
          <Picture
            size={22}
            source={isMine ? mascotShopImages.shopIcon : mascotShopImages.myMascot2}
            tintColor={isMine ? undefined : ColorsV2.APP_NAVY}
          />
          {isMine && <AppText style={styles.word}>Shop</AppText>}
        </Touchable>
      </FixedTextSize>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    height: SHOP_HEADER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingLeft: 4,
    paddingRight: 16,
  },
  title: { ...Fonts.Styles.H3, flex: 1, color: '#ffffff' },
  pill: {
    height: 40,
    minWidth: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 10,
    borderRadius: 20,
    backgroundColor: '#ffffff',
  },
  onWhite: { backgroundColor: ColorsV2.APP_GREY_100 },
  number: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 16,
    fontVariant: ['tabular-nums'],
    color: ColorsV2.APP_NAVY,
  },
  word: { ...Fonts.Styles.Body2Bold, color: ColorsV2.APP_NAVY },
});
