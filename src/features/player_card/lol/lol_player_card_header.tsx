/*
 * Builds the head of a player's card as layers: a faint champion, a faint team logo, the photo,
 * the texts, and the bar with the actions. Averages and champion are read from the store for the
 * displayed season, so both change with it. Photo and texts share one animated opacity, while the
 * bar and the close button stay fully visible. Whatever the header doesn't use itself travels on
 * in `card` to the actions.
 */
import { Animated, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { getPlayerPositionFullText } from '@/rules/players';
import { getAverageStatsOrDefault } from '@/state/player';
import { getChampionsPlayerMapFromScore } from '@/state/score';
import { CloseIconButton } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { getHeroUrl, Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { PlayerImage, TeamLogo } from '@/ui/player_image';
import { AppText, AutoShrinkText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { PlayerCardActions } from '../actions/player_card_actions';
import type { CardValues } from '../card_values';
import { LolPlayerCardHeaderBar } from './lol_player_card_header_bar';
import { useLolPlayer } from './use_lol_player';

/** Stands behind whoever hasn't played yet. */
const USUAL_CHAMPION = 'Teemo';

const { kills, deaths, assists } = KEYS.league.lol.scoring;
/**
 * Pairs each label with the field of the statistics that it stands for, in display order. `as
 * const` keeps the field names as literal types for the lookup `stats[key]`. A value of 0 is
 * printed as a dash there, just like a missing one.
 */
const CELLS = [
  [kills, 'kill'],
  [deaths, 'death'],
  [assists, 'assist'],
] as const;

/**
 * Left out, `opacity` puts undefined into the styles, and photo and texts are simply opaque.
 */
interface LolPlayerCardHeaderProps extends CardValues {
  onClose: () => void;
  /**
   * Only handed through to the card's actions; the header itself shows no errors.
   */
  onErrors?: (errors: string[]) => void;
  /** Of his photo and his figures, which fade while the card is scrolled. */
  opacity?: Animated.Value;
}

/** A League of Legends player before the champion that he plays most, and his season's figures. */
export function LolPlayerCardHeader({
  onClose,
  onErrors,
  opacity,
  ...card
}: LolPlayerCardHeaderProps) {
  // `card` is everything but the header's own three props, so it can be spread whole into
  // `PlayerCardActions`.
  const { player, playerId, sport, team, teamData, owner, leagueId, displaySeason: season } = card;
  const styles = themed.useThemedStyles();
  const { primaryText } = useAppTheme();
  // The result isn't used here; the hook is called for what it does besides, and the figures below
  // are read from the store.
  useLolPlayer({ sport, playerId, team });
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  const { stats } = useAppSelector((state) =>
    getAverageStatsOrDefault(state, { sport, playerId, season }),
  );
  // Returns the name and not the map, so a change elsewhere in the map gives an equal string.
  const champion = useAppSelector((state) => {
    const { seasonPlayerChampionMap } = getChampionsPlayerMapFromScore(state, { sport, season });
    // Takes the first key without sorting, so the map has to list a player's most played champion
    // first. `Object.keys` keeps insertion order for names, but keys that look like whole numbers
    // would come first, in ascending order. A player without an entry gets an empty object, hence
    // undefined, and then the usual champion.
    return Object.keys(seasonPlayerChampionMap[playerId] ?? {})[0] ?? USUAL_CHAMPION;
  });
  // Printed only together with a rank: `MID` and 3 give `MID #3`. Without a rank the line is empty
  // but keeps its height of 18, so the name below doesn't jump when the figures arrive.
  const role = getPlayerPositionFullText(player.position, player.fantasy_positions).toUpperCase();
  // Also the `key` of its label, so another name is fitted afresh.
  const name = (player.metadata?.username ?? '').toUpperCase();

  return (
    <View style={styles.header}>
      <Picture contentFit="contain" source={getHeroUrl(champion)} style={styles.splash} />
      <TeamLogo sport={sport} style={styles.logo} team={team} useInitials={false} />
      <Animated.View style={[styles.photo, { opacity }]}>
        <PlayerImage
          playerId={playerId}
          sport={sport}
          team={team}
          backgroundColor="transparent"
          height={121}
          hideTeamLogo
          highRes
          noBorderRadius
          usePhoto
          width={isSmallScreen ? 120 : 146}
        />
      </Animated.View>
      <Animated.View style={[styles.texts, isSmallScreen && styles.closer, { opacity }]}>
        <FixedTextSize>
          <View>
            <Row style={styles.owner}>
              {owner && <Icon color={primaryText} name="arrow-forward" size={14} />}
              {!!leagueId && (
                <AppText numberOfLines={1} style={styles.ownerName}>
                  {owner?.display_name ?? localize(KEYS.common.freeAgent)}
                </AppText>
              )}
            </Row>
            <AppText numberOfLines={1} style={styles.rank}>
              {stats.pos_rank_std ? `${role} #${stats.pos_rank_std}` : ''}
            </AppText>
            <AutoShrinkText key={name} role="heading" style={styles.name} text={name} />
            <Row style={styles.cells}>
              {CELLS.map(([label, key]) => (
                <View accessible key={key} style={styles.cell}>
                  <AppText numberOfLines={1} style={styles.label}>
                    {localize(label).toUpperCase()}
                  </AppText>
                  <AppText style={styles.value}>{stats[key] || '-'}</AppText>
                </View>
              ))}
            </Row>
          </View>
        </FixedTextSize>
      </Animated.View>
      <View style={styles.bar}>
        <LolPlayerCardHeaderBar player={player} sport={sport} teamName={teamData?.name}>
          <PlayerCardActions {...card} onErrors={onErrors} />
        </LolPlayerCardHeaderBar>
      </View>
      <CloseIconButton color={primaryText} onPress={onClose} size={22} style={styles.close} />
    </View>
  );
}

/**
 * Spread into every text style of the header, because these texts lie over the splash and the
 * logo, whose colours vary.
 */
const SHADOW = {
  textShadowColor: 'rgba(0, 0, 0, 0.5)',
  textShadowOffset: { width: 0, height: 1 },
  textShadowRadius: 2,
};

/**
 * The photo stands on the bar, which is 40 high: its `bottom` is 40, and with a height of 121 it
 * starts 37 below the top. Splash and logo are larger than the header and rely on `overflow:
 * 'hidden'`. On a screen 390 wide the texts start at about 168, just past the photo's right edge
 * at 158; small screens have a narrower photo and a smaller `left`. The owner's right margin
 * leaves room for the close button.
 */
const themed = createThemedStyleSheet((theme) => ({
  header: { height: 198, overflow: 'hidden', backgroundColor: theme.backgroundBase },
  splash: { position: 'absolute', left: 0, right: 0, top: 0, aspectRatio: 1, opacity: 0.3 },
  logo: { position: 'absolute', top: 77, left: -32, width: 200, height: 200, opacity: 0.3 },
  photo: { position: 'absolute', left: 12, bottom: 40 },
  texts: { position: 'absolute', top: 16, left: '43%', right: 12 },
  closer: { left: '40%' },
  owner: { height: 30, gap: 4, alignItems: 'flex-end', marginRight: 32 },
  ownerName: { ...Fonts.Styles.Body2, ...SHADOW, flexShrink: 1, color: theme.primaryText },
  rank: {
    ...Fonts.Styles.Body3Bold,
    ...SHADOW,
    height: 18,
    lineHeight: 18,
    color: theme.primaryText,
  },
  name: {
    fontFamily: Fonts.INTER_BLACK,
    fontSize: 20,
    lineHeight: 26,
    ...SHADOW,
    color: theme.primaryText,
  },
  cells: { marginTop: 4 },
  cell: { flex: 1 },
  label: { ...Fonts.Styles.Caption1, ...SHADOW, letterSpacing: 0.25, color: theme.secondaryText },
  value: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 20,
    lineHeight: 25,
    ...SHADOW,
    color: theme.primaryText,
  },
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  close: { position: 'absolute', top: 0, right: 0 },
}));
