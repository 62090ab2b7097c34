/*
 * Renders a row that pairs a game's title and tags with a switch for its open state. The
 * preferences come from the store under a key built from sport, season and season type, and are
 * requested when that entry is missing. A flip sends a changed copy through the store, and the
 * switch moves once the stored entry does. Local state merely guards against a second request
 * while one is under way.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { matchmakingImages } from '@/assets/catalogues/matchmaking';
import { showReasonIfFailed } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { getGameKey, getMatchmakingToggleForSport } from '@/rules/matchmaking';
import { getUserMatchmakingPreferences, setUserMatchmakingPreferences } from '@/state/matchmaking';
import { Touchable } from '../buttons';
import { useLoadWhenMissing } from '../hooks';
import { Picture } from '../images';
import { Row } from '../layout';
import { ThemedSwitch } from '../switches';
import { AppText } from '../text';
import { createThemedStyleSheet, Fonts, getMainColorForSport } from '../theme';
import { MatchmakingTagList } from './matchmaking_tag_list';

interface MatchmakingToggleProps {
  sport: string;
  season: string;
  seasonType: string;
  /** Of the title. */
  numberOfLines?: number;
  /** Leads to what the user looks for. */
  onPress?: () => void;
}

/** Whether leagues of one game may invite the user. */
export function MatchmakingToggle({ sport, season, seasonType, ...row }: MatchmakingToggleProps) {
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const [isTurning, setIsTurning] = useState(false);
  // Undefined until this game's entry is in the map. The tags then get undefined, and the switch
  // is off and disabled.
  const preferences = useAppSelector(
    ({ matchmaking }) =>
      matchmaking.userPreferencesMap[getGameKey({ sport, season, season_type: seasonType })],
  );
  useLoadWhenMissing(
    'matchmaking_preferences',
    (load) => load(getUserMatchmakingPreferences()),
    !preferences,
  );
  const { title, icon } = getMatchmakingToggleForSport(sport, season);

  // The switch shows what the server holds, so it turns when the answer comes.
  const turn = async () => {
    // Without loaded preferences there is nothing to copy. Once the row has rendered with
    // `isTurning` set, further flips are dropped, though the switch is not disabled meanwhile.
    if (!preferences || isTurning) return;
    setIsTurning(true);
    // The whole entry is sent with one field inverted: `is_open: true` goes out as false, with the
    // tags unchanged. The stored object itself is not touched.
    const changed = { ...preferences, is_open: !preferences.is_open };
    showReasonIfFailed(await dispatch(setUserMatchmakingPreferences(changed)));
    setIsTurning(false);
  };

  // Built once, since the row wraps it in either a `Touchable` or a plain `View`.
  const content = (
    <>
      {icon && <Picture size={40} source={matchmakingImages[icon]} />}
      <View style={styles.texts}>
        <AppText numberOfLines={row.numberOfLines} style={styles.title}>
          {title}
        </AppText>
        <MatchmakingTagList
          customTags={preferences?.custom_tags}
          spacerText="·"
          sport={sport}
          tags={preferences?.tags}
        />
      </View>
    </>
  );

  // The switch stays outside the `Touchable`, so flipping it does not also run `onPress`.
  return (
    <Row style={styles.row}>
      {row.onPress ? (
        <Touchable onPress={row.onPress} style={styles.game}>
          {content}
        </Touchable>
      ) : (
        <View style={styles.game}>{content}</View>
      )}
      <ThemedSwitch
        accessibilityLabel={title}
        disabled={!preferences}
        onValueChange={turn}
        switchColor={getMainColorForSport(sport)}
        value={!!preferences?.is_open}
      />
    </Row>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: { gap: 12, minHeight: 64 },
  game: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  texts: { flex: 1, gap: 2 },
  title: { ...Fonts.Styles.Subhead, color: theme.primaryText },
}));
