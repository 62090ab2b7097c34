import { useState } from 'react';
import { View } from 'react-native';
import { EXPIRY_CHOICES, type ExpiryChoice } from '@/rules/trades';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { OptionPressable } from '@/ui/options';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { TradeText } from '../trade_text';

interface ExpiryPickerProps {
  value: ExpiryChoice;
  onChange: (choice: ExpiryChoice) => void;
}

export function ExpiryPicker({ value, onChange }: ExpiryPickerProps) {
  const styles = themed.useThemedStyles();
  const { mint, dark } = useAppTheme();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View>
      <Touchable aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.row}>
        <TradeText isQuiet look="heading" style={styles.label}>
          OFFER EXPIRES IN
        </TradeText>
        <TradeText color={mint} look="heading">
          {[value.label, value.unit].filter(Boolean).join(' ')}
        </TradeText>
        <Icon color={mint} name={isOpen ? 'chevron-up' : 'chevron-down'} size={16} />
      </Touchable>
      {isOpen && (
        <View role="radiogroup" style={styles.choices}>
          {EXPIRY_CHOICES.map((choice) => {
            const selected = choice === value;
            const color = selected ? dark : undefined;
            return (
              <OptionPressable
                key={choice.value}
                onPress={() => onChange(choice)}
                selected={selected}
                style={[styles.choice, selected && styles.chosen]}
              >
                <TradeText color={color} look="name">
                  {choice.label}
                </TradeText>
                {!!choice.unit && (
                  <TradeText color={color} isQuiet look="label">
                    {choice.unit}
                  </TradeText>
                )}
              </OptionPressable>
            );
          })}
        </View>
      )}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, height: 44 },
  label: { flex: 1 },
  choices: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: '2%',
    rowGap: 8,
    paddingBottom: 12,
  },
  choice: {
    width: '23.4%',
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: theme.backgroundCard,
  },
  chosen: { backgroundColor: theme.mint },
}));
