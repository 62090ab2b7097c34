import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getLolPositionIcon } from '@/assets/catalogues/lol_scoring';
import { KEYS, localize } from '@/core/localisation';
import { navigateMain } from '@/navigation';
import { IconButton } from '@/ui/buttons';
import { NavigationGestureView } from '@/ui/drag';
import { Picture } from '@/ui/images';
import { Chip, chipStyles } from '@/ui/options';
import { AppText } from '@/ui/text';
import { useAppTheme } from '@/ui/theme';
import { getTextForPosition } from '@/utils/position_names';

interface LolPositionFilterProps {
  leagueId: string;
  /** Positions, "ALL" and "search", in their order. */
  positions: readonly string[];
  selected: string;
  onChangeSelected: (position: string) => void;
}

const ROOM_BEFORE_CHOSEN = 56;

/** The roles by which League of Legends players are narrowed, and the way to their search. */
export function LolPositionFilter(props: LolPositionFilterProps) {
  const { leagueId, positions, selected, onChangeSelected } = props;
  const { primaryText, secondaryText, backgroundCard } = useAppTheme();
  const { label } = chipStyles.useThemedStyles();
  const row = useRef<ScrollView>(null);
  const places = useRef<Record<string, number>>({});

  const select = (position: string) => {
    row.current?.scrollTo({ x: Math.max(0, places.current[position] - ROOM_BEFORE_CHOSEN) });
    onChangeSelected(position);
  };
  return (
    <NavigationGestureView allowed={[]}>
      <ScrollView
        contentContainerStyle={styles.row}
        horizontal
        keyboardShouldPersistTaps="handled"
        ref={row}
        showsHorizontalScrollIndicator={false}
      >
        {positions.map((position) =>
          position === 'search' ? (
            <View key={position} style={[styles.search, { backgroundColor: backgroundCard }]}>
              <IconButton
                color={secondaryText}
                label={localize(KEYS.navigation.search)}
                name="search"
                onPress={() => navigateMain('PlayersSearchModal', { leagueId })}
                size={20}
              />
            </View>
          ) : (
            <Chip
              key={position}
              onLayout={({ nativeEvent }) => {
                places.current[position] = nativeEvent.layout.x;
              }}
              onPress={() => select(position)}
              selected={position === selected}
              sport="lcs"
              style={styles.chip}
            >
              {position !== 'ALL' && (
                <Picture size={20} source={getLolPositionIcon(position, position === selected)} />
              )}
              <AppText color={primaryText} style={label}>
                {getTextForPosition(position)}
              </AppText>
            </Chip>
          ),
        )}
      </ScrollView>
    </NavigationGestureView>
  );
}

const styles = StyleSheet.create({
  row: { gap: 8, paddingVertical: 8, paddingLeft: 16, paddingRight: 32 },
  search: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
  chip: { gap: 6 },
});
