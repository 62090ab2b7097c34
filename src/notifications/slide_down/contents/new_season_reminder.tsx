/*
 * Invites the user to create a league in the sport named by the payload. A table row for that
 * sport is laid over common defaults to give the texts, pictures, colours and the screen to open,
 * and the store supplies the season. Accepting opens the league creation, while declining stores a
 * time until which the promotion is to stay quiet; both count an event and then close the notice.
 */
import { type ImageStyle, StyleSheet, type TextStyle } from 'react-native';
import { noticeImages } from '@/assets/catalogues/notices';
import { isLeagueOfLegends } from '@/constants/sports';
import { AnalyticsTracker } from '@/core/analytics';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { setLastSeenNewSeasonPromo } from '@/state/native_popup';
import { Picture, type PictureSource } from '@/ui/images';
import { Fonts } from '@/ui/theme';
import { getNow } from '@/utils/dates';
import {
  Backdrop,
  Buttons,
  CornerPicture,
  DeclineButton,
  FilledButton,
  Inset,
  NAVY,
  NoticeText,
  NoticeTitle,
  WHITE,
} from '../notice_parts';
import type { NoticeProps } from '../notice_types';
import { canCreateLeagues, type FirstStep, openLeagueCreation } from './league_creation';

/**
 * The optional fields may be absent after merging; the others must have a value in `ANY_SPORT`,
 * since the sports' rows are partial.
 */
interface Layout {
  /**
   * Without a title the heading is left out altogether.
   */
  title?: string;
  description: string;
  /** The season stands before the description. */
  namesSeason?: boolean;
  /**
   * Full label, replaced by 'CREATE' on a small screen.
   */
  button: string;
  screen: FirstStep;
  /** The screen knows its sport by itself. */
  takesNoLeague?: boolean;
  /**
   * For the title, the description and the decline button; the filled button goes by
   * `buttonColors`.
   */
  color: string;
  backdrop?: PictureSource;
  logo?: PictureSource;
  corner?: { source: PictureSource; style?: ImageStyle };
  titleStyle?: TextStyle;
  descriptionStyle?: TextStyle;
  /**
   * Spread onto the filled button as props, so leaving it out keeps that button's own defaults.
   */
  buttonColors?: { fill: string; color: string };
}

/**
 * Serves as it stands for a sport without a row, so it must remain a complete `Layout`.
 */
const ANY_SPORT: Layout = {
  title: 'Play in a fantasy league',
  description: 'Create a league now!',
  button: 'CREATE LEAGUE',
  screen: 'CreateLeagueNameScreen',
  color: NAVY,
};

/**
 * Keyed by sport, except that `lol` is picked through `isLeagueOfLegends`. The `title: undefined`
 * under `nba` is needed: a spread copies an undefined property too, which removes the default
 * title, whereas omitting the line would bring 'Play in a fantasy league' back.
 */
const LAYOUTS: Record<string, Partial<Layout>> = {
  nfl: {
    description: 'Fantasy Football is open now!',
    namesSeason: true,
    screen: 'CreateFootballLeagueScreen',
    takesNoLeague: true,
    corner: { source: noticeImages.football },
    descriptionStyle: { marginRight: 72 },
  },
  nba: {
    title: undefined,
    description:
      "Create a basketball league and try Tavolen's new scoring format. Easy to play. Free. Fun!",
    backdrop: noticeImages.basketball_court,
    logo: noticeImages.basketball_logo,
    descriptionStyle: { fontFamily: Fonts.INTER_BOLD, fontSize: 12, lineHeight: 17 },
  },
  cbb: {
    title: 'Set up NCAAB bracket!',
    description:
      'March is just around the corner. Create your NCAA Tournament pool today. Let your pool admin know!',
    button: 'CREATE POOL',
    corner: { source: noticeImages.bracket, style: { opacity: 0.5 } },
    descriptionStyle: { marginRight: 72 },
  },
  lol: {
    title: 'Play Razerez AdA',
    description: "It's not too late to join.\nDraft today!",
    screen: 'CreateLolIntroScreen',
    color: WHITE,
    backdrop: noticeImages.lol,
    titleStyle: { fontSize: 24, lineHeight: 30 },
    descriptionStyle: { fontFamily: Fonts.INTER_REGULAR, fontSize: 18, lineHeight: 24 },
    buttonColors: { fill: '#00bbff', color: NAVY },
  },
};

const QUIET_MONTHS = 6;

/** Invites the user to create a league in a sport whose new season is open. */
export function NewSeasonReminder({ payload, onClose }: NoticeProps<'new_season_reminder'>) {
  const { sport } = payload;
  const dispatch = useAppDispatch();
  const season = useAppSelector((state) => state.sportInfo[sport]?.league_create_season ?? '');
  const isSmallScreen = useAppSelector((state) => state.device.isSmallScreen);
  // The later spread wins field by field. For 'nfl' the title and button stay the defaults while
  // the description becomes 'Fantasy Football is open now!'. A sport without a row spreads
  // undefined, which adds nothing.
  const layout = { ...ANY_SPORT, ...LAYOUTS[isLeagueOfLegends(sport) ? 'lol' : sport] };
  const { color } = layout;
  // Common start of the event names: 'nfl' gives 'create_league_prompt_nfl_slider', to which
  // `_cancel` or `_pressed` is added here and `_completed` in `openLeagueCreation`.
  const event = `create_league_prompt_${sport}_slider`;

  const decline = () => {
    // Calendar months, not a fixed number of days: a refusal on 10 January lasts until 10 July.
    // `valueOf` makes it a plain number for the action.
    const until = getNow().add(QUIET_MONTHS, 'month').valueOf();
    dispatch(setLastSeenNewSeasonPromo(sport, season, '', until));
    AnalyticsTracker.trackEventName(`${event}_cancel`);
    onClose();
  };
  // The payload goes along as screen parameters unless the layout has `takesNoLeague`; the screen
  // then receives just the callback that counts a completed creation.
  const create = () => {
    openLeagueCreation(layout.screen, event, layout.takesNoLeague ? undefined : payload);
    AnalyticsTracker.trackEventName(`${event}_pressed`);
    onClose();
  };

  // The create button appears only where the creation stack is declared; otherwise the user can do
  // no more than decline.
  return (
    <Inset>
      <Backdrop picture={layout.backdrop} />
      <CornerPicture {...layout.corner} />
      <Picture source={layout.logo} style={styles.logo} />
      {!!layout.title && (
        <NoticeTitle color={color} style={layout.titleStyle}>
          {layout.title}
        </NoticeTitle>
      )}
      <NoticeText color={color} style={layout.descriptionStyle}>
        {layout.namesSeason ? `${season} ${layout.description}` : layout.description}
      </NoticeText>
      <Buttons>
        <DeclineButton color={color} onPress={decline} text="DON'T SHOW AGAIN" />
        {canCreateLeagues() && (
          <FilledButton
            {...layout.buttonColors}
            onPress={create}
            text={isSmallScreen ? 'CREATE' : layout.button}
          />
        )}
      </Buttons>
    </Inset>
  );
}

const styles = StyleSheet.create({ logo: { marginBottom: 8 } });
