/*
 * Builds the draft tab that a league shows before its season, as a column of cards picked from the
 * league's state in the store. The league is looked up by id and handed down, while the draft is a
 * record of its own, which the time card loads when the store lacks it. The league's status
 * chooses between a card for a running draft and one that counts down to the start. Whether there
 * is a draft id decides which of the other draft cards appear.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { InviteFriendsCard } from '@/features/invites/league_card/invite_friends_card';
import { navigateMain } from '@/navigation';
import { callToStart, type Draft, waitsForCommish } from '@/rules/draft';
import { checkIsDynastyLeague } from '@/rules/league';
import { getDraftsByLeagueId } from '@/state/draft';
import { getLeagueDraft, type League } from '@/state/league';
import { GradientButton, RowButton } from '@/ui/buttons';
import { LeagueSectionCard } from '@/ui/cards';
import { RetryNotice } from '@/ui/feedback';
import { useLoadWhenMissing } from '@/ui/hooks';
import { COUNTDOWN_HEIGHT, useSecondsUntil } from '@/ui/indicators';
import { ShownOnceLoaded } from '@/ui/layout';
import { ShimmerPlaceholder } from '@/ui/loading';
import { AppText } from '@/ui/text';
import { Fonts, getButtonGradientForSport, useAppTheme } from '@/ui/theme';
import { formatMoment } from '@/utils/dates';
import { useHasFreeTeam, useIsCommish } from '../../hooks';
import { UnassignedUsers } from '../../league_settings/people/unassigned_users';
import { PreviousLeagueCard } from '../../leagues_index/previous/previous_league_card';
import { CoOwnerNotice } from '../../rosters/co_owner_notice';
import { TabScroll } from '../tabs/tab_scroll';
import { DraftCountDown } from './draft_count_down';
import { JoinedTeamsCard } from './joined_teams_card';
import {
  BestballTutorialCard,
  DraftTutorialCard,
  DynastyTutorialCard,
  NbaTutorialCard,
} from './tutorial_cards';

/**
 * A no-break space still takes up a line of text, so the card's description keeps its height until
 * the draft has loaded.
 */
const EMPTY_LINE = '\u00a0';

/** Opens the board, long before the first pick too: there one tries out the queue. */
function DraftRoomButton({ league }: { league: League }) {
  // Both places that render this button check for a draft id first, so the fallback below only
  // satisfies the route's type.
  const { draft_id: draftId, sport, name: title } = league;
  return (
    <GradientButton
      gradient={getButtonGradientForSport(sport)}
      height={48}
      onPress={() => navigateMain('DraftboardScreen', { draftId: draftId ?? '', sport, title })}
      text="DRAFT ROOM"
    />
  );
}

/** Once the draft's time has come. */
function StartCall({ draft, leagueId }: { draft: Draft; leagueId: string }) {
  const { secondaryText } = useAppTheme();
  const isCommish = useIsCommish(leagueId);
  const seconds = useSecondsUntil(draft.start_time);
  // Nothing is said while the start lies ahead, nor for a draft that doesn't wait for the
  // commissioner. With 30 seconds left this gives null; from 0 on the text can appear, worded by
  // whether the user is the commissioner.
  if (seconds > 0 || !waitsForCommish(draft)) return null;
  return (
    <AppText color={secondaryText} style={styles.call}>
      {callToStart(isCommish)}
    </AppText>
  );
}

/** The draft comes after its league. The card has its height before, so nothing below it moves. */
function DraftTimeCard({ league }: { league: League }) {
  const { primaryText } = useAppTheme();
  const draft = useAppSelector((state) => getLeagueDraft(state, league.league_id));
  const { league_id: leagueId, draft_id: draftId } = league;
  // The last argument is true only for a league that names a draft the store lacks. The key
  // carries both ids, so a league that gets another draft asks under a new key. The request is
  // made by league, and the selector above finds the draft once it is stored.
  const load = useLoadWhenMissing(
    `drafts of ${leagueId} ${draftId}`,
    (dispatch) => dispatch(getDraftsByLeagueId(leagueId)),
    !!draftId && !draft,
  );
  const startTime = draft?.start_time;
  // A start time that is missing or 0 reads as not set. The card uses this text only when the
  // draft is there, so one still loading isn't taken for one without a time.
  const when = startTime ? formatMoment(startTime) : 'No time is set yet';
  const title = localize(KEYS.leagueDetail.draftAhead);
  // Without a draft id there is nothing to load, count down to or open, so the title stands alone.
  // This return has to stay below the hooks, which must run on every render.
  if (!draftId) return <LeagueSectionCard icon="calendar" title={title} />;
  // With an id but no draft, the countdown's box holds the shimmer during the load and the retry
  // notice when no load is running. The draft room button takes its data from the league, so it
  // doesn't wait for the draft.
  return (
    <LeagueSectionCard
      description={draft ? when : EMPTY_LINE}
      icon="calendar"
      right={
        draft && (
          <RowButton
            onPress={() =>
              navigateMain('DraftboardSettingsScreen', {
                draftId: draft.draft_id,
                sport: draft.sport,
              })
            }
            text="SETTINGS"
          />
        )
      }
      title={title}
    >
      <View style={styles.countdown}>
        {draft && <DraftCountDown counterColor={primaryText} draftStartTime={startTime} />}
        {draft && <StartCall draft={draft} leagueId={leagueId} />}
        {load.loading && <ShimmerPlaceholder borderRadius={8} height={COUNTDOWN_HEIGHT} />}
        {!draft && !load.loading && (
          <RetryNotice onPress={load.retry} text="The draft didn’t load. Try again" />
        )}
      </View>
      <DraftRoomButton league={league} />
    </LeagueSectionCard>
  );
}

/** Goes with the last free team. */
function InviteCardWhileNeeded({ league }: { league: League }) {
  const { league_id: leagueId, sport } = league;
  const isCommish = useIsCommish(leagueId);
  const hasFreeTeam = useHasFreeTeam(leagueId);
  if (!hasFreeTeam) return null;
  return <InviteFriendsCard isCommish={isCommish} leagueId={leagueId} sport={sport} />;
}

/** A rehearsal, with the league's settings and its traded picks. */
function MockDraftCard({ league }: { league: League }) {
  const { league_id: leagueId, draft_id: draftId } = league;
  return (
    <LeagueSectionCard
      description={localize(KEYS.mockDraft.leagueDescription)}
      icon="grid"
      right={
        <RowButton
          onPress={() =>
            navigateMain('LeagueMockDraftScreen', { leagueId, draftId: draftId ?? undefined })
          }
          text="PLAY"
        />
      }
      title="Mock draft"
    />
  );
}

interface PreDraftTabDraftProps {
  leagueId: string;
  /** What else the sport has to tell. */
  children?: ReactNode;
}

/** Before the season: when the draft is, who is in, and how the game goes. */
export function PreDraftTabDraft({ leagueId, children }: PreDraftTabDraftProps) {
  const league = useAppSelector((state) => state.league.leaguesMap[leagueId]);
  // Until the league is in the store nothing is shown, not even the children.
  if (!league) return null;
  const { draft_id: draftId, previous_league_id: previousId } = league;

  // A league with no draft id that isn't drafting gets the time card with just its title, no mock
  // draft and no draft tutorial, while the notices and joined teams stay. The double negations
  // matter: a best_ball of 0 before && would reach React Native as a bare number outside a text,
  // which it refuses to render.
  return (
    <TabScroll hasCards>
      <ShownOnceLoaded style={styles.cards}>
        <InviteCardWhileNeeded league={league} />
        {league.status === 'drafting' ? (
          <LeagueSectionCard icon="time" title={localize(KEYS.leagueDetail.draftRunning)}>
            {!!draftId && <DraftRoomButton league={league} />}
          </LeagueSectionCard>
        ) : (
          <DraftTimeCard league={league} />
        )}
        {!!draftId && league.status !== 'drafting' && <MockDraftCard league={league} />}
        <CoOwnerNotice leagueId={leagueId} />
        <JoinedTeamsCard league={league} />
        <UnassignedUsers leagueId={leagueId} />
        {children}
        {league.sport === 'nba' && <NbaTutorialCard leagueId={leagueId} />}
        {!!league.settings.best_ball && <BestballTutorialCard />}
        {checkIsDynastyLeague(league) && <DynastyTutorialCard />}
        {!!draftId && <DraftTutorialCard draftId={draftId} />}
        {!!previousId && <PreviousLeagueCard previousLeagueId={previousId} />}
      </ShownOnceLoaded>
    </TabScroll>
  );
}

/**
 * The countdown's box has a minimum height, the same as the shimmer's, and not a fixed one, so the
 * call to start can still add its line.
 */
const styles = StyleSheet.create({
  cards: { gap: 12 },
  countdown: { minHeight: COUNTDOWN_HEIGHT, justifyContent: 'center' },
  call: { ...Fonts.Styles.Body2, marginTop: 4, textAlign: 'center' },
});
