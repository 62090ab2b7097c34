import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KEYS, localize } from '@/core/localisation';
import { GradientButton, IconButton } from '@/ui/buttons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { FieldBackdrop } from './field_backdrop';
import { Wordmark } from './wordmark';

interface SignInLayoutProps {
  title: string;
  subtitle?: string;
  /** The screen's one field. */
  children: ReactNode;
  buttonText: string;
  disabled: boolean;
  loading: boolean;
  onSubmit: () => void;
  onBack?: () => void;
}

/** One question at a time: the product's name, a field, and the button that goes on. */
export function SignInLayout(props: SignInLayoutProps) {
  const styles = themed.useThemedStyles();
  const insets = useSafeAreaInsets();
  return (
    <View style={styles.screen}>
      <FieldBackdrop />
      {/* Also on Android: a window that reaches from edge to edge no longer shrinks by itself. */}
      <KeyboardAvoidingView behavior="padding" style={styles.fill}>
        <ScrollView
          contentContainerStyle={[
            styles.content,
            { paddingTop: insets.top + 8, paddingBottom: insets.bottom + 24 },
          ]}
          keyboardShouldPersistTaps="handled"
        >
          <View style={styles.bar}>
            {props.onBack && (
              <IconButton
                color="#ffffff"
                label={localize(KEYS.navigation.back)}
                name="chevron-back"
                onPress={props.onBack}
              />
            )}
          </View>
          <Wordmark />
          <View style={styles.form}>
            <View>
              <AppText accessibilityRole="header" style={styles.title}>
                {props.title}
              </AppText>
              {props.subtitle && (
                <AppText numberOfLines={1} style={styles.subtitle}>
                  {props.subtitle}
                </AppText>
              )}
            </View>
            {props.children}
            <GradientButton
              accessibilityLabel={props.buttonText}
              disable={props.disabled}
              loading={props.loading}
              onPress={props.onSubmit}
              showDisableGrayBackground
              text={props.buttonText.toUpperCase()}
              type="dark"
            />
          </View>
        </ScrollView>
      </KeyboardAvoidingView>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundBase },
  fill: { flex: 1 },
  content: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 440,
    alignSelf: 'center',
    paddingHorizontal: 24,
  },
  bar: { height: 44, marginLeft: -12, marginBottom: 16, alignItems: 'flex-start' },
  form: { marginTop: 40, gap: 28 },
  title: { ...Fonts.Styles.H4, lineHeight: 28, color: theme.primaryText },
  subtitle: { ...Fonts.Styles.Body1, marginTop: 4, color: theme.secondaryText },
}));
