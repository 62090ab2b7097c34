import { useState } from 'react';
import { View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CollapsingTitleScreen, useAppNavigation } from '@/navigation';
import { generateDefaultPositionLimitConfig, generateDefaultRosterConfig } from '@/rules/draft';
import { type Draft, newDraft } from '@/state/draft';
import { getCreateSeason } from '@/state/sport_info';
import { GradientButton } from '@/ui/buttons';
import { SafeAreaBottomContainer } from '@/ui/layout';
import { Chip } from '@/ui/options';
import { CellSetting } from '@/ui/settings';
import { createThemedStyleSheet, getButtonGradientForSport, useAppTheme } from '@/ui/theme';
import { leaveScreen } from '@/utils/leave_screen';
import { listDraftRows } from '../../league_settings/draft/draft_rows';
import { layOver } from '../../league_settings/draft/use_draft_edits';
import { listTeamCounts } from '../../league_settings/form/options';
import { SettingRows } from '../../league_settings/form/setting_rows';
import { countRounds, getMockDraftSport, SPORTS } from './mock_draft_sports';
import { useNewMockDraft } from './use_new_mock_draft';

interface NewMockDraftScreenProps {
  /** Asked for here when it isn't given. */
  sport?: string;
  /** For people who sit at one table: nobody is hurried, and no computer drafts. */
  isLive?: boolean;
  /** Once it has been created. */
  callback?: () => void;
}

/** The rest can be changed in the draft's settings until it begins. */
const ASKED = ['teams', 'type', 'pick_timer', 'scoring_type'];

const USUAL_TEAMS = 10;

const countTeams = (sport: string) =>
  Math.min(USUAL_TEAMS, Math.max(...listTeamCounts(sport).map(({ value }) => Number(value))));

const planDraft = (sport: string, isLive: boolean): Draft => ({
  draft_id: '',
  status: 'pre_draft',
  season: '',
  season_type: 'regular',
  sport,
  type: 'snake',
  settings: { teams: countTeams(sport), pick_timer: isLive ? 0 : 60, nomination_timer: 60 },
  metadata: { scoring_type: sport === 'nfl' ? 'ppr' : undefined },
});

/** The few questions before a mock draft, or before a board for a draft in one room. */
export function NewMockDraftScreen({
  isLive = false,
  callback,
  ...given
}: NewMockDraftScreenProps) {
  const styles = themed.useThemedStyles();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { secondaryText } = useAppTheme();
  const [plan, setPlan] = useState(() => planDraft(given.sport ?? SPORTS[0], isLive));
  const { sport } = plan;
  const season = useAppSelector((state) => getCreateSeason(state, sport));
  const { start, isCreating } = useNewMockDraft();
  const rows = listDraftRows(false).filter(({ key }) => ASKED.includes(key));

  const create = () => {
    const { type, settings, metadata } = plan;
    const rounds = countRounds(sport);
    start({
      create: () =>
        dispatch(
          newDraft({
            sport,
            type,
            season,
            seasonType: plan.season_type,
            teams: settings?.teams ?? 0,
            rounds,
            slots: generateDefaultRosterConfig(sport, rounds),
            positionLimits: generateDefaultPositionLimitConfig(sport),
            scoringType: metadata?.scoring_type,
            pickTimer: settings?.pick_timer,
            nominationTimer: type === 'auction' ? settings?.nomination_timer : undefined,
            live: isLive,
          }),
        ),
      event: `new_mock_draft_${sport}_${type}`,
      // Back from the board lies the list that the draft is now in.
      onCreated: () => leaveScreen(navigation),
      callback,
    });
  };
  return (
    <View style={styles.screen}>
      <CollapsingTitleScreen title={isLive ? 'New live draft' : 'New mock draft'}>
        {!given.sport && (
          <CellSetting title="Sport" titleColor={secondaryText}>
            <View aria-label="Sport" role="radiogroup" style={styles.sports}>
              {SPORTS.map((key) => (
                <Chip
                  key={key}
                  onPress={() => setPlan(planDraft(key, isLive))}
                  selected={key === sport}
                  sport={key}
                  text={getMockDraftSport(key).name.toUpperCase()}
                />
              ))}
            </View>
          </CellSetting>
        )}
        <SettingRows
          change={(edit) => setPlan((held) => layOver(held, edit))}
          isEditable
          rows={rows}
          subject={plan}
        />
      </CollapsingTitleScreen>
      <SafeAreaBottomContainer style={styles.footer}>
        <GradientButton
          gradient={getButtonGradientForSport(sport)}
          loading={isCreating}
          onPress={create}
          text="CREATE DRAFT"
        />
      </SafeAreaBottomContainer>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
  sports: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 16 },
  footer: {
    width: '100%',
    maxWidth: 760,
    alignSelf: 'center',
    paddingHorizontal: 16,
    paddingTop: 16,
    paddingBottom: 12,
  },
}));
