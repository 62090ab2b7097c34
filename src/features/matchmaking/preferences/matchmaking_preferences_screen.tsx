/*
 * Lets a user edit the matchmaking preferences for one game, meaning a sport, season and season
 * type. Stored preferences come from the Redux store and are requested when absent, while unsaved
 * changes live in local state. Each render lays those changes over the stored values, and the
 * result feeds the fields, the validation and the save. A successful save leaves the screen and
 * brings up the lobby of the same game.
 */
import { useState } from 'react';
import { AnalyticsTracker } from '@/core/analytics';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { navigateMain, useAppNavigation } from '@/navigation';
import {
  beginPreferences,
  getCustomTagList,
  getDefaultMatchmakingPreferences,
  getGameKey,
  getLeagueType,
  getSportName,
  getTagList,
  type MatchmakingPreferences,
  type MatchmakingTags,
} from '@/rules/matchmaking';
import { getUserMatchmakingPreferences, setUserMatchmakingPreferences } from '@/state/matchmaking';
import { useAppWindowDimensions, useLoadWhenMissing } from '@/ui/hooks';
import { DollarSlider, useRangeMarkers } from '@/ui/pickers';
import { CellSetting } from '@/ui/settings';
import { useAppTheme } from '@/ui/theme';
import { NoteField, TagGroupField } from './form_fields';
import { MatchmakingForm } from './matchmaking_form';

/** From the screen's edges to the ends of the track. */
export const SLIDER_SIDES = 96;

interface MatchmakingPreferencesScreenProps {
  sport: string;
  season: string;
  seasonType?: string;
}

/** What the user looks for in one game. Saving it lets leagues invite them. */
export function MatchmakingPreferencesScreen({
  sport,
  season,
  seasonType = 'regular',
}: MatchmakingPreferencesScreenProps) {
  const { secondaryText } = useAppTheme();
  // The slider's track is the window's width less SLIDER_SIDES: 390 wide gives 390 - 96 = 294.
  const { width } = useAppWindowDimensions();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const game = { sport, season, season_type: seasonType };
  // Undefined until this game's preferences are in the store. That starts the load below, and the
  // fields meanwhile show what beginPreferences gives without them.
  const preferences = useAppSelector(
    ({ matchmaking }) => matchmaking.userPreferencesMap[getGameKey(game)],
  );
  useLoadWhenMissing(
    'matchmaking_preferences',
    (load) => load(getUserMatchmakingPreferences()),
    !preferences,
  );
  // Holds only the fields that the user has touched, not a copy of the form.
  const [edits, setEdits] = useState<Partial<MatchmakingPreferences>>({});
  // The edits come last and so win. If the stored preferences arrive after the user has begun a
  // note, the note stays and the untouched fields take the stored values.
  const formData = { ...beginPreferences(game, preferences), ...edits };
  // Merges one level deep, so a nested map must be passed whole. That is why the tag fields below
  // spread the current map first: with {a: [x]} held, choosing y in group b must pass {a: [x], b:
  // [y]}, or the choice in a is lost. Changes that belong together go into one call, as each call
  // starts from the edits of its render.
  const change = (changes: Partial<MatchmakingPreferences>) => setEdits({ ...edits, ...changes });
  const custom = formData.custom_tags as MatchmakingTags;
  // Without a maximum, or with 0, the sport gets no buy-in slider.
  const { commitment_max: most } = getDefaultMatchmakingPreferences(sport);
  const buyIn = useRangeMarkers(
    [formData.commitment_low ?? 0, formData.commitment_high ?? 0],
    ([commitment_low, commitment_high]) => change({ commitment_low, commitment_high }),
  );

  // Here is_open stands after the form data, so saving opens the user to invitations even if the
  // stored preferences had it off. The event is tracked before the answer is known.
  const save = () => {
    AnalyticsTracker.trackEventName(`matchmaking_enable_user_${sport}`);
    return dispatch(setUserMatchmakingPreferences({ ...formData, is_open: true }));
  };
  // The timer has no delay; it merely puts the second navigation after the current call stack,
  // when goBack has returned.
  const openLobby = () => {
    navigation.goBack();
    // The lobby may be what lies beneath, and is then in front again.
    setTimeout(() => navigateMain('MatchmakingLobbyScreen', { sport, season, seasonType }));
  };

  return (
    <MatchmakingForm
      formData={formData}
      onSaved={openLobby}
      save={save}
      sport={sport}
      subtitle={`Choose what you would like, and ${getLeagueType(sport)}s like that can invite you.`}
      title={getSportName(sport)}
    >
      {getTagList(sport).map((group) => (
        <TagGroupField
          chosen={formData.tags?.[group.value]}
          group={group}
          key={group.value}
          onChange={(chosen) => change({ tags: { ...formData.tags, [group.value]: chosen } })}
          sport={sport}
        />
      ))}
      {getCustomTagList(sport).map((group) => (
        <TagGroupField
          chosen={custom[group.value]}
          group={group}
          key={group.value}
          onChange={(chosen) => change({ custom_tags: { ...custom, [group.value]: chosen } })}
          sport={sport}
        />
      ))}
      {!!most && (
        <CellSetting title="Buy in" titleColor={secondaryText}>
          <DollarSlider length={width - SLIDER_SIDES} max={most} sport={sport} {...buyIn} />
        </CellSetting>
      )}
      <NoteField
        onChange={(message) => change({ message })}
        placeholder={`What should a ${getLeagueType(sport)} know about you?`}
        value={formData.message ?? ''}
      />
    </MatchmakingForm>
  );
}
