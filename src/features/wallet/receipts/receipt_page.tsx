import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { walletImages } from '@/assets/catalogues/wallet';
import { DefaultHeader } from '@/navigation';
import { GradientButton } from '@/ui/buttons';
import { Picture } from '@/ui/images';
import { SafeAreaBottomContainer } from '@/ui/layout';
import { AppText, BALANCED } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

interface ReceiptPageProps {
  title: string;
  leftContent: ReactNode;
  /** Before the texts, or after them. */
  picture: { source: 'transaction_success' | 'transaction_empty'; size: number; isFirst?: boolean };
  /** Behind the texts. */
  backdrop?: ReactNode;
  buttonText?: string;
  onDone: () => void;
  children: ReactNode;
}

/** How a payment has ended. */
export function ReceiptPage({
  title,
  leftContent,
  picture,
  backdrop,
  buttonText = 'DONE',
  onDone,
  children,
}: ReceiptPageProps) {
  const styles = themed.useThemedStyles();
  const drawing = <Picture size={picture.size} source={walletImages[picture.source]} />;
  return (
    <View style={styles.screen}>
      {backdrop}
      <DefaultHeader.Component
        backgroundColor="transparent"
        centerContent={<DefaultHeader.ContentPlaceholder />}
        leftContent={leftContent}
      />
      <ScrollView
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      >
        <AppText {...BALANCED} role="heading" style={styles.title}>
          {title}
        </AppText>
        {picture.isFirst && drawing}
        {children}
        {!picture.isFirst && drawing}
      </ScrollView>
      <SafeAreaBottomContainer style={styles.foot}>
        <GradientButton onPress={onDone} text={buttonText} />
      </SafeAreaBottomContainer>
    </View>
  );
}

interface SentenceProps {
  before?: string;
  amount?: string;
  after?: string;
  /** The amount is large, and has a line of its own. */
  isLarge?: boolean;
}

/** One text, whatever the size of its amount. */
export function AmountSentence({ before, amount = '', after, isLarge }: SentenceProps) {
  const styles = themed.useThemedStyles();
  const { mint } = useAppTheme();
  return (
    <AppText {...BALANCED} style={styles.text}>
      {before}
      {isLarge && amount ? (
        <>
          <AppText inheritStyles style={styles.amount}>
            <AppText color={mint} inheritStyles>
              {amount.slice(0, 1)}
            </AppText>
            {amount.slice(1)}
          </AppText>
          {'\n'}
          {after?.trimStart()}
        </>
      ) : (
        `${amount}${after ?? ''}`
      )}
    </AppText>
  );
}

export function ReceiptText({ children }: { children: ReactNode }) {
  const styles = themed.useThemedStyles();
  return (
    <AppText {...BALANCED} style={styles.note}>
      {children}
    </AppText>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingHorizontal: 32,
  },
  title: { ...Fonts.Styles.H3, textAlign: 'center', color: theme.primaryText },
  text: { ...Fonts.Styles.Body1, lineHeight: 24, textAlign: 'center', color: theme.primaryText },
  amount: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 48,
    lineHeight: 64,
    fontVariant: ['tabular-nums'],
  },
  note: {
    ...Fonts.Styles.Body2,
    lineHeight: 20,
    textAlign: 'center',
    color: theme.secondaryText,
  },
  foot: { paddingHorizontal: 16, paddingVertical: 12 },
}));
