/*
 * Shows the picks of the squad that is currently selected, or an invitation in their place, under
 * a squad header with its own title. The league id comes from the shared selection and not from
 * route parameters, so whoever opens this screen has to select the squad first. The header is set
 * from inside the screen, because it depends on that id and on the theme.
 */
import { useLayoutEffect } from 'react';
import Animated from 'react-native-reanimated';
import {
  useSelectedSquadLeagueId,
  useSquadInvitation,
} from '@/features/chat/panel/use_selected_squad';
import { useBodySlide } from '@/features/chat/panel/use_snap_points';
import { PicksSquadEntriesList } from '@/features/picks/entries/picks_squad_entries_list';
import { SquadInvite } from '@/features/picks/squads/squad_invite';
import { ChatHeader, DefaultHeader, LEAGUE_HEADER_HEIGHT, useAppNavigation } from '@/navigation';
import { DragFreeArea } from '@/ui/drag';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

/** What the members of the selected squad have played, over its chat. */
export function SquadPicksScreen() {
  const styles = themed.useThemedStyles();
  const { backgroundCard, lilac } = useAppTheme();
  const navigation = useAppNavigation();
  const { leagueId } = useSelectedSquadLeagueId();
  // One that comes now selects its squad, whose picks are for members only.
  const invitation = useSquadInvitation(leagueId);
  const slide = useBodySlide(true);

  // A layout effect, so that the header is in place before the screen is first painted. It runs
  // again when the selected squad or the theme changes; without these dependencies the header
  // would keep the old squad or the old colours.
  useLayoutEffect(() => {
    // Laid over the header as its overlay instead of taking part in the row of side contents.
    const title = (
      <Row style={styles.title}>
        <Icon color={lilac} name="ticket" size={18} />
        <AppText accessibilityRole="header" numberOfLines={1} style={styles.name}>
          Squad Picks
        </AppText>
      </Row>
    );
    const header = () => (
      <ChatHeader.Squad
        backgroundColor={backgroundCard}
        leagueId={leagueId}
        leftContent={
          <DefaultHeader.BackButton
            hitSlop={{ left: 12, top: 12, right: 24, bottom: 12 }}
            navigation={navigation}
          />
        }
        leftContentStyle={styles.side}
        overlayContent={title}
        overlayContentStyle={styles.overlay}
        rightContentStyle={styles.side}
        style={styles.header}
      />
    );
    navigation.setOptions({ headerShown: true, headerMode: 'screen', header });
  }, [navigation, leagueId, backgroundCard, lilac, styles]);

  // An invitation shuts out the entries, so the two are never shown together. Without a selected
  // squad and without an invitation, the body stays empty.
  return (
    <Animated.View style={[styles.body, slide]}>
      <DragFreeArea style={styles.body}>
        {invitation && <SquadInvite leagueId={leagueId} />}
        {!!leagueId && !invitation && <PicksSquadEntriesList currentLeagueId={leagueId} />}
      </DragFreeArea>
    </Animated.View>
  );
}

/**
 * `pointerEvents: 'none'` lets touches pass through the title to what lies beneath it. The body's
 * style is used twice, on the sliding view and on the area inside, so both fill the screen with
 * the same background.
 */
const themed = createThemedStyleSheet((theme) => ({
  header: { height: LEAGUE_HEADER_HEIGHT },
  side: { width: '33%' },
  // Its header keeps this much free above the arrow.
  overlay: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: 8,
    pointerEvents: 'none',
  },
  title: { gap: 6 },
  name: { ...Fonts.Styles.Subhead, color: theme.primaryText },
  body: { flex: 1, backgroundColor: theme.backgroundDark },
}));
