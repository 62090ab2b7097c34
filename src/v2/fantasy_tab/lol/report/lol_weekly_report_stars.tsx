/*
 * Shows the week's star players as a strip of narrow cards. Points, games and roster come with the
 * report's entry, while name and team are looked up in the store through `useStarter`, which also
 * settles the position. From top to bottom a card has the player on a gradient in his position's
 * colour, the texts, and up to two champions.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';
import { getLolPositionIcon } from '@/assets/catalogues/lol_scoring';
import { KEYS, localize } from '@/core/localisation';
import type { LolStarEntry, LolWeeklyReport } from '@/rules/reports';
import { AvatarChampion } from '@/ui/avatars';
import { Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { PlayerImage, TeamLogo } from '@/ui/player_image';
import { getColorForPosition } from '@/ui/positions';
import { FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { ReportSection, ReportText } from '../../reports/report_parts';
import { formatScore } from '../../reports/report_record';
import { CardStrip, OwnerLine, useStarter } from './starter_parts';

interface LolWeeklyReportStarsProps {
  stars?: LolStarEntry[];
  sport: string;
  rosterUserMap: LolWeeklyReport['roster_user_map'];
}

/** The week's best players, and the champions that they have played. */
export function LolWeeklyReportStars({ stars, ...props }: LolWeeklyReportStarsProps) {
  // A missing list and an empty one both end here, so that no heading stands above an empty strip.
  // Below, roster and player together make the key, which stays unique when two rosters share a
  // player.
  if (!stars?.length) return null;
  return (
    <ReportSection title={localize(KEYS.weeklyReport.bestOfWeek.header).toUpperCase()}>
      <CardStrip>
        {stars.map((star) => (
          <StarCard {...props} key={`${star.roster_id} ${star.player_id}`} star={star} />
        ))}
      </CardStrip>
    </ReportSection>
  );
}

type StarCardProps = Omit<LolWeeklyReportStarsProps, 'stars'> & { star: LolStarEntry };

function StarCard({ star, sport, rosterUserMap }: StarCardProps) {
  const styles = themed.useThemedStyles();
  const { backgroundCard } = useAppTheme();
  // The position may be an empty string. If it has no colour, the gradient runs from the card's
  // own colour to the same colour and looks like a plain surface.
  const { team, username, position } = useStarter(sport, star);
  // The cut comes before the filter: only the first two games count, and a game without a champion
  // is not replaced by the third. Games with 12, none and 40 give just 12. The avatars have their
  // index as key, because both games may have the same champion.
  const champions = (star.games ?? []).slice(0, 2).flatMap(({ hero_id }) => hero_id ?? []);
  return (
    <View style={styles.card}>
      <LinearGradient
        colors={[getColorForPosition(position) ?? backgroundCard, backgroundCard]}
        style={styles.top}
      >
        <Picture
          size={18}
          source={getLolPositionIcon(position)}
          style={styles.role}
          tintColor="#fff"
        />
        <TeamLogo sport={sport} style={styles.logo} team={team} useInitials={false} />
        <PlayerImage
          sport={sport}
          team={team}
          backgroundColor="transparent"
          hideTeamLogo
          noBorderRadius
          playerId={star.player_id}
          usePhoto
          width={50}
        />
      </LinearGradient>
      <FixedTextSize>
        <View style={styles.texts}>
          <ReportText look="strong">{username}</ReportText>
          <OwnerLine name={rosterUserMap?.[star.roster_id]?.display_name} />
          <ReportText look="name" style={styles.points}>
            {formatScore(star.points)}
          </ReportText>
        </View>
      </FixedTextSize>
      <Row>
        {champions.map((id, index) => (
          <AvatarChampion championId={id} key={index} noBorderRadius sport={sport} width={45} />
        ))}
      </Row>
    </View>
  );
}

/**
 * Two champions of 45 fill the width of 90 exactly. They have no rounding of their own: the card's
 * `overflow: 'hidden'` cuts them and the gradient to its corners. The texts take at least 66, and
 * the automatic margin pushes the points to the bottom, so that they line up across cards with
 * shorter texts.
 */
const themed = createThemedStyleSheet((theme) => ({
  card: { width: 90, borderRadius: 12, overflow: 'hidden', backgroundColor: theme.backgroundCard },
  top: { height: 70, alignItems: 'flex-start', justifyContent: 'flex-end', paddingLeft: 4 },
  role: { position: 'absolute', top: 5, left: 5 },
  logo: { position: 'absolute', top: 6, right: 2, width: 50, height: 50 },
  texts: { minHeight: 66, gap: 2, padding: 6 },
  points: { marginTop: 'auto', textAlign: 'right' },
}));
