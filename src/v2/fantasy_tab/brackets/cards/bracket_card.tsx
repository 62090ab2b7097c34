import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { openGlobalModal } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import { CHAMPIONSHIP_ID, findBracketWinner, findPickedTeam, judgePick } from '@/rules/brackets';
import { setHasSeenBracketImportTooltip, setHasSeenBracketTooltip } from '@/state/native_popup';
import { Touchable } from '@/ui/buttons';
import { RetryNotice } from '@/ui/feedback';
import { Icon } from '@/ui/icons';
import { Center } from '@/ui/layout';
import { Pulse } from '@/ui/motion';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { SchoolLogo } from '../drawing/school_logo';
import { useEntryName } from '../entry_name';
import { PicksLoader } from '../picks_loader';
import {
  getSchoolColor,
  useArePicksLocked,
  useBracket,
  useHasTournamentStarted,
  useSchools,
} from '../use_bracket';
import { useTournamentLoad } from '../use_tournament_load';
import { BracketMiniature } from './bracket_miniature';
import { CARD_HEIGHT } from './draw_card';

interface BracketCardProps {
  leagueId: string;
  /** Without one, the tournament shows without anybody's picks, and nothing opens. */
  rosterId?: number;
  containerWidth: number;
  /** Of a game. */
  matchupContainerWidth?: number;
  /** Of the lines and the games' frames. */
  borderColor?: string;
  /** Says once that a press opens it. */
  showTutorial?: boolean;
  /** Offers to fetch the picks from another pool. */
  showImport?: boolean;
  disabled?: boolean;
}

const GAMES = 63;
const CHAMPION_SIZE = 24;

/** An entry's whole bracket in small. */
export function BracketCard(props: BracketCardProps) {
  const { leagueId, rosterId, containerWidth: width, disabled } = props;
  const styles = themed.useThemedStyles();
  const { gray500 } = useAppTheme();
  const { borderColor = gray500 } = props;
  const { tournament, picks, season, isOwn } = useBracket(leagueId, rosterId);
  const schools = useSchools();
  const isLocked = useArePicksLocked(leagueId);
  const hasStarted = useHasTournamentStarted(leagueId);
  const name = useEntryName(leagueId, rosterId);
  const hasSeenBracketTooltip = useAppSelector(
    ({ nativePopup }) => nativePopup.hasSeenBracketTooltip,
  );
  const hasOtherPools = useAppSelector(
    ({ league }) => (league.numberOfLeaguesForSeason.cbb?.[season] ?? 0) > 1,
  );
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();

  const picked = Object.keys(picks).length;
  const colorOf = (team: string | undefined) => getSchoolColor(schools[team ?? '']);
  const load = useTournamentLoad(season);
  const openBracket = () => {
    if (rosterId === undefined) return;
    if (!hasSeenBracketTooltip) dispatch(setHasSeenBracketTooltip());
    navigate('BracketDetailModal', { leagueId, rosterId });
  };
  const drawing = (
    <View aria-hidden>
      <BracketMiniature
        colorOf={colorOf}
        gameWidth={props.matchupContainerWidth}
        lineColor={borderColor}
        picks={picks}
        tournament={tournament}
        width={width}
      />
      <Champion borderColor={borderColor} colorOf={colorOf} picks={picks} tournament={tournament} />
    </View>
  );
  const canOpen = rosterId !== undefined && !disabled;
  const isFillingIn = !isLocked && rosterId !== undefined;
  const canImport = !hasStarted && rosterId !== undefined;

  const content =
    load.loading || load.hasFailed ? (
      <Center style={{ height: CARD_HEIGHT }}>
        {load.loading ? (
          <ActivityIndicator accessibilityLabel="Loading the bracket" />
        ) : (
          <RetryNotice onPress={load.retry} text="The bracket didn’t load. Try again" />
        )}
      </Center>
    ) : (
      <>
        {drawing}
        {canOpen && (
          <Touchable
            accessibilityLabel={`Open ${name}`}
            onPress={openBracket}
            style={StyleSheet.absoluteFill}
          />
        )}
        {isFillingIn && picked > 0 && picked < GAMES && <UnderWay />}
        {isFillingIn && canOpen && !hasSeenBracketTooltip && props.showTutorial && <OpenHint />}
        {canImport && hasOtherPools && hasSeenBracketTooltip && props.showImport && (
          <View style={styles.import}>
            <ImportHint />
            <Touchable
              accessibilityLabel="Import bracket from another pool"
              onPress={() =>
                openGlobalModal({
                  modal: 'bracket_import',
                  modalParams: { leagueId, rosterId, sport: 'cbb', seasonType: 'post', season },
                })
              }
              style={styles.importButton}
            >
              <Center style={styles.importCircle}>
                <Icon name="download" size={18} />
              </Center>
            </Touchable>
          </View>
        )}
      </>
    );

  return (
    <View style={{ width, height: CARD_HEIGHT }}>
      {isOwn && rosterId !== undefined ? (
        <PicksLoader
          areHeld={picked > 0}
          height={CARD_HEIGHT}
          leagueId={leagueId}
          rosterId={rosterId}
        >
          {content}
        </PicksLoader>
      ) : (
        content
      )}
    </View>
  );
}

type ChampionProps = Pick<ReturnType<typeof useBracket>, 'tournament' | 'picks'> & {
  borderColor: string;
  colorOf: (team: string | undefined) => string;
};

/** Whom the entry expects to win it all. */
function Champion({ tournament, picks, borderColor, colorOf }: ChampionProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const pick = picks[CHAMPIONSHIP_ID];
  const team = pick && findPickedTeam(pick, tournament);
  if (!team) return null;
  const hasScored = judgePick(CHAMPIONSHIP_ID, pick, tournament) === 'right';
  const hasFailed = !hasScored && !!findBracketWinner(CHAMPIONSHIP_ID, tournament);
  return (
    <View
      style={[
        styles.champion,
        { borderColor: hasScored ? theme.primaryText : borderColor },
        hasFailed && styles.faded,
      ]}
    >
      <SchoolLogo color={colorOf(team)} size={CHAMPION_SIZE} team={team} />
      {tournament.eliminated[team] !== undefined && (
        <Icon color={theme.red} name="close" size={CHAMPION_SIZE} style={styles.out} />
      )}
    </View>
  );
}

/** A pencil at work, while the bracket is neither empty nor full. */
function UnderWay() {
  const styles = themed.useThemedStyles();
  const { yellow } = useAppTheme();
  return (
    <View style={styles.underWay}>
      <Pulse duration={900} from={0.25} to={1}>
        <Icon color={yellow} name="pencil" size={32} />
      </Pulse>
    </View>
  );
}

function OpenHint() {
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.openHint}>
      <Pulse duration={700} from={0.5} to={1}>
        <Icon name="hand-left" size={64} />
      </Pulse>
      <View style={styles.tipUp} />
      <View style={styles.openBubble}>
        <Center style={styles.openIcon}>
          <Icon name="create" size={14} />
        </Center>
        <AppText style={styles.openText}>Tap anywhere to fill out your bracket</AppText>
      </View>
    </View>
  );
}

/** Says once what the button under it is for. */
function ImportHint() {
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const isSeen = useAppSelector(({ nativePopup }) => nativePopup.hasSeenBracketImportTooltip);
  const [isShown, setShown] = useState(!isSeen);
  const hide = () => {
    setShown(false);
    setTimeout(() => dispatch(setHasSeenBracketImportTooltip()));
  };
  if (!isShown) return null;
  return (
    <>
      <View style={styles.importBubble}>
        <AppText style={styles.importText}>
          <AppText style={styles.importStrong}>Import bracket</AppText>
          {' from another pool'}
        </AppText>
        <Touchable hitSlop={6} onPress={hide} style={styles.ok}>
          <AppText style={styles.okText}>OK</AppText>
        </Touchable>
      </View>
      <View style={styles.tipDown} />
    </>
  );
}

const TIP = { width: 14, height: 14, transform: [{ rotate: '45deg' }] } as const;

const themed = createThemedStyleSheet((theme) => ({
  champion: {
    position: 'absolute',
    alignSelf: 'center',
    top: CARD_HEIGHT / 2 - CHAMPION_SIZE - 18,
    borderRadius: CHAMPION_SIZE / 2 + 2,
    borderWidth: 2,
  },
  faded: { opacity: 0.5 },
  out: { position: 'absolute' },
  underWay: {
    position: 'absolute',
    alignSelf: 'center',
    top: CARD_HEIGHT / 2 + 16,
    pointerEvents: 'none',
  },
  openHint: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: CARD_HEIGHT / 2 - 60,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  tipUp: { ...TIP, marginTop: 6, marginBottom: -8, backgroundColor: theme.gray600 },
  openBubble: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: theme.gray600,
  },
  openIcon: { width: 24, height: 24, borderRadius: 12, backgroundColor: '#ff7a5a' },
  openText: { ...Fonts.Styles.Body3Bold, color: theme.primaryText },
  import: { position: 'absolute', alignSelf: 'center', bottom: 0, alignItems: 'center' },
  importButton: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  importCircle: { width: 32, height: 32, borderRadius: 16, backgroundColor: '#3b3535' },
  importBubble: {
    width: 230,
    height: 70,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: theme.yellow,
  },
  importText: { ...Fonts.Styles.Body2, flex: 1, color: theme.dark },
  importStrong: { fontFamily: Fonts.POPPINS_EXTRABOLD, color: theme.dark },
  ok: {
    minWidth: 48,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.white,
  },
  okText: { ...Fonts.Styles.ButtonSmall, color: theme.dark },
  tipDown: { ...TIP, marginTop: -8, backgroundColor: theme.yellow },
}));
