import { View } from 'react-native';
import type { PackagedPicture } from '@/assets';
import { artwork } from '@/assets/catalogues/general/artwork';
import { KEYS, localize } from '@/core/localisation';
import { openGlobalModal } from '@/core/message_bus';
import { useAppSelector, useAppSelectorShallowEqual } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import { getSeasonLabel } from '@/rules/players';
import { getSortedMockDrafts, getUserDraftsByStatus } from '@/state/draft';
import { getCreateSeason } from '@/state/sport_info';
import { Touchable } from '@/ui/buttons';
import { EmptyView, LoadingView } from '@/ui/feedback';
import { useLoadWhenMissing } from '@/ui/hooks';
import { Picture } from '@/ui/images';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useGetTheme } from '@/ui/theme';
import { MockDraftPage } from './mock_draft_page';
import { getMockDraftSport, SPORTS } from './mock_draft_sports';

const STATUSES = ['drafting', 'paused', 'pre_draft', 'complete'] as const;

interface DraftboardListScreenProps {
  /** Once a mock draft has been created. */
  callback?: () => void;
}

/** The home of mock drafts: the user's, and the start of another. */
export function DraftboardListScreen({ callback }: DraftboardListScreenProps) {
  const styles = themed.useThemedStyles();
  const navigation = useAppNavigation();
  const drafts = useAppSelector((state) => getSortedMockDrafts(state, true));
  const seasons = useAppSelectorShallowEqual((state) =>
    SPORTS.map((sport) => getCreateSeason(state, sport)),
  );
  const { loading, hasFailed, retry } = useLoadWhenMissing(
    `mock drafts ${seasons}`,
    async (dispatch) => {
      const load = (sport: string, index: number) =>
        dispatch(getUserDraftsByStatus(sport, 'regular', seasons[index], STATUSES));
      return Promise.all(SPORTS.map(load));
    },
  );

  const openLiveDraft = () =>
    openGlobalModal({
      modal: 'live_draft_info',
      modalParams: {
        onCreateLiveDraftboard: () =>
          navigation.navigate('NewMockDraftScreen', { isLive: true, callback }),
      },
    });
  return (
    <MockDraftPage
      description={localize(KEYS.mockDraft.description)}
      drafts={drafts}
      empty={
        loading ? (
          <LoadingView />
        ) : (
          <EmptyView
            icon="grid"
            message="Choose a sport above: the other teams draft by themselves."
            title="No mock drafts yet"
          />
        )
      }
      hasFailed={hasFailed}
      onRetry={retry}
      title={localize(KEYS.mockDraft.header)}
    >
      <View style={styles.choices}>
        {SPORTS.map((sport, index) => {
          const { name, icon } = getMockDraftSport(sport);
          return (
            <RoundChoice
              key={sport}
              note={seasons[index] && getSeasonLabel(sport, seasons[index])}
              onPress={() => navigation.navigate('NewMockDraftScreen', { sport, callback })}
              picture={icon}
              text={name}
            />
          );
        })}
        <RoundChoice
          note="In one room"
          onPress={openLiveDraft}
          picture={artwork.mock_draft_badge}
          text="Live"
        />
      </View>
    </MockDraftPage>
  );
}

interface RoundChoiceProps {
  text: string;
  note: string;
  picture: PackagedPicture;
  onPress: () => void;
}

function RoundChoice({ text, note, picture, onPress }: RoundChoiceProps) {
  const styles = themed.useThemedStyles();
  const { mockDraftPrimaryTextColor, mockDraftHeaderTextColor } = useGetTheme();
  return (
    <Touchable onPress={onPress} style={styles.choice}>
      <View style={styles.circle}>
        <Picture size={24} source={picture} />
      </View>
      <AppText color={mockDraftPrimaryTextColor} style={styles.label}>
        {text.toUpperCase()}
      </AppText>
      <AppText color={mockDraftHeaderTextColor} style={styles.note}>
        {note}
      </AppText>
    </Touchable>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  choices: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16, width: '100%' },
  choice: { width: '33.3%', alignItems: 'center' },
  circle: {
    width: 48,
    height: 48,
    marginBottom: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 24,
    borderColor: theme.purple,
    backgroundColor: theme.backgroundDark,
  },
  label: {
    fontFamily: Fonts.POPPINS_EXTRABOLD,
    fontSize: 12,
    letterSpacing: 1,
    textAlign: 'center',
  },
  note: { fontSize: 9, textAlign: 'center' },
}));
