/*
 * Lists the tutorial videos as rows and opens the one that is pressed. The rows and their order
 * come from TUTORIAL_VIDEOS, where the name does three jobs: it is the row's key, it finds the
 * thumbnail, and getTutorialVideoUrl turns it into an address. A press hands that address and the
 * title to VideoScreen, which therefore needs to know nothing of the list.
 */
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { videoThumbnails } from '@/assets/catalogues/tutorials';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { Touchable } from '@/ui/buttons';
import { READING_COLUMN } from '@/ui/hooks';
import { Picture } from '@/ui/images';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { PlayBadge } from './play_badge';
import { getTutorialVideoUrl, TUTORIAL_VIDEOS } from './tutorial_videos';

/** The videos that explain the games. */
export function FantasyTutorialsModal() {
  const styles = themed.useThemedStyles();
  const { backgroundCard } = useAppTheme();
  const navigation = useAppNavigation();
  // Added as padding inside the scrolled content, so the last row can be moved clear of the bottom
  // safe area while the list still runs to the edge.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.screen}>
      <DefaultHeader.Component
        leftContent={<DefaultHeader.CloseButton navigation={navigation} />}
        title="How to Play"
      />
      <ScrollView
        contentContainerStyle={{ ...READING_COLUMN, paddingBottom: bottom }}
        keyboardShouldPersistTaps="handled"
      >
        {TUTORIAL_VIDEOS.map(({ name, title, copy }) => (
          <Touchable
            key={name}
            onPress={() =>
              navigation.navigate('VideoScreen', { title, videoUrl: getTutorialVideoUrl(name) })
            }
            style={styles.row}
            underlayColor={backgroundCard}
          >
            <View>
              <Picture size={48} source={videoThumbnails[name]} />
              <PlayBadge size={20} style={styles.play} />
            </View>
            <View style={styles.texts}>
              <AppText style={styles.title}>{title}</AppText>
              <AppText style={styles.copy}>{copy}</AppText>
            </View>
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The negative offsets let the badge hang 4 over the lower right corner of its picture. The texts
 * take the width that the picture and the gap leave, so long copy wraps instead of widening the
 * row.
 */
const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundBase },
  row: {
    minHeight: 80,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingInline: 16,
    paddingBlock: 6,
  },
  play: { right: -4, bottom: -4 },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  title: { ...Fonts.Styles.Body1Bold, color: theme.white },
  copy: { ...Fonts.Styles.Body3, lineHeight: 17, color: theme.secondaryText },
}));
