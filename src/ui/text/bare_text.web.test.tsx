/** @jest-environment jsdom */
import { act, type ComponentType, createRef, type ReactElement } from 'react';
import { createRoot } from 'react-dom/client';
import { Text as LibraryText, StyleSheet, type TextProps, View } from 'react-native';
import { BareText } from './bare_text.web';

// The library's build that a bundle takes is one that Jest can't read.
jest.mock('react-native', () => require('react-native-web/dist/cjs'));
jest.mock('react-native-web/dist/exports/Text/TextAncestorContext', () =>
  require('react-native-web/dist/cjs/exports/Text/TextAncestorContext'),
);

const styles = StyleSheet.create({
  red: { color: 'red', fontSize: 20, paddingLeft: 4 },
  blue: { color: 'blue', padding: 8 },
});

function draw(view: ReactElement) {
  const page = document.body.appendChild(document.createElement('div'));
  act(() => createRoot(page).render(view));
  return page;
}

/** Only the library's inner texts are positioned, and no text is a list. */
const IGNORED = /^(position|list-style)/;

function describeElement(element: Element) {
  const style = getComputedStyle(element);
  const names = element.getAttributeNames().filter((name) => !['class', 'style'].includes(name));
  const properties = Array.from(style).filter((name) => !IGNORED.test(name));
  return {
    tag: element.tagName,
    text: element.textContent,
    attributes: Object.fromEntries(names.map((name) => [name, element.getAttribute(name)])),
    style: Object.fromEntries(properties.map((name) => [name, style.getPropertyValue(name)])),
  };
}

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
  const read = (view: ReactElement) => [...draw(view).querySelectorAll('*')].map(describeElement);
  const theirs = read(build(LibraryText));
  expect(theirs[0].style).toHaveProperty('white-space');
  expect(read(build(BareText))).toEqual(theirs);
});

test('a press ends at the innermost text that takes it', () => {
  const pressed: string[] = [];
  const page = draw(
    <BareText onPress={() => pressed.push('outer')}>
      <BareText onPress={() => pressed.push('inner')} />
      <BareText />
    </BareText>,
  );
  for (const text of page.querySelectorAll('span')) text.click();
  expect(pressed).toEqual(['inner', 'outer']);
});

test('a text with a ref can be measured', () => {
  const text = createRef<LibraryText>();
  draw(<BareText ref={text} />);
  expect(text.current?.measure).toBeDefined();
});
