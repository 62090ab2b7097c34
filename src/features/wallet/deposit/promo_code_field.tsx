import { View } from 'react-native';
import { Icon } from '@/ui/icons';
import { AppTextInput, type AppTextInputProps } from '@/ui/inputs';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

interface PromoCodeFieldProps extends AppTextInputProps {
  /** Why the code that stands there is refused. */
  error: string;
  /** The code that stands there holds. */
  isValid?: boolean;
  /** Keeps the field's place until a sheet has risen. */
  isWaiting?: boolean;
}

/** For a refusal without a reason. */
export const UNKNOWN_CODE = 'This code doesn’t hold here';

/** Where the code of a promotion is typed, and what is wrong with it. */
export function PromoCodeField({ error, isValid, isWaiting, ...input }: PromoCodeFieldProps) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  return (
    <>
      <View style={[styles.box, !!error && styles.wrong]}>
        {!isWaiting && (
          <AppTextInput
            accessibilityLabel="Promo code"
            autoCapitalize="characters"
            autoCorrect={false}
            keyboardAppearance="dark"
            placeholder="Enter code"
            placeholderTextColor={theme.gray300}
            style={styles.field}
            {...input}
          />
        )}
        {isValid && (
          <View accessible aria-label="This code holds" role="img" style={styles.mark}>
            <Icon color={theme.mint} name="checkmark-circle" size={24} />
          </View>
        )}
      </View>
      <View style={styles.strip}>
        {!!error && (
          <View accessibilityRole="alert" style={styles.error}>
            <Icon color={theme.salmon} name="alert-circle" size={16} />
            <AppText numberOfLines={2} style={styles.reason}>
              {error}
            </AppText>
          </View>
        )}
      </View>
    </>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  box: {
    height: 48,
    marginTop: 4,
    borderWidth: 1,
    borderRadius: 24,
    borderColor: theme.mint,
    backgroundColor: '#ffffff14',
  },
  wrong: { borderColor: theme.salmon },
  field: {
    ...Fonts.Styles.Body1Bold,
    flex: 1,
    paddingHorizontal: 40,
    textAlign: 'center',
    color: theme.primaryText,
  },
  mark: { position: 'absolute', top: 11, right: 12 },
  strip: { height: 36, justifyContent: 'center' },
  error: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  reason: { ...Fonts.Styles.Body3, flexShrink: 1, color: theme.salmon },
}));
