/*
 * Shows the decorations in typical settings, each under the title that is its key. The backdrop
 * takes its colours from the store, so its samples go through a wrapper that also requests the
 * teams.
 */
import type { ComponentProps } from 'react';
import { useEffect } from 'react';
import { View } from 'react-native';
import { useAppDispatch } from '@/core/store';
import { getTeams } from '@/state/team';
import type { Samples } from '../samples';
import { AppText } from '../text';
import { redesignDarkTheme as theme } from '../theme';
import { TeamColorsBackdrop, TicketView, TopChatDragHandle } from '.';

const card = {
  backgroundColor: theme.backgroundCard,
  borderRadius: 12,
  overflow: 'hidden',
} as const;

/**
 * The backdrop fills its parent and has no height of its own, so the box must set one; two teams
 * stacked get 180 instead of 100. Props are spread last, so a sample can replace the score or the
 * sport.
 */
function Game(props: Partial<ComponentProps<typeof TeamColorsBackdrop>>) {
  const dispatch = useAppDispatch();
  // The "void" keeps the result of the dispatch from being returned to React, which would take it
  // for a cleanup function.
  useEffect(() => void dispatch(getTeams('nfl')), [dispatch]);
  return (
    <View style={[card, { height: props.isVertical ? 180 : 100 }]}>
      <TeamColorsBackdrop score={{ away_team: 'BUF', home_team: 'MIA' }} sport="nfl" {...props} />
    </View>
  );
}

export const samples: Samples = {
  'Two teams': () => <Game textPadding={8} />,
  'From the sides, without letters': () => <Game isHorizontal teamTextFontSize={0} />,
  'One above the other': () => <Game isVertical />,
  'One team, mirrored': () => <Game flip hideTeam2 textPadding={8} />,
  'A ticket': () => (
    <View>
      {(['top', 'middle', 'bottom'] as const).map((type) => (
        <TicketView
          backgroundColor={theme.backgroundCard}
          borderColor={theme.gray500}
          contentContainerStyle={{ padding: 20 }}
          key={type}
          type={type}
        >
          <AppText color={theme.primaryText}>The {type} part</AppText>
        </TicketView>
      ))}
    </View>
  ),
  'The chat’s handle': () => (
    <View style={[card, { height: 48, alignItems: 'center' }]}>
      <TopChatDragHandle />
    </View>
  ),
};
