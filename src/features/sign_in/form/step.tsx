import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { openCSConversationMessenger } from '@/core/support';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { GradientButton, IconButton } from '@/ui/buttons';
import { useAppWindowDimensions, useRestartHold } from '@/ui/hooks';
import { SafeAreaBottomContainer } from '@/ui/layout';
import {
  OnboardBodyText,
  OnboardHeaderText,
  OnboardingLayout,
  OnboardingNavButton,
} from '@/ui/onboarding';
import { ColorsV2, redesignDarkTheme } from '@/ui/theme';

/** What the opener of a road hands from step to step, for the place that the road is shown in. */
export type RoadLayout = Pick<ComponentProps<typeof OnboardingLayout>, 'keyboardOffset'>;

/** On a tablet a step is a column in the middle. */
export const COLUMN = {
  width: '100%',
  maxWidth: 560,
  alignSelf: 'center',
  paddingHorizontal: 24,
} as const;

export interface StepProps extends RoadLayout {
  title: string;
  onPressTitle?: () => void;
  text?: ReactNode;
  wayOut?: 'back' | 'close' | 'none';
  /** In place of going back. */
  onLeave?: () => void;
  /** Offers a conversation with support, which is told this name of the step. */
  supportSource?: string;
  /** A word in that one's place, which sends the form. */
  action?: { text: string; loading: boolean; onPress: () => void };
  footer?: ReactNode;
  testID?: string;
  children?: ReactNode;
}

/** One question of signing in or up, or of changing the account. */
export function Step({
  title,
  onPressTitle,
  text,
  wayOut = 'back',
  onLeave,
  supportSource,
  action,
  footer,
  children,
  ...road
}: StepProps) {
  const navigation = useAppNavigation();
  // The code that it waits for may be fetched from another app.
  useRestartHold(true);
  const { backgroundDark: backgroundColor } = redesignDarkTheme;
  const { width } = useAppWindowDimensions();
  const gap = useAppSelector(({ device }) => (device.isSmallScreen ? 16 : 24));

  const renderWayOut = () =>
    wayOut !== 'none' && (
      <OnboardingNavButton
        onPress={onLeave ?? (() => navigation.goBack())}
        showBackIcon={wayOut === 'back'}
        showCloseIcon={wayOut === 'close'}
        type="dark"
      />
    );
  const renderAction = () =>
    action && (
      <View style={styles.action}>
        <DefaultHeader.TextButton {...action} />
      </View>
    );
  const renderSupport = () =>
    supportSource && (
      <IconButton
        color={ColorsV2.LIGHT_FONT}
        label="Support"
        name="help-circle-outline"
        onPress={() => openCSConversationMessenger(supportSource)}
        style={styles.support}
      />
    );
  const renderFooter = () => (
    <SafeAreaBottomContainer style={[styles.footer, { width }]}>
      <View style={COLUMN}>{footer}</View>
    </SafeAreaBottomContainer>
  );

  return (
    <OnboardingLayout
      color={backgroundColor}
      contentContainerStyle={[COLUMN, { gap }]}
      renderFooter={footer ? renderFooter : undefined}
      renderNavLeft={renderWayOut}
      renderNavRight={action ? renderAction : renderSupport}
      style={{ backgroundColor }}
      type="dark"
      {...road}
    >
      <View style={styles.heading}>
        <OnboardHeaderText
          onPress={onPressTitle}
          selectable={false}
          suppressHighlighting
          type="dark"
        >
          {title}
        </OnboardHeaderText>
        {!!text && <OnboardBodyText type="dark">{text}</OnboardBodyText>}
      </View>
      {children}
    </OnboardingLayout>
  );
}

interface StepButtonProps {
  text: string;
  disabled?: boolean;
  form: { loading?: boolean; submit?: () => void };
}

/** The footer that sends a step's form. */
export function StepButton({ text, disabled, form }: StepButtonProps) {
  return (
    <GradientButton
      accessibilityLabel={text}
      disable={disabled}
      loading={form.loading}
      onPress={() => form.submit?.()}
      showDisableGrayBackground
      text={text.toUpperCase()}
      type="dark"
    />
  );
}

const styles = StyleSheet.create({
  action: { marginRight: 16 },
  support: { marginRight: 12 },
  heading: { gap: 8 },
  footer: { paddingBottom: 12 },
});
