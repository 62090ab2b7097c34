/** @jest-environment jsdom */
import { type ComponentType, createRef, type ReactElement } from 'react';
import { Text as LibraryText, StyleSheet, type TextProps, View } from 'react-native';
import { describeDrawn, drawOnPage } from '@/test/page_elements';
import { BareText } from './bare_text.web';

// The library's build that a bundle takes is one that Jest can't read.
jest.mock('react-native', () => require('react-native-web/dist/cjs'));
// `BareText` imports this context by its own path. It must be the very object that the mocked
// library uses, or neither text would notice that it stands inside the other.
jest.mock('react-native-web/dist/exports/Text/TextAncestorContext', () =>
  require('react-native-web/dist/cjs/exports/Text/TextAncestorContext'),
);

/**
 * The two overlap: `paddingLeft` in one meets `padding` in the other, so the order of longhand and
 * shorthand is compared too.
 */
const styles = StyleSheet.create({
  red: { color: 'red', fontSize: 20, paddingLeft: 4 },
  blue: { color: 'blue', padding: 8 },
});

/** Only the library's inner texts are positioned, and no text is a list. */
const IGNORED = /^(position|list-style)/;

/**
 * Each case takes the text component as an argument, so the same tree can be built with either
 * one. The link and the labelled text have props that a lone element doesn't handle, so there
 * `BareText` hands over to the library.
 */
const CASES: Record<string, (Text: ComponentType<TextProps>) => ReactElement> = {
  'words from right to left': (Text) => <Text>שלום</Text>,
  'styles over each other': (Text) => (
    <Text style={[styles.red, { fontSize: 9 }, [false, styles.blue]]}>Blue</Text>
  ),
  'one line': (Text) => <Text numberOfLines={1}>Cut</Text>,
  'three lines': (Text) => <Text numberOfLines={3}>Cut</Text>,
  'a selectable text': (Text) => <Text selectable>Copy</Text>,
  'an icon': (Text) => <Text aria-hidden selectable={false} />,
  'a button': (Text) => <Text onPress={() => {}} role="button" />,
  'a link': (Text) => <Text onPress={() => {}} role="link" />,
  'a labelled text': (Text) => <Text aria-label="Points" testID="points" />,
  'texts and views within texts': (Text) => (
    <Text style={styles.red}>
      <Text style={styles.blue}>Ours</Text>
      <LibraryText>
        <Text>Ours in theirs</Text>
      </LibraryText>
      <View />
    </Text>
  ),
};

test.each(Object.entries(CASES))('draws %s as the library’s text does', (_name, build) => {
  const theirs = describeDrawn(build(LibraryText), IGNORED);
  // If no styles were read from the page, both sides would be equally bare and the comparison
  // would prove nothing.
  expect(theirs[0].style).toHaveProperty('white-space');
  expect(describeDrawn(build(BareText), IGNORED)).toEqual(theirs);
});

test('a press ends at the innermost text that takes it', () => {
  const pressed: string[] = [];
  const page = drawOnPage(
    <BareText onPress={() => pressed.push('outer')}>
      <BareText onPress={() => pressed.push('inner')} />
      <BareText />
    </BareText>,
  );
  // The outer text is a `div`, so only the two inner ones are clicked. The first stops its click
  // from rising; the second has no handler, so its click reaches the outer text.
  for (const text of page.querySelectorAll('span')) text.click();
  expect(pressed).toEqual(['inner', 'outer']);
});

// `ref` is not among the plain props, so this text is drawn by the library, whose element has
// `measure`.
test('a text with a ref can be measured', () => {
  const text = createRef<LibraryText>();
  drawOnPage(<BareText ref={text} />);
  expect(text.current?.measure).toBeDefined();
});
