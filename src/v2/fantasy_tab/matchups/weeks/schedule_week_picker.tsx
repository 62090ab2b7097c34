/*
 * Shows a sheet with the weeks of a league's season, each row with the opponent and, once the week
 * is complete, the score. The rows come from the season's calendar, so they stand before the
 * schedule arrives; the schedule is then matched to them by round number. A choice isn't handed
 * back through a prop: it is posted as a week event, which a view using the same selector type
 * picks up while its screen is focused.
 */
import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { getLegPoints } from '@/rules/matchups';
import { getPartnerWeek, getSeasonWeeks } from '@/rules/playoffs';
import { formatPoints } from '@/rules/scoring';
import { getTeamName } from '@/rules/teams';
import { getIsWeekComplete, getTeamOwner, getUserRosterId } from '@/state/league';
import { RosterOwnersAvatar } from '@/ui/avatars';
import { Touchable } from '@/ui/buttons';
import { Row } from '@/ui/layout';
import { CHOICE_HEIGHT, ChoiceList } from '@/ui/pickers';
import { closeThen, SheetCard } from '@/ui/sheets';
import { AppText, TightText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, getMainColorForSport, useAppTheme } from '@/ui/theme';
import { describePlayoffWeek } from '@/ui/weeks';
import { useLeagueValue } from '../../hooks';
import { type ScheduledMatchup, useRosterSchedule } from './use_roster_schedule';
import { postWeekSelected, type WeekSelectorType } from './week_events';

const { weekNumber, weekSelector } = KEYS.common;

interface ScheduleWeekPickerProps {
  leagueId: string;
  sport: string;
  /** Of the selector that has opened it. */
  type: WeekSelectorType;
  /**
   * The week marked in the list when the sheet opens.
   */
  selected: number;
  /** Whose opponents are listed; the user's own, unless given. */
  userId?: string | null;
  /**
   * Without it, weeks that carry a playoff description are listed but can't be chosen.
   */
  isAllowPlayoffWeeks?: boolean;
  onClose: () => void;
}

/** Asks for a week of a league's season, and tells whom a team meets in each and how it went. */
export function ScheduleWeekPicker(props: ScheduleWeekPickerProps) {
  const { leagueId, sport, type, userId, onClose } = props;
  const styles = themed.useThemedStyles();
  const league = useAppSelector((state) => state.league.leaguesMap[leagueId]);
  const height = useAppSelector((state) => state.device.height);
  // A null user falls back to the signed-in one, just as an omitted one does.
  const rosterId = useAppSelector((state) =>
    getUserRosterId(state, leagueId, userId ?? state.auth.user?.user_id),
  );
  // An undefined roster id becomes 0 in the hook, which then requests nothing, and the rows keep
  // their plain week names.
  const { schedule, hasFailed, retry } = useRosterSchedule(leagueId, rosterId);

  // Until the league is in the store, empty settings stand in for its own. The playoff description
  // serves twice: it is added to the name, and its presence marks the week as a playoff one.
  const items = getSeasonWeeks(sport, league?.settings ?? {}, league?.season).map((week) => {
    const suffix = describePlayoffWeek(week);
    return {
      value: week.value,
      name: [localize(weekNumber, { week: week.value }), suffix].filter(Boolean).join(' '),
      disable: !!suffix && !props.isAllowPlayoffWeeks,
    };
  });

  // The retry line shows only when there is no schedule at all; if a refresh fails while an older
  // one is held, the older one stays without a notice.
  return (
    <SheetCard onClose={onClose} title={localize(weekSelector.selectWeek)}>
      {hasFailed && !schedule && (
        <Touchable onPress={retry}>
          <AppText style={styles.retry}>The opponents didn’t load. Try again</AppText>
        </Touchable>
      )}
      <ChoiceList
        items={items}
        onSelect={(week) => closeThen(onClose, () => postWeekSelected(type, week))}
        renderItem={({ value, name }, isSelected) => (
          <ScheduleWeekRow
            accent={isSelected ? getMainColorForSport(sport) : undefined}
            isCurrent={value === league?.settings.leg && league.status !== 'complete'}
            leagueId={leagueId}
            matchup={schedule?.find(({ leg }) => leg.round === value)}
            name={name}
            week={value}
          />
        )}
        selectedValue={props.selected}
        style={{ maxHeight: height - 140 }}
      />
    </SheetCard>
  );
}

interface ScheduleWeekRowProps {
  leagueId: string;
  week: number;
  name: string;
  /**
   * Undefined while the schedule loads, and for a week in which the team has no leg.
   */
  matchup?: ScheduledMatchup;
  /**
   * True for the league's present leg unless the league is complete; the badge then reads NOW
   * instead of WK.
   */
  isCurrent: boolean;
  /** Only the chosen week has one. */
  accent?: string;
}

function ScheduleWeekRow({
  leagueId,
  week,
  name,
  matchup,
  isCurrent,
  accent,
}: ScheduleWeekRowProps) {
  const styles = themed.useThemedStyles();
  const { backgroundBase } = useAppTheme();
  // Undefined both without a matchup and with a leg that has no opponent. The row then shows the
  // week's name as its title instead of as the detail line.
  const opponentId = matchup?.opponentLeg?.roster_id;
  const owner = useAppSelector((state) => getTeamOwner(state, leagueId, opponentId));
  const isComplete = useAppSelector((state) => getIsWeekComplete(state, leagueId, week));
  // Stays undefined for a row that isn't chosen, so no colour is passed to the badge's texts; on
  // the accent they take the background colour.
  const ink = accent && backgroundBase;
  return (
    <Row style={styles.row}>
      <View style={[styles.badge, !!accent && { backgroundColor: accent }]}>
        <AppText color={ink} style={styles.number}>
          {week}
        </AppText>
        <AppText color={ink} style={styles.caption}>
          {isCurrent ? 'NOW' : 'WK'}
        </AppText>
      </View>
      {opponentId !== undefined && (
        <RosterOwnersAvatar avatarSize={28} leagueId={leagueId} rosterId={opponentId} />
      )}
      <View style={styles.texts}>
        <TightText style={styles.title}>
          {opponentId === undefined ? name : `vs ${getTeamName(owner, opponentId)}`}
        </TightText>
        {opponentId !== undefined && <AppText style={styles.detail}>{name}</AppText>}
      </View>
      {isComplete && matchup?.opponentLeg && <Result {...matchup} />}
    </Row>
  );
}

/**
 * Rendered only for a complete week with an opponent leg, so both point totals can be read here
 * without a check.
 */
function Result({ leg, opponentLeg }: ScheduledMatchup) {
  // One week of two decides nothing.
  const isHalf = useLeagueValue(leg.league_id, (league) => !!getPartnerWeek(league, leg.round));
  const styles = themed.useThemedStyles();
  const { salmon, secondaryText, green } = useAppTheme();
  const [own, against] = [getLegPoints(leg), getLegPoints(opponentLeg)];
  // The sign of the difference is -1, 0 or 1, and adding 1 makes it an index, so the order of the
  // pairs matters. With 101.5 against 99 the sign is 1, index 2, and the word is WIN.
  const [word, color] = [
    ['LOSS', salmon],
    ['TIE', secondaryText],
    ['WIN', green],
  ][Math.sign(own - against) + 1];
  // In a week that is half of a two-week round the word is left out, but the points still show.
  return (
    <View style={styles.result}>
      {!isHalf && (
        <AppText color={color} style={Fonts.Styles.Overline}>
          {word}
        </AppText>
      )}
      <AppText style={styles.detail}>{`${formatPoints(own)} - ${formatPoints(against)}`}</AppText>
    </View>
  );
}

/**
 * The row takes its height from the constant that the pickers module exports. Equal-width digits
 * keep the scores of different rows in line.
 */
const themed = createThemedStyleSheet((theme) => ({
  retry: { ...Fonts.Styles.Body2Bold, padding: 12, textAlign: 'center', color: theme.aqua },
  row: { height: CHOICE_HEIGHT, gap: 10, paddingHorizontal: 16 },
  badge: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.gray600,
  },
  number: { ...Fonts.Styles.Body2Bold, lineHeight: 16, color: theme.primaryText },
  caption: { ...Fonts.Styles.FootnoteBold, lineHeight: 11, color: theme.gray200 },
  texts: { flex: 1, minWidth: 0 },
  title: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  detail: { ...Fonts.Styles.Body3, color: theme.secondaryText, fontVariant: ['tabular-nums'] },
  result: { alignItems: 'flex-end' },
}));
