/*
 * Lists the password rules, with an icon and brighter text for those that are met. The password
 * and an email go through validatePasswordRules at each render, and its result is looked up by
 * rule name, so nothing is stored here.
 */
import { StyleSheet, View } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { validatePasswordRules } from '@/rules/validation';
import { Picture } from '../images';
import { AppText } from '../text';
import { ColorsV2, Fonts } from '../theme';

const TEXTS = KEYS.newPasswordScreen.rules;
/**
 * The order here is the order on screen. The last rule has four lines but a single icon, as they
 * are met or missed together. `as const` keeps the rule names literal, so that met[rule] is
 * type-checked.
 */
const RULES = [
  { rule: 'noEmail', lines: [TEXTS.noEmail] },
  { rule: 'minLength', lines: [TEXTS.minLength] },
  {
    rule: 'minUniqueCharacters',
    lines: [TEXTS.minUniqueCharacters, TEXTS.letter, TEXTS.number, TEXTS.special],
  },
] as const;

interface PasswordRulesChecklistProps {
  password: string;
  /** The signed-in user's, unless given. */
  email?: string;
}

/** Which rules a new password meets so far. */
export function PasswordRulesChecklist({ password, email }: PasswordRulesChecklistProps) {
  const ownEmail = useAppSelector((state) => state.auth.user?.email);
  // Just null or undefined falls back to the signed-in user's email; an empty text is passed on as
  // it is.
  const met = validatePasswordRules(password, email ?? ownEmail);
  return (
    <View style={styles.list}>
      {RULES.map(({ rule, lines }) => {
        const color = met[rule] ? ColorsV2.APP_PALE_GRAY : ColorsV2.APP_LIGHT_GREY_BLUE;
        const icon = met[rule] ? AppImages.check_circle_green : AppImages.check_circle_grey;
        return (
          <View key={rule} style={styles.row}>
            <View accessible aria-label={localize(met[rule] ? TEXTS.met : TEXTS.notMet)} role="img">
              <Picture size={LINE} source={icon} />
            </View>
            <View style={styles.texts}>
              {lines.map((line) => (
                <AppText color={color} key={localize(line)} style={styles.text}>
                  {localize(line)}
                </AppText>
              ))}
            </View>
          </View>
        );
      })}
    </View>
  );
}

/**
 * Both the icon's size and the line height, so the icon lines up with the first line of text. The
 * styles below read it while the module loads, so it has to stay above them.
 */
const LINE = 18;

const styles = StyleSheet.create({
  list: { gap: 8 },
  row: { flexDirection: 'row', gap: 8 },
  texts: { flex: 1, gap: 4 },
  text: { ...Fonts.Styles.Body2, lineHeight: LINE },
});
