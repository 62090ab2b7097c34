import { StyleSheet, View } from 'react-native';
import type { Catalogue } from '@/assets';
import { allFaces, face, faceInCostume } from '@/assets/art/faces';
import { auctionImages } from '@/assets/catalogues/auction';
import { avatarParts } from '@/assets/catalogues/avatar_parts';
import { basketballImages } from '@/assets/catalogues/basketball';
import { channelImages, channelSportImages } from '@/assets/catalogues/channels';
import { floatieImages } from '@/assets/catalogues/floaties';
import { AppImages } from '@/assets/catalogues/general';
import { interestImages, selectedInterestImages } from '@/assets/catalogues/interests';
import { draftTypeImages, leagueKindImages } from '@/assets/catalogues/league_choices';
import { leagueListImages } from '@/assets/catalogues/league_list';
import { leagueMenuImages } from '@/assets/catalogues/league_menu';
import { leagueSettingsImages } from '@/assets/catalogues/league_settings';
import { themedLeagueSettingsImages } from '@/assets/catalogues/league_settings_themed';
import { leagueTypeImages } from '@/assets/catalogues/league_types';
import { lolImages } from '@/assets/catalogues/lol';
import { lolPromotionImages } from '@/assets/catalogues/lol_promotion';
import { lolScoringImages } from '@/assets/catalogues/lol_scoring';
import { mascotRevealImages } from '@/assets/catalogues/mascot_reveal';
import { mascotShopImages } from '@/assets/catalogues/mascot_shop';
import { matchmakingImages } from '@/assets/catalogues/matchmaking';
import { picksImages } from '@/assets/catalogues/picks';
import { playerActionImages } from '@/assets/catalogues/player_actions';
import { stickerImages } from '@/assets/catalogues/stickers';
import { trophyBackgrounds, trophyImages } from '@/assets/catalogues/trophies';
import { tutorialImages, videoStills, videoThumbnails } from '@/assets/catalogues/tutorials';
import { voiceChatImages } from '@/assets/catalogues/voice_chat';
import { walletImages } from '@/assets/catalogues/wallet';
import { weatherImages } from '@/assets/catalogues/weather';
import { weeklyReportImages } from '@/assets/catalogues/weekly_report';
import type { Samples } from '../samples';
import { AppText } from '../text';
import { Picture } from '.';

const LARGEST = 120;

function Sheet({ catalogue }: { catalogue: Catalogue }) {
  return (
    <View style={styles.sheet}>
      {Object.entries(catalogue).map(([name, picture]) => {
        const scale = Math.min(1, LARGEST / Math.max(picture.width, picture.height));
        const isLight = /light/i.test(name);
        return (
          <View key={name} style={[styles.cell, isLight && styles.light]}>
            <Picture source={picture} style={{ width: picture.width * scale }} />
            <AppText color={isLight ? '#4a5870' : '#a3bbd3'} numberOfLines={1} style={styles.name}>
              {name}
            </AppText>
          </View>
        );
      })}
    </View>
  );
}

const reactions = Object.fromEntries([
  ...allFaces.map((name) => [name, face(name)]),
  ...(['witch', 'harvest', 'winter'] as const).flatMap((costume) =>
    allFaces.map((name) => [`${name}, ${costume}`, faceInCostume(name, costume)]),
  ),
]);

const catalogues = {
  AppImages,
  reactions,
  auctionImages,
  avatarParts,
  basketballImages,
  channelImages,
  channelSportImages,
  floatieImages,
  interestImages,
  selectedInterestImages,
  draftTypeImages,
  leagueKindImages,
  leagueListImages,
  leagueMenuImages,
  leagueSettingsImages,
  themedLeagueSettingsImages,
  leagueTypeImages,
  lolImages,
  lolPromotionImages,
  lolScoringImages,
  mascotRevealImages,
  mascotShopImages,
  matchmakingImages,
  picksImages,
  playerActionImages,
  stickerImages,
  trophyBackgrounds,
  trophyImages,
  tutorialImages,
  videoStills,
  videoThumbnails,
  voiceChatImages,
  walletImages,
  weatherImages,
  weeklyReportImages,
};

export const samples: Samples = Object.fromEntries(
  Object.entries(catalogues).map(([name, catalogue]) => [
    name,
    () => <Sheet key={name} catalogue={catalogue} />,
  ]),
);

const styles = StyleSheet.create({
  sheet: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: 4 },
  cell: { minWidth: 72, alignItems: 'center', paddingTop: 4, borderRadius: 4 },
  light: { backgroundColor: '#ffffff' },
  name: { maxWidth: 72, fontSize: 8 },
});
