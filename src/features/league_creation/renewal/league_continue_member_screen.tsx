/*
 * Lets the commissioner untick members of the old league and sends the renewal with everybody
 * still ticked. The choice is kept as the ids of those left out, so an empty list means that all
 * come along. Done turns it into the list of owners, adds the league type that came with the
 * navigation and, on success, opens the new league.
 */
import { useState } from 'react';
import { KEYS, localize } from '@/core/localisation';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store';
import { CollapsingTitleScreen, DefaultHeader, navigateMain } from '@/navigation';
import { continueLeague, getLeagueMembers, getRenewalOf, getUsersInLeague } from '@/state/league';
import { Avatar } from '@/ui/avatars';
import { FailedView, LoadingView } from '@/ui/feedback';
import { useLoadWhenMissing, useSending } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { OptionPressable } from '@/ui/options';
import { SectionHeaderRow } from '@/ui/rows';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { toggleItem } from '@/utils/lists';
import { useStepChoice } from '../steps/use_step_choice';
import type { Renewal } from './league_continue_type_screen';

interface LeagueContinueMemberScreenProps extends Renewal {
  leagueType: number;
}

/** Everybody comes along, unless the commissioner leaves him out. */
export function LeagueContinueMemberScreen(props: LeagueContinueMemberScreenProps) {
  const { leagueId, leagueType } = props;
  const styles = themed.useThemedStyles();
  const { backgroundCard, mint, secondaryText } = useAppTheme();
  const dispatch = useAppDispatch();
  // Both flags lock the Done button. Before the members are there the list of others may be empty,
  // and the renewal would go out with nobody invited.
  const { loading, hasFailed, retry } = useLoadWhenMissing(`members ${leagueId}`, (ask) =>
    ask(getUsersInLeague(leagueId)),
  );
  const userId = useAppSelector(({ auth }) => auth.user?.user_id);
  const members = useAppSelector((state) => getLeagueMembers(state, leagueId));
  // The user is not up for choice, so his own id is missing from the owners sent below as well.
  const others = members.filter((member) => member.user_id !== userId);
  // Starts with the ids handed in through the navigation, if there are any.
  const [leftOut, setLeftOut] = useStepChoice('leftOut', props.leftOut ?? []);
  const { loading: isRenewing, send } = useSending();
  const store = useAppStore();
  // The id of a renewal known when the screen opened, or undefined. The initialiser runs once and
  // doesn't subscribe to the store, so a renewal that arrives later leaves the value for
  // continueLeague as it was.
  const [known] = useState(() => getRenewalOf(store.getState(), leagueId)?.league_id);

  const toggle = (id: string) => setLeftOut(toggleItem(leftOut, id));
  const renew = () =>
    send({
      request: () => {
        // With the others a, b and c and b left out, this gives a and c. An id in leftOut that
        // belongs to none of them has no effect.
        const ownerIds = others.map(({ user_id }) => user_id).filter((id) => !leftOut.includes(id));
        return dispatch(continueLeague(leagueId, leagueType, ownerIds, known));
      },
      // Without a league in the answer, or with isHere false, the user stays where he is.
      onSuccess: ({ league }, isHere) =>
        league && isHere && navigateMain('LeaguesDetailScreen', { leagueId: league.league_id }),
      news: 'Your league goes on',
    });

  return (
    <CollapsingTitleScreen
      rightContent={
        <DefaultHeader.TextButton
          disabled={loading || hasFailed}
          loading={isRenewing}
          onPress={renew}
          text={localize(KEYS.common.done).toUpperCase()}
        />
      }
      title="League Members"
    >
      <SectionHeaderRow title="Select Members to Invite" />
      {loading && <LoadingView />}
      {hasFailed && <FailedView onRetry={retry} />}
      {!loading &&
        !hasFailed &&
        others.map(({ user_id: id, avatar, display_name: name }) => {
          // The list holds the exceptions, so the tick is its reverse: a member without an entry
          // is ticked, and a press adds his id.
          const isComing = !leftOut.includes(id);
          return (
            <OptionPressable
              key={id}
              kind="checkbox"
              onPress={() => toggle(id)}
              selected={isComing}
              style={styles.row}
              underlayColor={backgroundCard}
            >
              <Avatar avatar={avatar} displayName={name} width={40} />
              <AppText numberOfLines={1} style={styles.name}>
                {name}
              </AppText>
              <Icon
                color={isComing ? mint : secondaryText}
                name={isComing ? 'checkmark-circle' : 'ellipse-outline'}
                size={24}
              />
            </OptionPressable>
          );
        })}
    </CollapsingTitleScreen>
  );
}

/**
 * The name takes all the room between avatar and icon, so a long one is cut to its single line and
 * doesn't push the icon out.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
  },
  name: { ...Fonts.Styles.Body2Bold, flex: 1, color: theme.primaryText },
}));
