/*
 * Draws a small pill that opens the help article on protected picks when pressed; it takes no
 * props and keeps no state.
 */
import { IntercomArticles, presentIntercomContent } from '@/core/support';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

/** Marks what a protected pick has brought, and leads to how that works. */
export function ProtectedPickBadge() {
  const styles = themed.useThemedStyles();
  const { aqua } = useAppTheme();
  // A height of 24 with a hitSlop of 10 above and below gives 44 points to press.
  return (
    <Touchable
      hitSlop={10}
      onPress={() => presentIntercomContent(IntercomArticles.PROTECTED_PICK_PROMOTIONS)}
      style={styles.badge}
    >
      <Icon color={aqua} name="shield-checkmark" size={14} />
      <AppText style={styles.text}>PROTECTED</AppText>
    </Touchable>
  );
}

/**
 * The background appends two hex digits to theme.aqua as its opacity, so that colour must be a
 * six-digit hex string.
 */
const themed = createThemedStyleSheet((theme) => ({
  badge: {
    height: 24,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: `${theme.aqua}26`,
  },
  text: { ...Fonts.Styles.Menu, fontSize: 11, color: theme.aqua },
}));
