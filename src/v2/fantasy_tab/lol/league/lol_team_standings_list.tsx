/*
 * Draws the table of a competition's teams, added up over the given seasons. It doesn't request
 * the standings itself: a selector reads them from the store, so the rows appear once the caller's
 * load has put them there. Without rows it shows what the caller passed for that case, or else a
 * picture. The team service adds only the longer names, and the table is complete without them.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { TeamService } from '@/core/services';
import { useAppSelector } from '@/core/store';
import { getSortedAndCombinedTeamStandings } from '@/state/score';
import { Picture } from '@/ui/images';
import { Center } from '@/ui/layout';
import { PlayerImage } from '@/ui/player_image';
import { AppText, AutoShrinkText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

interface LolTeamStandingsListProps {
  sport: string;
  /** Their tables are added up. */
  seasons: readonly string[];
  /** In place of the picture that tells that there is no table. */
  ifEmpty?: ReactNode;
}

/**
 * 7 wins and 2 losses give 700 / 9, so "78%". Without any game it is '-', which avoids dividing 0
 * by 0, while 0 wins in 3 games is a true "0%".
 */
const describeShare = (wins: number, losses: number) =>
  wins + losses > 0 ? `${Math.round((100 * wins) / (wins + losses))}%` : '-';

/** The professional teams of a League of Legends competition, the best first. */
export function LolTeamStandingsList({ sport, seasons, ifEmpty }: LolTeamStandingsListProps) {
  const styles = themed.useThemedStyles();
  // The order of the rows is the selector's, and the places below are counted from it, so a change
  // of its sorting changes the places as well.
  const rows = useAppSelector((state) => getSortedAndCombinedTeamStandings(state, sport, seasons));
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  // Undefined until the service has its data; the rows then show the short name from the
  // standings.
  const teams = TeamService.Hooks.useTeamsBySport(sport).data?.teamsMap;
  // Only an empty table gives way to `ifEmpty`, so rows that are here stay visible during another
  // load. `||` lets a `false` from the caller fall through to the picture.
  if (rows.length === 0) {
    return (
      ifEmpty || (
        <Center>
          <View aria-label="No standings yet" role="img">
            <Picture size={200} source={AppImages.img_empty_score} />
          </View>
        </Center>
      )
    );
  }
  // The place is the position in the list, so two teams with equal records still get different
  // numbers. `name` serves as the row's key, picks the image and finds the longer name, so it must
  // differ between rows. Small screens keep to the short name.
  return (
    <View role="table" style={styles.table}>
      <View role="row" style={styles.row}>
        <AppText role="columnheader" style={[styles.label, styles.fill]}>
          TEAMS
        </AppText>
        {['W - L', 'PCT'].map((label) => (
          <AppText key={label} role="columnheader" style={[styles.label, styles.column]}>
            {label}
          </AppText>
        ))}
      </View>
      {rows.map(({ name = '', w, l }, index) => (
        <View key={name} role="row" style={styles.row}>
          <View role="cell" style={[styles.team, styles.fill]}>
            <AppText style={styles.place}>{index + 1}</AppText>
            <PlayerImage sport={sport} team={name} width={24} />
            <View style={styles.fill}>
              <AutoShrinkText
                style={styles.name}
                text={(!isSmallScreen && teams?.[name]?.name) || name}
              />
            </View>
          </View>
          <AppText role="cell" style={[styles.figure, styles.column]}>{`${w}-${l}`}</AppText>
          <AppText role="cell" style={[styles.figure, styles.column]}>
            {describeShare(w, l)}
          </AppText>
        </View>
      ))}
    </View>
  );
}

/**
 * The header and the rows share `fill` and `column`, which is what lines the figures up under
 * their labels. `minWidth: 0` lets a long team name shrink instead of pushing the fixed columns
 * out.
 */
const themed = createThemedStyleSheet((theme) => ({
  table: { paddingVertical: 8, borderRadius: 16, backgroundColor: theme.backgroundCard },
  row: { height: 40, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  fill: { flex: 1, minWidth: 0 },
  column: { width: 55, textAlign: 'right' },
  label: { ...Fonts.Styles.Caption1Bold, color: theme.secondaryText },
  team: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  place: {
    ...Fonts.Styles.Body3,
    width: 18,
    color: theme.secondaryText,
    fontVariant: ['tabular-nums'],
  },
  name: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  figure: { ...Fonts.Styles.Body3, color: theme.primaryText, fontVariant: ['tabular-nums'] },
}));
