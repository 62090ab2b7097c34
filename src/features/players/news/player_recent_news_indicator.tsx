/*
 * Compares the time of a player's latest news with the time the user last read them, and draws a
 * newspaper icon in one of two colours or nothing. While the store has no marks for the sport it
 * renders their loader instead, and the selector answers anew once they arrive.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/store';
import { NewsMarksLoader } from '@/features/players/loaders/marks_loaders';
import { Icon } from '@/ui/icons';
import { useAppTheme } from '@/ui/theme';

/**
 * The selector returns these shared objects, so an unchanged answer keeps its identity and causes
 * no new render.
 */
const LOOKS = {
  unread: { color: 'yellow', label: 'Unread news' },
  read: { color: 'gray300', label: 'Recent news' },
} as const;

interface PlayerRecentNewsIndicatorProps {
  sport: string;
  playerId?: string;
  style?: StyleProp<ViewStyle>;
}

/** Marks a player who has been in the news lately: in yellow until the latest item is read. */
export function PlayerRecentNewsIndicator({
  sport,
  playerId = '',
  style,
}: PlayerRecentNewsIndicatorProps) {
  const theme = useAppTheme();
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  const look = useAppSelector(({ player, nativePopup }) => {
    const ofSport = player.playerNewsUpdated[sport];
    if (!ofSport) return 'missing';
    const updated = ofSport[playerId];
    if (!updated) return undefined;
    // Never read counts as 0. Equal times count as read: a mark of 100 read at 100 is grey, and a
    // new mark of 101 is yellow again.
    const read = nativePopup.playerNewsLastRead[sport]?.[playerId] ?? 0;
    return read >= updated ? LOOKS.read : LOOKS.unread;
  });
  // No marks for the sport means not loaded yet, unlike marks without this player, which draw
  // nothing.
  if (look === 'missing') return !!playerId && <NewsMarksLoader sport={sport} />;
  if (!look) return null;
  return (
    <View aria-label={look.label} role="img" style={[styles.mark, style]}>
      <Icon color={theme[look.color]} name="newspaper" size={isSmallScreen ? 12 : 14} />
    </View>
  );
}

const styles = StyleSheet.create({ mark: { alignSelf: 'center', marginHorizontal: 4 } });
