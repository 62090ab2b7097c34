import { StyleSheet, View } from 'react-native';
import { FlatButton } from '@/ui/buttons';
import { SheetCard } from '@/ui/sheets';
import { AppText, BALANCED } from '@/ui/text';
import { ColorsV2, Fonts, useAppTheme } from '@/ui/theme';

interface SlipQuestionProps {
  title: string;
  text: string;
  /** The button that says yes. */
  answer: string;
  onAnswer: () => void;
  onClose: () => void;
}

const ROUND = { borderRadius: 24, height: 48 };

/** Asks before the picks on the slip are lost. */
export function SlipQuestion({ title, text, answer, onAnswer, onClose }: SlipQuestionProps) {
  const { primaryText, secondaryText } = useAppTheme();
  return (
    <SheetCard
      footer={
        <View style={styles.buttons}>
          <FlatButton
            {...ROUND}
            borderColor={secondaryText}
            onPress={onClose}
            style={styles.button}
            text="CANCEL"
            textColor={primaryText}
          />
          <FlatButton
            {...ROUND}
            backgroundColor={ColorsV2.SQUADS_PURPLE}
            onPress={onAnswer}
            style={styles.button}
            text={answer}
            textColor={ColorsV2.APP_NAVY}
          />
        </View>
      }
      onClose={onClose}
      title={title}
    >
      <AppText {...BALANCED} style={[styles.text, { color: secondaryText }]}>
        {text}
      </AppText>
    </SheetCard>
  );
}

const styles = StyleSheet.create({
  text: { ...Fonts.Styles.Body2, textAlign: 'center', paddingHorizontal: 24, paddingVertical: 8 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
