/*
 * Plays the clip whose address it is given, under a header with a title and a button that goes
 * back. Without an address only the header is drawn.
 */
import { View } from 'react-native';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { useAppWindowDimensions } from '@/ui/hooks';
import { createThemedStyleSheet } from '@/ui/theme';
import { ClipPlayer } from './clip_player';

export function VideoScreen({ title, videoUrl }: { title: string; videoUrl?: string }) {
  const styles = themed.useThemedStyles();
  const navigation = useAppNavigation();
  // Compared on each render to choose the fit: 400 by 800 covers, while 800 by 400 and a square
  // window contain.
  const { width, height } = useAppWindowDimensions();
  return (
    <View style={styles.screen}>
      <DefaultHeader.Component
        leftContent={<DefaultHeader.CircleCloseButton onPress={() => navigation.goBack()} />}
        title={title}
        titleTextStyle={styles.title}
      />
      {/* The clips are upright: covering a wide window would leave a strip of them. */}
      {!!videoUrl && <ClipPlayer address={videoUrl} fit={width < height ? 'cover' : 'contain'} />}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundBase },
  title: { maxWidth: 250 },
}));
