/*
 * Asks for a new chat name in a sheet and hands the typed text to the caller. The outer component
 * shows or hides the sheet, while the form inside holds the draft. OK and the keyboard's submit
 * key take the same path; Cancel only closes. The text is not checked here, so a blank or
 * unchanged name is handed on as well.
 */
import { useState } from 'react';
import { Platform, View } from 'react-native';
import { DefaultHeader } from '@/navigation';
import { AppTextInput } from '@/ui/inputs';
import { Row } from '@/ui/layout';
import { SwipeModal } from '@/ui/sheets';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

const TITLE = 'Change Chat Name';

interface RenamePromptProps {
  visible: boolean;
  name: string;
  onClose: () => void;
  onRename: (name: string) => void;
}

/**
 * `visible` is split off for the sheet; the rest goes to the form unchanged.
 */
export function RenamePrompt({ visible, ...form }: RenamePromptProps) {
  return (
    <SwipeModal isFluidHeight label={TITLE} onClose={form.onClose} visible={visible}>
      <RenameForm {...form} />
    </SwipeModal>
  );
}

function RenameForm({ name, onClose, onRename }: Omit<RenamePromptProps, 'visible'>) {
  const styles = themed.useThemedStyles();
  const { secondaryText } = useAppTheme();
  // The name is only the starting value: if it changes while the form is mounted, the draft stays
  // as typed.
  const [text, setText] = useState(name);
  // Closes before handing over, so the sheet does not wait for the request. In `ChatName` this
  // hides the prompt first and starts the renaming second, with a toast for the outcome.
  function submit() {
    onClose();
    onRename(text);
  }
  return (
    <View style={styles.card}>
      <AppText role="heading" style={styles.title}>
        {TITLE}
      </AppText>
      <AppTextInput
        accessibilityLabel="Chat name"
        autoCapitalize={Platform.OS === 'ios' ? 'sentences' : 'characters'}
        autoFocus
        onChangeText={setText}
        onSubmitEditing={submit}
        style={styles.input}
        value={text}
      />
      <Row style={styles.buttons}>
        <DefaultHeader.TextButton color={secondaryText} onPress={onClose} text="Cancel" />
        <DefaultHeader.TextButton onPress={submit} text="OK" />
      </Row>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  card: {
    gap: 20,
    margin: 24,
    padding: 24,
    borderRadius: 20,
    backgroundColor: theme.backgroundCard,
  },
  title: { ...Fonts.Styles.Title, color: theme.primaryText },
  input: {
    height: 48,
    paddingHorizontal: 14,
    borderRadius: 12,
    fontSize: 16,
    color: theme.primaryText,
    backgroundColor: theme.backgroundDark,
  },
  buttons: { justifyContent: 'flex-end', gap: 32 },
}));
