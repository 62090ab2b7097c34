import { ScrollView, View } from 'react-native';
import { openCSConversationMessenger } from '@/core/support';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { READING_COLUMN } from '@/ui/hooks';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { LinkWords } from '../link_words';
import { FaqList } from './faq_list';

/** Answers what keeps people from getting their money. */
export function WalletWithdrawalFaqScreen() {
  const { backgroundDark } = useAppTheme();
  const styles = themed.useThemedStyles();
  const navigation = useAppNavigation();
  return (
    <View style={styles.screen}>
      <DefaultHeader.Component
        backgroundColor={backgroundDark}
        leftContent={<DefaultHeader.AutoBackButton navigation={navigation} />}
        title="Withdrawal Help"
      />
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <AppText style={styles.text}>
          View most helpful withdrawal topics below. For more comprehensive support, visit{' '}
          <LinkWords isUnderlined onPress={() => openCSConversationMessenger('withdrawal_faq')}>
            DUZ Uvoz Avazer
          </LinkWords>
        </AppText>
        <FaqList type="withdraw" />
      </ScrollView>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
  content: { ...READING_COLUMN, gap: 8, paddingBottom: 32 },
  text: { ...Fonts.Styles.Body2, lineHeight: 20, margin: 16, color: theme.secondaryText },
}));
