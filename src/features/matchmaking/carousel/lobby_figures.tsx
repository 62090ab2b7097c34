/*
 * Shows a row of short facts about a lobby, each with an icon, a title and a subtitle. The rules
 * of the sport say which facts appear and in what order, and a table turns each key into its
 * wording. The component gathers the lobby, the draft's start and the activity once and passes
 * them all to each entry, which picks what it needs. It loads nothing itself, so the entries for
 * draft and activity have wording for data that is not there.
 */
import { View } from 'react-native';
import { matchmakingImages } from '@/assets/catalogues/matchmaking';
import { useAppSelector } from '@/core/store';
import { getHighlightsForSport, getTeamType, type Highlight } from '@/rules/matchmaking';
import { getLeagueDraft } from '@/state/league';
import type { ListedLobby, LobbyActivity } from '@/state/matchmaking';
import { Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { AppText, AutoShrinkText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, getMainColorForSport } from '@/ui/theme';
import { getServerTime } from '@/utils/server_time';
import { counted, upperFirst } from '@/utils/text';
import { getTimeInTimezone } from '@/utils/time_zones';
import { MANY_PLACES } from '../cards/matchmaking_league_card';

/**
 * In milliseconds, so the times it divides must be in milliseconds too.
 */
const DAY = 24 * 60 * 60 * 1000;

/**
 * Draft and activity are optional because the store may not hold them yet.
 */
interface Facts {
  lobby: ListedLobby;
  draftStart?: number | null;
  activity?: LobbyActivity;
}

interface Figure {
  title: string;
  subtitle: string;
  icon: keyof typeof matchmakingImages;
}

/**
 * Being a Record over Highlight, the table fails to compile if a highlight has no entry.
 */
const FIGURES: Record<Highlight, (facts: Facts) => Figure> = {
  teams: ({ lobby: { sport, current_players: count = 0, max_players: places = 0 } }) => ({
    title: places < MANY_PLACES ? `${count} of ${places}` : `${count}`,
    subtitle: `${upperFirst(getTeamType(sport))}s`,
    icon: 'teams_icon',
  }),
  // The brackets keep "Draft" from being read as format letters. A missing, null or zero start
  // counts as undecided and leaves the subtitle empty.
  draft: ({ draftStart }) => ({
    title: draftStart ? getTimeInTimezone(draftStart).format('[Draft] M/DD') : 'Draft TBD',
    subtitle: draftStart ? getTimeInTimezone(draftStart).format('hh:mm A z') : '',
    icon: 'time_icon',
  }),
  // A commitment of 25 gives "$25" and "Buy in"; zero or none gives "Just for fun" and "No buy
  // in".
  commitment: ({ lobby: { commitment } }) => ({
    title: commitment ? `$${commitment}` : 'Just for fun',
    subtitle: commitment ? 'Buy in' : 'No buy in',
    icon: 'money_icon',
  }),
  // Only full days count: 36 hours are 1.5 days, so the subtitle says "1-Day Activity". The
  // default `{}` lets the entry be read before any activity is loaded, which gives 0 contests and
  // 0 days.
  activity: ({ activity: { since, totals } = {} }) => ({
    title: counted(totals?.contests_entered ?? 0, 'contest'),
    subtitle: `${since ? Math.floor((getServerTime() - since) / DAY) : 0}-Day Activity`,
    icon: 'money_icon',
  }),
};

/** What decides first whether a league is one to join. */
export function LobbyFigures({ lobby }: { lobby: ListedLobby }) {
  const styles = themed.useThemedStyles();
  const { lobby_id: lobbyId, sport } = lobby;
  // Selects the start time alone, so other changes to the draft do not redraw the row.
  const draftStart = useAppSelector((state) => getLeagueDraft(state, lobbyId)?.start_time);
  const activity = useAppSelector(({ matchmaking }) => matchmaking.activityMap[lobbyId]);
  return (
    <Row style={styles.row}>
      {getHighlightsForSport(sport).map((key, index) => {
        // The dividing line is the left border of each figure but the first, so three figures have
        // two lines between them.
        const { title, subtitle, icon } = FIGURES[key]({ lobby, draftStart, activity });
        return (
          <View key={key} style={[styles.figure, index > 0 && styles.divided]}>
            <Picture
              size={24}
              source={matchmakingImages[icon]}
              tintColor={getMainColorForSport(sport)}
            />
            <AutoShrinkText style={styles.title} text={title} />
            <AppText numberOfLines={2} style={styles.subtitle}>
              {subtitle}
            </AppText>
          </View>
        );
      })}
    </Row>
  );
}

/**
 * `stretch` makes the figures equally tall, so the dividing lines run the full height even where
 * one subtitle wraps.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: { alignItems: 'stretch' },
  figure: { flex: 1, alignItems: 'center', gap: 4, paddingHorizontal: 6 },
  divided: { borderLeftWidth: 1, borderLeftColor: theme.gray600 },
  title: { ...Fonts.Styles.Body2Bold, marginTop: 4, color: theme.primaryText },
  subtitle: {
    ...Fonts.Styles.Body3,
    minHeight: 16,
    textAlign: 'center',
    color: theme.secondaryText,
  },
}));
