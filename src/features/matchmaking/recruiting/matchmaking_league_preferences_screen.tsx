/*
 * Lets a league describe itself for the public lobby: how people join, its custom tags, its dues
 * and a note. The lobby and the league are loaded through useLobby, and until both the lobby and
 * the sport are known, a loading or failure view takes the form's place. Local edits are laid over
 * the lobby's values, and MatchmakingForm validates the result before saving. The save also opens
 * the lobby, so the same form serves for opening a league and for changing an open one.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { AnalyticsTracker } from '@/core/analytics';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import {
  getCustomTagList,
  getDefaultMatchmakingPreferences,
  getDefaultNote,
  getLeagueType,
  MATCHMAKING_JOIN_TYPE,
  type MatchmakingTags,
} from '@/rules/matchmaking';
import { getTagsForLeague, type MatchmakingLobby, setLeagueMatchmaking } from '@/state/matchmaking';
import { FailedView, LoadingView } from '@/ui/feedback';
import { useAppWindowDimensions } from '@/ui/hooks';
import { FlexFill } from '@/ui/layout';
import { TagBadges } from '@/ui/matchmaking';
import { HorizontalSelectGroup } from '@/ui/options';
import { DollarSlider } from '@/ui/pickers';
import { CellSetting } from '@/ui/settings';
import { createThemedStyleSheet, Fonts, getMainColorForSport, useAppTheme } from '@/ui/theme';
import { NoteField, TagGroupField } from '../preferences/form_fields';
import { MatchmakingForm } from '../preferences/matchmaking_form';
import { SLIDER_SIDES } from '../preferences/matchmaking_preferences_screen';
import { useLobby } from './use_lobby';

const { REQUEST, JOIN } = MATCHMAKING_JOIN_TYPE;

/**
 * The values are the join types that are saved; name and description are what the user reads.
 */
const WAYS_IN = [
  { value: REQUEST, name: 'By request', description: 'You decide about everybody who asks.' },
  { value: JOIN, name: 'At once', description: 'First come, first served.' },
];

/** The page's sides, and what is between the two. */
const WAYS_SIDES = 40;
/**
 * Two options share the row up to this width. A window of 390 gives (390 - 40) / 2 = 175 each,
 * while one of 800 would give 380 and is held at 240.
 */
const WIDEST_WAY = 240;

/** What a league says of itself to strangers. Saving it lets them find it. */
export function MatchmakingLeaguePreferencesScreen({ leagueId }: { leagueId: string }) {
  const styles = themed.useThemedStyles();
  const { secondaryText } = useAppTheme();
  const { width } = useAppWindowDimensions();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  // Empty until the league is in the store, which keeps the form back below.
  const sport = useAppSelector(({ league }) => league.leaguesMap[leagueId]?.sport ?? '');
  // The draft, and with it its kind, may not have been loaded.
  const leagueTags = useAppSelector((state) => getTagsForLeague(state, leagueId))
    .filter(({ name }) => name)
    .map(({ name }) => name.replace('_', ' '));
  const { lobby, loading, retry } = useLobby(leagueId);
  // Declared before the early return, as hooks must be, although there is nothing to edit until
  // the lobby is there.
  const [edits, setEdits] = useState<Partial<MatchmakingLobby>>({});
  // The lobby alone is not enough, because the league's sport decides the tags, the dues and the
  // wording. If one of the two is missing after loading has ended, the retry is offered.
  if (!lobby || !sport) {
    return (
      <FlexFill style={styles.screen}>
        {loading ? <LoadingView /> : <FailedView onRetry={retry} />}
      </FlexFill>
    );
  }

  // The defaults replace only null and undefined, so dues of 0 or an emptied note stay as they
  // are. Edits come last and win over the lobby, even if it is loaded anew meanwhile. Only these
  // fields go into the save, not the whole lobby.
  const formData = {
    join_type: lobby.join_type ?? REQUEST,
    commitment: lobby.commitment ?? 0,
    message: lobby.message ?? '',
    custom_tags: lobby.custom_tags ?? {},
    ...edits,
  };
  // Replaces whole fields, so a change to one tag group must carry the other groups along, as the
  // tag fields below do by spreading custom_tags.
  const change = (changes: Partial<MatchmakingLobby>) => setEdits({ ...edits, ...changes });
  const word = getLeagueType(sport);
  const color = getMainColorForSport(sport);
  // A sport whose maximum is missing or 0 shows no dues slider. Where there is one, it works with
  // lists even for a single value, so the dues go in as a list of one and the first entry is taken
  // out.
  const { commitment_max: most } = getDefaultMatchmakingPreferences(sport);

  // Called by the form only after validation, which here is told that a note is required. The
  // event is tracked before the request has been answered.
  const save = () => {
    AnalyticsTracker.matchmaking_enableLeague(sport);
    // The form data is spread after is_open and would override it. The lobby opens because neither
    // the defaults nor any change made here carries that field; keep it so when adding one.
    return dispatch(setLeagueMatchmaking({ lobby_id: leagueId, is_open: true, ...formData }));
  };

  return (
    <MatchmakingForm
      formData={formData}
      isNoteRequired
      onSaved={navigation.goBack}
      save={save}
      sport={sport}
      subtitle={`People who look for a ${word} will find yours in the lobby.`}
      title={lobby.is_open ? `Your ${word} in the lobby` : `Open ${word} to public`}
    >
      {leagueTags.length > 0 && (
        <View style={styles.tags}>
          <TagBadges labels={leagueTags} />
        </View>
      )}
      <CellSetting title="How people join" titleColor={secondaryText}>
        <HorizontalSelectGroup
          alignLeft
          contentContainerStyle={styles.choices}
          descriptionStyle={styles.explanation}
          itemBorderRadius={12}
          itemHeight={96}
          itemSelectedBackgroundColor={`${color}40`}
          itemSelectedBorderColor={color}
          itemWidth={Math.min((width - WAYS_SIDES) / 2, WIDEST_WAY)}
          items={WAYS_IN}
          label="How people join"
          onSelected={(join_type) => change({ join_type })}
          selectedValue={formData.join_type}
          titleStyle={styles.choice}
        />
      </CellSetting>
      {getCustomTagList(sport).map((group) => (
        <TagGroupField
          chosen={(formData.custom_tags as MatchmakingTags)[group.value]}
          group={group}
          key={group.value}
          onChange={(chosen) =>
            change({ custom_tags: { ...formData.custom_tags, [group.value]: chosen } })
          }
          sport={sport}
        />
      ))}
      {!!most && (
        <CellSetting title={`${word} dues`} titleColor={secondaryText}>
          <DollarSlider
            label={`${word} dues`}
            length={width - SLIDER_SIDES}
            max={most}
            onChange={([commitment]) => change({ commitment })}
            sport={sport}
            values={[formData.commitment ?? 0]}
          />
        </CellSetting>
      )}
      <NoteField
        onChange={(message) => change({ message })}
        placeholder={getDefaultNote(sport)}
        value={formData.message ?? ''}
      />
    </MatchmakingForm>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { backgroundColor: theme.backgroundDark },
  tags: { paddingHorizontal: 16 },
  choices: { paddingHorizontal: 16 },
  choice: { textTransform: 'none', letterSpacing: 0 },
  explanation: { ...Fonts.Styles.Body3, lineHeight: 16 },
}));
