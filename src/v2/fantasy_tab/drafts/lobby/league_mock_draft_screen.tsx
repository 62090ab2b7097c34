import { StyleSheet } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppDispatch, useAppSelector } from '@/core/store';
import {
  type Draft,
  getDraftsByLeagueId,
  getSortedMockDrafts,
  newMockFromLeague,
  userLeagueMocksArray,
} from '@/state/draft';
import type { League } from '@/state/league';
import { OutlineButton } from '@/ui/buttons';
import { LoadingView } from '@/ui/feedback';
import { useLoadWhenMissing } from '@/ui/hooks';
import { Picture } from '@/ui/images';
import { useGetTheme } from '@/ui/theme';
import { MockDraftPage } from './mock_draft_page';
import { getMockDraftSport } from './mock_draft_sports';
import { useNewMockDraft } from './use_new_mock_draft';

interface LeagueMockDraftScreenProps {
  /** The records themselves, or their ids. */
  league?: League;
  draft?: Draft;
  leagueId?: string;
  draftId?: string;
  /** Once a mock draft has been created. */
  callback?: () => void;
}

/** Rehearsals of a league's draft, with its settings and its traded picks. */
export function LeagueMockDraftScreen({ callback, ...given }: LeagueMockDraftScreenProps) {
  const dispatch = useAppDispatch();
  const { mockDraftButtonColor: color } = useGetTheme();
  const leagueId = given.league?.league_id ?? given.leagueId;
  const draftId = given.draft?.draft_id ?? given.draftId ?? '';
  const heldLeague = useAppSelector((state) => state.league.leaguesMap[leagueId ?? '']);
  const heldDraft = useAppSelector((state) => state.draft.draftsMap[draftId]);
  const league = given.league ?? heldLeague;
  const draft = given.draft ?? heldDraft;
  const mocks = useAppSelector((state) => getSortedMockDrafts(state, false));
  const { loading, hasFailed, retry } = useLoadWhenMissing(
    `league mocks ${leagueId}`,
    async (dispatch) => {
      if (!leagueId) return [];
      return Promise.all([
        dispatch(userLeagueMocksArray(leagueId)),
        !draft && dispatch(getDraftsByLeagueId(leagueId)),
      ]);
    },
  );
  const { start, isCreating } = useNewMockDraft();

  const create = () => {
    if (!draft || !league) return;
    const { sport, type, season_type: seasonType, season } = draft;
    start({
      create: () =>
        dispatch(newMockFromLeague(sport, type, seasonType, season, league.league_id, draft)),
      title: league.name,
      event: `new_mock_draft_${sport}_league_${league.settings?.type}`,
      callback,
    });
  };
  return (
    <MockDraftPage
      description={localize(KEYS.mockDraft.leagueDescription)}
      drafts={loading ? [] : mocks.filter(({ metadata }) => metadata?.league_id === leagueId)}
      empty={loading && <LoadingView />}
      hasFailed={hasFailed}
      onRetry={retry}
      title={localize(KEYS.mockDraft.header)}
    >
      <OutlineButton
        borderColor={color}
        disable={!draft || !league}
        height={50}
        iconComponent={
          draft && (
            <Picture size={24} source={getMockDraftSport(draft.sport).icon} tintColor={color} />
          )
        }
        loading={isCreating}
        loadingColor={color}
        onPress={create}
        style={styles.button}
        text={localize(KEYS.mockDraft.start)}
        textStyles={styles.label}
      />
    </MockDraftPage>
  );
}

const styles = StyleSheet.create({ button: { width: '80%' }, label: { fontSize: 14 } });
