/*
 * Checks the small helpers for texts, numbers and ids, mostly through one table whose rows hold a
 * function, its arguments and the expected result, all run by a single assertion. The parsing of
 * GraphQL requests and the building of stat keys have tests of their own after it.
 */
import { formatRelativeTime } from './dates';
import { getErrorMessage } from './error_messages';
import { escapeGraphqlString, unescapeGraphqlString } from './escapes';
import { adjustId, compareIds } from './ids';
import {
  getDisplayableStringFromNumber,
  getLocalizedStringFromNumber,
  getNumberUpToDecimals,
  getOrdinalFromNumber,
  humanFileSize,
  isNumeric,
} from './numbers';
import { StringBuilder } from './string_builder';
import {
  addCommasToNumberString,
  decodeMessage,
  firstChar,
  formatTimer,
  lastChar,
  lastWord,
  parseGraphQLOperationAndName,
  replaceWordAt,
  stringTailDiff,
  wordAtIndex,
} from './text';
import { compareVersionNumbers } from './versions';

// biome-ignore lint/suspicious/noExplicitAny: functions of all kinds in one table
type Row = [(...args: any[]) => unknown, unknown[], unknown];

// Several rows sit on an edge. -1234.25 is scaled to -12342.5, and a half goes upwards, so it ends
// in .2 and not .3. 999,999 is below a million, so it is divided by 1,000 before rounding and
// reads "1,000.0k", while `humanFileSize` tests the rounded size and moves on to "1 MB". The two
// 19-digit ids would be equal as numbers, and "99" would come after "100" as plain text. The 26
// hours leave ample room for the time that passes between building the table and running the row.
test.each<Row>([
  [getLocalizedStringFromNumber, [1234.5], '1,234.5'],
  [getLocalizedStringFromNumber, [2, { decimals: 2 }], '2.00'],
  [getLocalizedStringFromNumber, [-1234.25], '-1,234.2'],
  [getLocalizedStringFromNumber, [-0.04], '0.0'],
  [getLocalizedStringFromNumber, [1.005, { decimals: 2 }], '1.01'],
  [getDisplayableStringFromNumber, [9_999], '9,999.0'],
  [getDisplayableStringFromNumber, [10_000], '10.0k'],
  [getDisplayableStringFromNumber, [999_999], '1,000.0k'],
  [getDisplayableStringFromNumber, [2_500_000], '2.5m'],
  [getNumberUpToDecimals, [12.345, { decimals: 2 }], 12.35],
  [getNumberUpToDecimals, [undefined], 0],
  ...[0, 1, 2, 3, 4, 11, 21, 101, 111, 112, 122].map(
    (number, index): Row => [
      getOrdinalFromNumber,
      [number],
      number + ['th', 'st', 'nd', 'rd', 'th', 'th', 'st', 'st', 'th', 'th', 'nd'][index],
    ],
  ),
  [addCommasToNumberString, ['1234567'], '1,234,567'],
  [addCommasToNumberString, ['1234.56789'], '1,234.56789'],
  [decodeMessage, ['Tom &amp; Ada&#39;s &#x1F600; &lt;3 &unknown;'], "Tom & Ada's 😀 <3 &unknown;"],
  [decodeMessage, ['&#9999999999;'], '&#9999999999;'],
  [decodeMessage, ['&constructor; &valueOf;'], '&constructor; &valueOf;'],
  [firstChar, ['🏈 Kings'], '🏈'],
  [lastChar, ['Kings 🏈'], '🏈'],
  [lastChar, [''], null],
  [lastWord, ['  good game '], 'game'],
  [formatTimer, [59], '00:59'],
  [formatTimer, [3_600], '01:00:00'],
  [formatTimer, [3_725], '01:02:05'],
  [formatTimer, [0], ''],
  [stringTailDiff, ['good', 'goodbye'], 'bye'],
  [stringTailDiff, ['goodbye', 'good'], ''],
  [wordAtIndex, ['hello @ada there', 9], { word: '@ada', startIndex: 6, endIndex: 10 }],
  [wordAtIndex, ['hello', 6], { word: null, startIndex: -1 }],
  [replaceWordAt, ['hello @ad there', 9, '@ada'], 'hello @ada there'],
  [replaceWordAt, ['', 0, '@ada'], ''],
  [compareIds, ['1000000000000000002', '1000000000000000001'], 1],
  [compareVersionNumbers, ['101.16.0-rc1', '101.16.2'], -1],
  [compareIds, ['99', '100'], -1],
  [compareIds, [undefined, '0'], -1],
  [adjustId, ['999999999999999999', 1], '1000000000000000000'],
  [humanFileSize, [512], '512 B'],
  [humanFileSize, [999_990], '1 MB'],
  [isNumeric, ['-12.5'], true],
  [isNumeric, [''], false],
  [isNumeric, ['12a'], false],
  [formatRelativeTime, [Date.now() - 26 * 3_600_000], '1d'],
  [unescapeGraphqlString, [escapeGraphqlString('a "b"\n\\n')], 'a "b"\n\\n'],
  [unescapeGraphqlString, ['say "hi"'], 'say "hi"'],
  [getErrorMessage, ['invite', 'does_not_exist: 7'], 'Sorry, there was an error.'],
  [getErrorMessage, ['invite', 'No: does_not_exist'], 'No: does_not_exist'],
])('%p of %j', (format, args, expected) => {
  // `toEqual` compares by content, which the rows expecting an object need; it would also pass
  // over a field that is `undefined`.
  expect(format(...args)).toEqual(expected);
});

// The texts may break off anywhere, as the second does amid its arguments. A request that opens
// with a bare brace counts as a query, and a missing name is `null`.
test.each([
  ['query my_currencies($only: Boolean) {', 'query', 'my_currencies'],
  ['#graphql\nmutation update_preferences {\n  update(key: "a")', 'mutation', 'update_preferences'],
  ['{ me { id } }', 'query', null],
  ['query {\n me', 'query', null],
  ['fragment', null, null],
])('the request %j is the %s %s', (text, operationType, operationName) => {
  expect(parseGraphQLOperationAndName(text)).toEqual({ operationType, operationName });
});

test('keys keep an empty place for what is missing', () => {
  const stat = { playerId: '4046', sport: 'nfl', seasonType: 'regular', season: '2024' };
  const { StatKey } = StringBuilder.Store.Player;
  expect(StatKey({ ...stat, roundOrWeekOrGameId: 5, statType: 'stat' })).toBe(
    'player__4046__nfl__regular__2024__5__stat',
  );
  // A 0 counts as missing here. Its place stays empty between two separators, hence the four
  // underscores after 2024, and the parts behind it keep their positions.
  expect(StatKey({ ...stat, roundOrWeekOrGameId: 0, statType: 'proj' })).toBe(
    'player__4046__nfl__regular__2024____proj',
  );
});
