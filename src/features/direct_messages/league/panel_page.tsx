/*
 * Gives the pages of a league's chat panel their common frame: a header with a back button, a
 * pressable title and an action, above content that is shielded from dragging. The back button
 * works on the navigation stack, whereas the title closes the whole panel through a message. The
 * league's colour is worked out here as well, for pages that tint their buttons with it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { messageStream } from '@/core/message_bus';
import { DefaultHeader, LEAGUE_HEADER_HEIGHT, useAppNavigation } from '@/navigation';
import { Touchable } from '@/ui/buttons';
import { DragFreeArea } from '@/ui/drag';
import { AppText } from '@/ui/text';
import {
  createThemedStyleSheet,
  Fonts,
  getMainColorForSport,
  toLegible,
  useAppTheme,
} from '@/ui/theme';
import { useLeagueSport } from '@/v2/fantasy_tab/hooks';
import { headerSides } from '../people/compose_page';

/** The colour of the league's sport, in a shade that can be read in the panel. */
export function useLeagueColor(leagueId: string): string {
  const sport = useLeagueSport(leagueId);
  // Legibility is measured against backgroundCard, the same colour the header below is painted
  // with. Changing one calls for changing the other.
  return toLegible(getMainColorForSport(sport), useAppTheme().backgroundCard);
}

/**
 * Posts to the message stream and touches no route, so it needs neither a hook nor the navigation
 * object and can live outside the component.
 */
const closePanel = () =>
  messageStream.onNext({ type: 'league_chat_modal', action: 'close', data: { isLeague: true } });

interface PanelPageProps {
  title: string;
  action: ReactNode;
  children: ReactNode;
}

/** A page in a league's chat panel. Only its header drags the panel, and a press on that closes it. */
export function PanelPage({ title, action, children }: PanelPageProps) {
  const styles = themed.useThemedStyles();
  const navigation = useAppNavigation();
  // Stretched to the full header height, so that a press beside or below the words still counts as
  // one on the title.
  const handle = (
    <Touchable accessibilityHint="Closes the chat" onPress={closePanel} style={styles.handle}>
      <AppText numberOfLines={1} style={styles.title}>
        {title}
      </AppText>
    </Touchable>
  );
  return (
    <View style={styles.page}>
      <DefaultHeader.Component
        {...headerSides}
        centerContent={handle}
        disableSafeArea
        leftContent={<DefaultHeader.BackButton navigation={navigation} />}
        rightContent={action}
        style={styles.header}
      />
      <DragFreeArea style={styles.page}>{children}</DragFreeArea>
    </View>
  );
}

/**
 * The header and the handle share one height constant; if they differed, part of the header's
 * middle would not react to a press. The page style serves both the frame and the drag-free area,
 * which fills what the header leaves.
 */
const themed = createThemedStyleSheet((theme) => ({
  page: { flex: 1, backgroundColor: theme.backgroundDark },
  header: { height: LEAGUE_HEADER_HEIGHT, backgroundColor: theme.backgroundCard },
  handle: { alignSelf: 'stretch', height: LEAGUE_HEADER_HEIGHT, justifyContent: 'center' },
  title: {
    fontFamily: Fonts.POPPINS_SEMIBOLD,
    fontSize: 16,
    textAlign: 'center',
    color: theme.white,
  },
}));
