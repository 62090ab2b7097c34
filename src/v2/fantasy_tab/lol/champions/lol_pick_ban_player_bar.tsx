/*
 * Shows a player in one row: the icon of his position, his team, his name and photo, and a heading
 * at the far end. All of it comes from the props, and a player may have no team or position. The
 * logo is then left out and the line above the name gets shorter.
 */
import { View } from 'react-native';
import { getLolPositionIcon } from '@/assets/catalogues/lol_scoring';
import { KEYS, localize } from '@/core/localisation';
import { getPlayerName } from '@/rules/players';
import type { Player } from '@/state/player';
import { Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { PlayerImage, TeamLogo } from '@/ui/player_image';
import { AppText, FixedTextSize, TightText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { getTextForPosition } from '@/utils/position_names';

/** Stands above the record of the player whom the choice is about. */
export function LolPickBanPlayerBar({ player, sport }: { player: Player; sport: string }) {
  const styles = themed.useThemedStyles();
  const { player_id: playerId, position, team } = player;
  // Empty parts are dropped before the join: "Mid" and "ABC" give "Mid - ABC", while a player
  // without a team gets "Mid" and no dash.
  return (
    <Row style={styles.bar}>
      <Picture size={24} source={getLolPositionIcon(position, true)} />
      {!!team && <TeamLogo sport={sport} style={styles.logo} team={team} useInitials />}
      <FixedTextSize>
        <View style={styles.texts}>
          <AppText style={styles.place}>
            {[getTextForPosition(position ?? ''), team].filter(Boolean).join(' - ')}
          </AppText>
          <TightText style={styles.name}>{getPlayerName(player)}</TightText>
        </View>
      </FixedTextSize>
      <PlayerImage
        playerId={playerId}
        sport={sport}
        hideTeamLogo
        team={team ?? undefined}
        usePhoto
        width={34}
      />
      <AppText numberOfLines={1} role="heading" style={styles.title}>
        {localize(KEYS.pickBanModal.playerInfo.header)}
      </AppText>
    </Row>
  );
}

/**
 * The automatic margin takes up the free room and so pushes the heading to the right. The texts
 * may shrink, so a long name gives way first. Their lines of 14 and 17 make 31, which fits the
 * bar's height of 40.
 */
const themed = createThemedStyleSheet((theme) => ({
  bar: { height: 40, gap: 12, paddingHorizontal: 16, backgroundColor: theme.backgroundCard },
  logo: { width: 24, height: 24 },
  texts: { flexShrink: 1 },
  place: { ...Fonts.Styles.Caption1, lineHeight: 14, color: theme.secondaryText },
  name: { ...Fonts.Styles.Body2Bold, lineHeight: 17, color: theme.primaryText },
  title: { ...Fonts.Styles.Body3, marginLeft: 'auto', color: theme.secondaryText },
}));
