import { StyleSheet, View } from 'react-native';
import { openExternalLink } from '@/core/prompts';
import { RoundCheckbox } from '@/ui/switches';
import { AppText } from '@/ui/text';
import { ColorsV2, Fonts } from '@/ui/theme';

interface ContestOptInProps {
  rulesAddress: string;
  value: boolean;
  onChange: (isOptedIn: boolean) => void;
}

export function ContestOptIn({ rulesAddress, value, onChange }: ContestOptInProps) {
  const openRules = () => {
    openExternalLink(rulesAddress);
    onChange(true);
  };
  return (
    <View style={styles.row}>
      <RoundCheckbox
        accessibilityLabel="I agree to the Official Rules"
        onChange={onChange}
        value={value}
      />
      <AppText onPress={() => onChange(!value)} style={styles.text}>
        I have read and agree to the{' '}
        <AppText onPress={openRules} role="link" style={styles.link}>
          Official Rules
        </AppText>{' '}
        of this contest
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 8 },
  text: { ...Fonts.Styles.Body2, flex: 1, color: ColorsV2.APP_GREY_200 },
  link: { ...Fonts.Styles.Body2Bold, color: ColorsV2.APP_MINT, textDecorationLine: 'underline' },
});
