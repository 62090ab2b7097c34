/*
 * Shows a league's id in a themed bar and copies it when the bar is pressed; a successful copy is
 * confirmed with a toast.
 */
import { KEYS, localize } from '@/core/localisation';
import { showToast } from '@/core/message_bus';
import { copyToClipboard } from '@/platform/clipboard';
import { Touchable } from '@/ui/buttons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

export function CopyLeagueId({ leagueId }: { leagueId: string }) {
  const styles = themed.useThemedStyles();
  const copy = async () => {
    // The copy is awaited first, so the toast appears only after a truthy result; a falsy one ends
    // the press without a word.
    if (await copyToClipboard(leagueId)) showToast({ text: localize(KEYS.leagueRules.copied) });
  };
  return (
    <Touchable onPress={copy} style={styles.bar}>
      <AppText style={styles.name}>{localize(KEYS.leagueRules.copyId)}</AppText>
      <AppText style={styles.id}>{leagueId}</AppText>
    </Touchable>
  );
}

/**
 * May stand below the component, as it is read at render time, after the module has run.
 */
const themed = createThemedStyleSheet((theme) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 50,
    marginTop: 28,
    marginHorizontal: 16,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: theme.backgroundCard,
  },
  name: { ...Fonts.Styles.Menu, color: theme.primaryText },
  id: { ...Fonts.Styles.Body3, flexShrink: 1, color: theme.secondaryText },
}));
