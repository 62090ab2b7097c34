import type { StyleProp, ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/store';
import {
  calculatePayoutForParlay,
  getLegSport,
  getOddsForParlay,
  getSportText,
  type Parlay,
  type ParlayLeg,
} from '@/rules/picks';
import { formatMoney } from '@/rules/wallet';
import { getAllInOddsMap, getAllInPick8OddsMap, getClassicOddsMap } from '@/state/dfs';
import { Avatar, type PicturedUser } from '@/ui/avatars';
import { Touchable } from '@/ui/buttons';
import { getSportIcon, Icon } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, type Theme, useAppTheme } from '@/ui/theme';
import { ContestEntryCardFrame } from './contest_entry_card_frame';
import { openEntry } from './open_picked';
import { TicketMark } from './ticket_mark';

export const ITEM_HEADER_HEIGHT = 72;

interface ContestEntryHeaderProps {
  parlay: Parlay;
  /** In the order in which the card shows them. */
  sortedLegs: readonly ParlayLeg[];
  /** Whose it is. The user's own entries don't say so. */
  user?: PicturedUser;
  hideSportHeader?: boolean;
  hideLegStatus?: boolean;
  /** What it costs, and pays or has paid. */
  showAmountText?: boolean;
  useCondensedText?: boolean;
  disableHeaderNavigation?: boolean;
  /** The amount comes back if the entry is lost. */
  isProtectedPickPromoVisible?: boolean;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
}

interface StatusLook {
  label: string;
  getColor: (theme: Theme) => string;
  sign: string;
}

const STATUSES: Partial<Record<string, StatusLook>> = {
  won: { label: 'WON', getColor: ({ mint }) => mint, sign: '+' },
  lost: { label: 'LOST', getColor: ({ white }) => white, sign: '-' },
  canceled: { label: 'CANCELED', getColor: ({ aqua }) => aqua, sign: '' },
};

const faint = (color: string) => `${color}1A`;

function getTicketColor(theme: Theme, { status }: ParlayLeg): string {
  if (status === 'won') return theme.mint;
  return status === 'lost' ? theme.salmon : theme.gray400;
}

/** What an entry has come to: "$93", "+$55", "-$5". */
export function getResultText(parlay: Parlay, isProtected = false): string {
  const amount = formatMoney(parlay.currency_amount);
  if (parlay.status === 'lost') return isProtected ? `+${amount} Protected` : `-${amount}`;
  return (STATUSES[parlay.status]?.sign ?? '') + formatMoney(calculatePayoutForParlay(parlay));
}

/** An entry in short: its sports and picks, and what it pays or has paid. */
export function ContestEntryHeader(props: ContestEntryHeaderProps) {
  const { parlay, sortedLegs, useCondensedText, isProtectedPickPromoVisible } = props;
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const classicOddsMap = useAppSelector(getClassicOddsMap);
  const allInOddsMap = useAppSelector(getAllInOddsMap);
  const allInPick8OddsMap = useAppSelector(getAllInPick8OddsMap);
  const odds = getOddsForParlay({
    type: 'fixed',
    legs: sortedLegs,
    parlay,
    classicOddsMap,
    allInOddsMap,
    allInPick8OddsMap,
  });
  const { status, display_data: data } = parlay;
  const ground = [
    !!STATUSES[status] && { backgroundColor: faint(theme.gray300) },
    isProtectedPickPromoVisible && { backgroundColor: faint(theme.aqua) },
    !!props.backgroundColor && { backgroundColor: props.backgroundColor },
  ];

  const content = (
    <ContestEntryCardFrame.Header style={[styles.header, ground, props.style]}>
      {!!data?.entry_name && (
        <AppText numberOfLines={1} style={styles.name}>
          {data.entry_name}
        </AppText>
      )}
      {!(props.hideSportHeader && props.hideLegStatus) && (
        <Row style={styles.row}>
          {!props.hideSportHeader && <Subject {...props} />}
          {!props.hideLegStatus && <LegStatus {...props} />}
        </Row>
      )}
      <Row style={styles.row}>
        <Row style={styles.part}>
          <AppText style={styles.figure}>{`${odds.toFixed(1)}X`}</AppText>
          <AppText color={theme.gray300}>•</AppText>
          <TicketMark color={theme.white} />
          <AppText style={styles.figure}>{sortedLegs.length}</AppText>
        </Row>
        {props.hideLegStatus && <Ending status={status} />}
        {props.showAmountText && (
          <AppText numberOfLines={1} style={styles.amount}>
            {status !== 'lost' && `${formatMoney(parlay.currency_amount)} for `}
            <AppText
              color={status === 'won' ? theme.mint : theme.white}
              style={useCondensedText ? styles.figure : styles.result}
            >
              {getResultText(parlay, isProtectedPickPromoVisible)}
            </AppText>
          </AppText>
        )}
      </Row>
      {isProtectedPickPromoVisible && !STATUSES[status] && (
        <Row style={styles.part}>
          <Icon color={theme.aqua} name="shield-checkmark" size={14} />
          <AppText style={styles.protection}>
            {/* What it costs is nobody else's business. */}
            {props.showAmountText
              ? `Protected Pick: ${formatMoney(parlay.currency_amount)} back if it loses`
              : 'Protected Pick'}
          </AppText>
        </Row>
      )}
    </ContestEntryCardFrame.Header>
  );
  if (props.disableHeaderNavigation) return content;
  return <Touchable onPress={() => openEntry(parlay.parlay_id)}>{content}</Touchable>;
}

/** Whose entry it is, and on which sport. */
function Subject({ parlay, sortedLegs, user }: ContestEntryHeaderProps) {
  const styles = themed.useThemedStyles();
  const { gray300 } = useAppTheme();
  const isOwn = useAppSelector(({ auth }) => auth.user?.user_id === parlay.user_id);
  const sports = [...new Set(sortedLegs.flatMap((leg) => getLegSport(leg) ?? []))];
  const [sport] = sports.length === 1 ? sports : [];
  const icon = sport ? getSportIcon(sport) : undefined;
  return (
    <Row style={[styles.part, styles.subject]}>
      {!isOwn && user && (
        <>
          <Avatar
            avatar={user.avatar}
            displayName={user.display_name}
            leagueId={parlay.league_id ?? undefined}
            noBorder
            showHepIndicator
            userId={parlay.user_id}
            width={16}
          />
          <AppText mayEnd numberOfLines={1} style={styles.owner}>
            {user.display_name ?? ''}
          </AppText>
          <AppText color={gray300}>•</AppText>
        </>
      )}
      {icon && <Picture size={14} source={icon} tintColor={gray300} />}
      <AppText numberOfLines={1} style={styles.sport}>
        {sport ? getSportText(sport).toUpperCase() : 'MULTI SPORT'}
      </AppText>
    </Row>
  );
}

/** Nothing while the entry runs. */
function Ending({ status }: Pick<Parlay, 'status'>) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const look = STATUSES[status];
  return (
    look && (
      <AppText color={look.getColor(theme)} style={styles.status}>
        {look.label}
      </AppText>
    )
  );
}

/** How it has ended, and a ticket for each pick. */
function LegStatus({ parlay, sortedLegs }: ContestEntryHeaderProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  return (
    <Row style={[styles.tickets, styles.atEnd]}>
      <Ending status={parlay.status} />
      {sortedLegs.map((leg) => (
        <TicketMark
          color={getTicketColor(theme, leg)}
          isCanceled={leg.status === 'canceled'}
          key={leg.line_id}
          width={18}
        />
      ))}
    </Row>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  header: { justifyContent: 'center', gap: 6, minHeight: ITEM_HEADER_HEIGHT, paddingTop: 12 },
  name: { ...Fonts.Styles.Title, textAlign: 'center', color: theme.white },
  row: { justifyContent: 'space-between', gap: 12, minHeight: 20 },
  part: { gap: 6 },
  subject: { flexShrink: 1 },
  owner: { ...Fonts.Styles.Body3Bold, flexShrink: 1, color: theme.white },
  sport: { ...Fonts.Styles.Body3, flexShrink: 0, color: theme.gray300 },
  tickets: { gap: 2 },
  atEnd: { marginLeft: 'auto' },
  status: { ...Fonts.Styles.Menu, marginRight: 6 },
  figure: {
    fontFamily: Fonts.INTER_SEMIBOLD,
    fontSize: 14,
    fontVariant: ['tabular-nums'],
    color: theme.white,
  },
  protection: { ...Fonts.Styles.Body3, flexShrink: 1, color: theme.aqua },
  amount: { ...Fonts.Styles.Body2, flexShrink: 1, color: theme.white },
  result: { fontFamily: Fonts.INTER_BOLD, fontSize: 20, fontVariant: ['tabular-nums'] },
}));
