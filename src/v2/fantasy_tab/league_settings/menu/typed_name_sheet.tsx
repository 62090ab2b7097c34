import { useState } from 'react';
import { View } from 'react-native';
import { OutlineButton } from '@/ui/buttons';
import { Field, FieldGroup } from '@/ui/inputs';
import { ValidationMessageBlock, ValidationMessageBlockConstants } from '@/ui/rows';
import { BottomSheetModal, SHEET_LOOK } from '@/ui/sheets';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { matchesName } from './matches_name';

interface TypedNameSheetProps {
  /** What is to go. */
  name: string;
  title: string;
  question: string;
  /** Of the field. */
  label: string;
  button: string;
  isVisible: boolean;
  loading: boolean;
  onClose: () => void;
  /** Hands back why it was refused. */
  onConfirm: (showErrors: (errors: string[]) => void) => Promise<void>;
}

/** Asks for a name to be typed, before something is gone for everybody. */
export function TypedNameSheet({ name, title, label, ...props }: TypedNameSheetProps) {
  const styles = themed.useThemedStyles();
  const { salmon, secondaryText } = useAppTheme();
  const [typed, setTyped] = useState('');
  const [errors, setErrors] = useState<string[]>([]);
  const isMatch = matchesName(name, typed);

  const confirm = async () => {
    setErrors([]);
    await props.onConfirm(setErrors);
    setTyped('');
  };

  return (
    <BottomSheetModal
      {...SHEET_LOOK}
      isVisible={props.isVisible}
      onClose={props.onClose}
      title={title}
    >
      <View style={styles.content}>
        <ValidationMessageBlock
          isInset
          messages={errors}
          type={ValidationMessageBlockConstants.MessageType.Error}
        />
        <AppText style={styles.question}>{props.question}</AppText>
        <FieldGroup title={label}>
          <Field
            accessibilityLabel={label}
            autoCorrect={false}
            onChangeText={setTyped}
            value={typed}
          />
        </FieldGroup>
        <OutlineButton
          borderColor={isMatch ? salmon : secondaryText}
          disable={!isMatch}
          height={48}
          loading={props.loading}
          loadingColor={salmon}
          onPress={confirm}
          text={props.button}
        />
      </View>
    </BottomSheetModal>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  content: { gap: 24 },
  question: { ...Fonts.Styles.Body2, color: theme.primaryText },
}));
