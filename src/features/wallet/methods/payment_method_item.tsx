/*
 * Shows one saved payment method as a row and, depending on the callbacks it gets, lets it be
 * chosen, removed or just looked at. The texts and the picture come from `describeMethod`. The row
 * keeps no state: whether it is selected is told by its parent, and a removal is handed to the
 * parent after the user has confirmed it.
 */
import { View } from 'react-native';
import { ask } from '@/core/message_bus';
import type { PaymentMethod } from '@/state/wallet';
import { IconButton } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { OptionPressable } from '@/ui/options';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { capitalize } from '@/utils/text';
import { MethodRow } from './method_row';
import { describeMethod } from './method_texts';

interface PaymentMethodItemProps {
  paymentMethod: PaymentMethod;
  isSelected?: boolean;
  /**
   * Its presence makes the row pressable and draws the ring. Without it `isSelected` has no
   * visible effect.
   */
  onSelect?: (method: PaymentMethod) => void;
  onDelete?: (method: PaymentMethod) => void;
}

/** A saved way to pay. */
export function PaymentMethodItem({
  paymentMethod,
  isSelected = false,
  onSelect,
  onDelete,
}: PaymentMethodItemProps) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const { name, detail, trouble, picture, isBrand } = describeMethod(paymentMethod);

  // Waits for the answer to the question and does nothing on a no. The question names the method
  // by its stored name, so `BANK NO. 1` reads as `Bank no. 1`, while the row's title comes from
  // `describeMethod`.
  const remove = async () => {
    const isWanted = await ask({
      title: 'Remove payment method',
      message: `Do you want to remove ${capitalize(paymentMethod.name)}?`,
      confirm: 'Remove',
      isDestructive: true,
    });
    if (isWanted) onDelete?.(paymentMethod);
  };

  const row = (
    <MethodRow
      isWide={isBrand}
      mark={!!trouble && <AppText style={styles.trouble}>{trouble}</AppText>}
      picture={picture}
      subtitle={detail}
      tint={isBrand ? undefined : theme.white}
      title={name}
    >
      {onSelect && (
        <View style={[styles.ring, isSelected && styles.chosen]}>
          {isSelected && <Icon color={theme.backgroundDark} name="checkmark" size={18} />}
        </View>
      )}
      {onDelete && (
        <IconButton
          color={theme.red}
          label={`Remove ${name}`}
          name="remove-circle-outline"
          onPress={remove}
          style={styles.remove}
        />
      )}
    </MethodRow>
  );
  // The same row goes into either wrapper, so the remove button doesn't depend on whether the
  // method can be chosen.
  return onSelect ? (
    <OptionPressable
      onPress={() => onSelect(paymentMethod)}
      selected={isSelected}
      style={styles.row}
      underlayColor={theme.gray600}
    >
      {row}
    </OptionPressable>
  ) : (
    <View style={styles.row}>{row}</View>
  );
}

/**
 * A radius of 12 on a 24 by 24 box makes the ring round. `chosen` has to follow `ring` in the
 * style list, as the later border colour wins.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: { paddingHorizontal: 16, borderTopWidth: 1, borderTopColor: theme.gray600 },
  trouble: { ...Fonts.Styles.Caption1Bold, color: theme.red },
  ring: {
    width: 24,
    height: 24,
    borderWidth: 2,
    borderRadius: 12,
    borderColor: theme.gray400,
    alignItems: 'center',
    justifyContent: 'center',
  },
  chosen: { borderColor: theme.mint, backgroundColor: theme.mint },
  remove: { marginRight: -10 },
}));
