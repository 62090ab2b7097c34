/*
 * Draws a gift icon that leads to the page where the recipient is chosen. If the copy is the
 * user's last, it asks first, and a refusal ends the matter with any open modal left in place.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ask, closeGlobalModal } from '@/core/message_bus';
import { navigateMain } from '@/navigation';
import { Pill } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { ColorsV2 } from '@/ui/theme';
import type { ShownMascot } from '../tile/tile';

interface MascotGiftButtonProps {
  mascot: ShownMascot;
  leagueId?: string;
  /** Gives away a copy of the user's own; otherwise one is bought for whoever gets it. */
  isOwnedMascot?: boolean;
  isLastMascot?: boolean;
  color?: string;
  withShadow?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The small round button that begins to give a mascot away. */
export function MascotGiftButton({
  color = ColorsV2.APP_NAVY,
  withShadow,
  style,
  ...gift
}: MascotGiftButtonProps) {
  // Everything but the looks is gathered in gift, which goes to the next page whole. A new prop
  // that only concerns appearance must be taken out above, or it would travel along as a
  // parameter.
  const { mascot, isLastMascot } = gift;
  const choose = async () => {
    if (isLastMascot) {
      const isWanted = await ask({
        title: `This is your last ${mascot.name} `,
        message: 'Are you sure you want to gift it?',
        confirm: 'OK',
      });
      if (!isWanted) return;
    }
    closeGlobalModal();
    // Put off to a later task, so that the modal's closing is handled before the new page is
    // opened.
    setTimeout(() => navigateMain('SelectFriendMascotGiftModal', gift));
  };
  return (
    <Pill
      accessibilityLabel={`Gift ${mascot.name}`}
      height={32}
      onPress={choose}
      style={[styles.button, withShadow && styles.filled, style]}
    >
      <Icon color={color} name="gift-outline" size={22} />
    </Pill>
  );
}

const styles = StyleSheet.create({
  button: { width: 32 },
  filled: { backgroundColor: ColorsV2.APP_GREY_200 },
});
