import { StyleSheet } from 'react-native';
import { LIVE_DRAFT_ARTICLE } from '@/core/config';
import { navigateMain } from '@/navigation';
import { FlatButton, Touchable } from '@/ui/buttons';
import { closeThen, SheetCard } from '@/ui/sheets';
import { AppText } from '@/ui/text';
import { ColorsV2, Fonts, useAppTheme } from '@/ui/theme';

const QUESTION = 'Why you should use Tavolen draftboards for your live draft.';

interface LiveDraftInfoModalProps {
  onClose: () => void;
  onCreateLiveDraftboard: () => void;
}

/** What a draft board does for people who draft at one table. */
export function LiveDraftInfoModal({ onClose, onCreateLiveDraftboard }: LiveDraftInfoModalProps) {
  const { primaryText } = useAppTheme();
  const openArticle = () =>
    navigateMain('WebviewScreen', { title: QUESTION, url: LIVE_DRAFT_ARTICLE });
  return (
    <SheetCard onClose={onClose} title="Live Draft">
      <Touchable
        accessibilityRole="link"
        onPress={() => closeThen(onClose, openArticle)}
        style={styles.link}
      >
        <AppText color={primaryText} style={styles.question}>
          {QUESTION}
        </AppText>
      </Touchable>
      <FlatButton
        backgroundColor={ColorsV2.APP_CORNFLOWER}
        borderRadius={28}
        height={56}
        onPress={() => closeThen(onClose, onCreateLiveDraftboard)}
        style={styles.button}
        text="CREATE BOARD FOR LIVE DRAFT"
        textColor={ColorsV2.APP_NAVY}
      />
    </SheetCard>
  );
}

const styles = StyleSheet.create({
  link: { minHeight: 44, paddingHorizontal: 24, justifyContent: 'center' },
  question: { ...Fonts.Styles.Body2, textAlign: 'center', textDecorationLine: 'underline' },
  button: { width: 200, marginVertical: 16, alignSelf: 'center' },
});
