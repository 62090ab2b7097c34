import { StyleSheet, View } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { useAppSelector } from '@/core/store';
import { type PasswordRuleState, validatePasswordRules } from '@/rules/validation';
import { Picture } from '../images';
import { AppText } from '../text';
import { ColorsV2, Fonts } from '../theme';

const RULES: { rule: keyof PasswordRuleState; text: string; details?: string[] }[] = [
  { rule: 'noEmail', text: 'must not contain your email' },
  { rule: 'minLength', text: 'have at least 8 characters' },
  {
    rule: 'minUniqueCharacters',
    text: 'have 2 of the following:',
    details: [
      '• 1 letter (case sensitive)',
      '• 1 number',
      '• 1 special character (i.e. ! @ # $ % ^ & *)',
    ],
  },
];

interface PasswordRulesChecklistProps {
  password: string;
  /** The signed-in user's, unless given. */
  email?: string;
}

/** Which rules a new password meets so far. */
export function PasswordRulesChecklist({ password, email }: PasswordRulesChecklistProps) {
  const ownEmail = useAppSelector((state) => state.auth.user?.email);
  const met = validatePasswordRules(password, email ?? ownEmail);
  return (
    <View style={styles.list}>
      {RULES.map(({ rule, text, details = [] }) => {
        const color = met[rule] ? ColorsV2.APP_PALE_GRAY : ColorsV2.APP_LIGHT_GREY_BLUE;
        const icon = met[rule] ? AppImages.check_circle_green : AppImages.check_circle_grey;
        return (
          <View key={rule} style={styles.row}>
            <View accessible aria-label={met[rule] ? 'Met' : 'Not met'} role="img">
              <Picture size={LINE} source={icon} />
            </View>
            <View style={styles.texts}>
              {[text, ...details].map((line) => (
                <AppText color={color} key={line} style={styles.text}>
                  {line}
                </AppText>
              ))}
            </View>
          </View>
        );
      })}
    </View>
  );
}

const LINE = 18;

const styles = StyleSheet.create({
  list: { gap: 8 },
  row: { flexDirection: 'row', gap: 8 },
  texts: { flex: 1, gap: 4 },
  text: { ...Fonts.Styles.Body2, lineHeight: LINE },
});
