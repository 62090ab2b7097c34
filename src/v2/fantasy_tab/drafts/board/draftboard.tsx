import { ScrollView, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getDraftboard } from '@/state/draft';
import { LoadingView } from '@/ui/feedback';
import { Row } from '@/ui/layout';
import { getColorForPositionDraftboard } from '@/ui/positions';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { useBoardView, useRoom } from '../room';

/** The picks by round and slot. */
export function Draftboard() {
  const styles = themed.useThemedStyles();
  const { draftId, isReady } = useRoom();
  const { covered } = useBoardView();
  const board = useAppSelector((state) => getDraftboard(state, draftId));
  if (!isReady) return <LoadingView />;
  return (
    <ScrollView contentContainerStyle={{ paddingBottom: covered + 8 }}>
      <ScrollView horizontal>
        <View>
          {board.map((row, rowIndex) => (
            <Row key={rowIndex}>
              {row.map((cell, column) => {
                const { first_name, last_name, position = '' } = cell.metadata ?? {};
                const backgroundColor = last_name && getColorForPositionDraftboard(position);
                return (
                  <View
                    key={column}
                    style={[styles.cell, !!backgroundColor && { backgroundColor }]}
                  >
                    <AppText numberOfLines={1} style={styles.name}>
                      {first_name}
                    </AppText>
                    <AppText numberOfLines={1} style={styles.name}>
                      {last_name}
                    </AppText>
                  </View>
                );
              })}
            </Row>
          ))}
        </View>
      </ScrollView>
    </ScrollView>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  cell: {
    width: 82,
    height: 48,
    margin: 1,
    padding: 6,
    borderRadius: 6,
    backgroundColor: theme.backgroundDark,
  },
  name: { ...Fonts.Styles.Footnote, color: '#000000' },
}));
