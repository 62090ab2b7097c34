import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { Text, View } from 'react-native';

interface Line {
  player: { last_name: string };
  stats: Record<string, number | undefined>;
}

/** The benchmark hands in the lines that the players tab was given. */
const bench = globalThis as unknown as { lines: Line[] };

const sortLines = (key: string) =>
  [...bench.lines].sort((first, second) => (second.stats[key] ?? 0) - (first.stats[key] ?? 0));

/** One plain text a line, in rows as high as the players tab's. */
export function Rows() {
  const [lines, setLines] = useState(bench.lines);
  const sortBy = (key: string) => () => setLines(sortLines(key));
  return (
    <View style={{ flex: 1 }}>
      {['pass_yd', 'rec_yd'].map((key) => (
        <Text key={key} onPress={sortBy(key)}>
          {key}
        </Text>
      ))}
      <FlashList
        data={lines}
        testID="ranking"
        renderItem={({ item }) => (
          <View style={{ height: 110 }}>
            <Text>{item.player.last_name}</Text>
          </View>
        )}
      />
    </View>
  );
}
