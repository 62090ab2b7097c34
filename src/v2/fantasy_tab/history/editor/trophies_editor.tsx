/*
 * Edits the names of the first three places of a typed season, one field per entry of `PLACES`.
 * The three names are held together in local state, and each change reports all of them at once.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TopStandings } from '@/rules/history';
import { Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { SectionHeaderRow } from '@/ui/rows';
import { AppText } from '@/ui/text';
import { Fonts, useAppTheme } from '@/ui/theme';
import { PLACES } from '../place_trophies';
import { EditorField, editorStyles } from './editor_field';

interface TrophiesEditorProps {
  topStandings?: TopStandings | null;
  onChangeTopStandings: (names: TopStandings) => void;
}

export function TrophiesEditor({ topStandings, onChangeTopStandings }: TrophiesEditorProps) {
  const shared = editorStyles.useThemedStyles();
  const { primaryText } = useAppTheme();
  // The empty strings come first, so each field has a value when nothing is stored, and stored
  // names then replace them. Spreading null or undefined adds nothing. Later changes of the prop
  // are not read.
  const [names, setNames] = useState({
    first_place: '',
    second_place: '',
    third_place: '',
    ...topStandings,
  });
  // Both calls get the same object, so what is shown and what is reported stay equal. Places left
  // empty are reported as empty strings.
  const change = (next: typeof names) => {
    setNames(next);
    onChangeTopStandings(next);
  };
  return (
    <View>
      <SectionHeaderRow title="TOP 3" />
      <View style={shared.rows}>
        <AppText style={[shared.label, styles.label]}>TEAM NAME</AppText>
        {PLACES.map(({ rank, field, cup }) => (
          <Row key={rank} style={shared.row}>
            <AppText color={primaryText} style={styles.rank}>
              {rank}
            </AppText>
            <Picture size={32} source={cup} />
            <EditorField
              accessibilityLabel={`Team name, place ${rank}`}
              autoCapitalize="sentences"
              onChangeText={(name) => change({ ...names, [field]: name })}
              placeholder="Team"
              style={shared.grows}
              value={names[field]}
            />
          </Row>
        ))}
      </View>
    </View>
  );
}

/**
 * The label starts where the text fields do: 14 for the rank, 32 for the cup and two gaps of 6
 * make 58.
 */
const styles = StyleSheet.create({
  label: { marginLeft: 58 },
  rank: { ...Fonts.Styles.Subhead, width: 14, textAlign: 'center' },
});
