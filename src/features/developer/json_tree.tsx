/*
 * Draws an object as rows that open and close, a page of entries at a time. A Branch draws an
 * Entry for each field it shows, and an opened Entry draws a Branch for its value, so the two call
 * each other down to the leaves. Each value goes through hideSecrets before its Entry gets it, so
 * a hidden object arrives as a plain string and cannot be opened.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { ColorsV2, createThemedStyleSheet, Fonts } from '@/ui/theme';
import { hideSecrets } from './hide_secrets';

/** Some records hold thousands of players. */
const PAGE_SIZE = 100;

/** Nested data without its root and without secrets; a branch is drawn once it is opened. */
export function JsonTree({ data }: { data: object }) {
  return (
    <ScrollView horizontal keyboardShouldPersistTaps="handled">
      <Branch data={data} />
    </ScrollView>
  );
}

function Branch({ data }: { data: object }) {
  const styles = themed.useThemedStyles();
  // With 250 entries, 100 are drawn above a row saying 150 more; a press draws 200 and leaves 50,
  // and the next raises the limit to 300, which removes the row.
  const [shown, setShown] = useState(PAGE_SIZE);
  const entries = Object.entries(data);
  return (
    <View>
      {entries.slice(0, shown).map(([name, value]) => (
        <Entry key={name} name={name} value={hideSecrets(name, value)} />
      ))}
      {entries.length > shown && (
        <Touchable onPress={() => setShown(shown + PAGE_SIZE)} style={[styles.row, styles.inner]}>
          <AppText style={styles.value}>{entries.length - shown} more…</AppText>
        </Touchable>
      )}
    </View>
  );
}

function Entry({ name, value }: { name: string; value: unknown }) {
  const styles = themed.useThemedStyles();
  // Closing unmounts the branch below, so what was open or paged in there starts afresh.
  const [isOpen, setIsOpen] = useState(false);
  // Zero for primitives and null as well as for empty objects and arrays; all of these are drawn
  // as a plain line that cannot be opened.
  const size = value && typeof value === 'object' ? Object.keys(value).length : 0;

  if (!size) {
    return (
      <View style={[styles.row, styles.inner]}>
        <AppText style={styles.name}>{name}:</AppText>
        <AppText selectable style={styles.value}>
          {JSON.stringify(value) ?? 'undefined'}
        </AppText>
      </View>
    );
  }
  return (
    <>
      <Touchable aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.row}>
        <Icon name={isOpen ? 'caret-down' : 'caret-forward'} size={12} />
        <AppText style={styles.name}>{name}</AppText>
        <AppText style={styles.size}>{Array.isArray(value) ? `[${size}]` : `{${size}}`}</AppText>
      </Touchable>
      {isOpen && (
        <View style={styles.inner}>
          <Branch data={value as object} />
        </View>
      )}
    </>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 30 },
  inner: { paddingLeft: 18 },
  name: { ...Fonts.Styles.Body2, color: theme.primaryText },
  value: { ...Fonts.Styles.Body2, color: ColorsV2.APP_AQUAMARINE },
  size: { ...Fonts.Styles.Body3, color: theme.secondaryText },
}));
