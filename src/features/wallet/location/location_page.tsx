import type { ReactNode } from 'react';
import { View } from 'react-native';
import { CollapsingTitleScreen } from '@/navigation';
import { Picture, type PictureSource } from '@/ui/images';
import { PageFoot } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

export interface AvailabilityParams {
  /** One pick is not offered where the user is, though others are. */
  variant?: 'unsupported-line';
  /** Runs once the user has read that all is well. */
  successCallback?: () => void;
}

interface LocationPageProps {
  title: string;
  text: ReactNode;
  picture: PictureSource;
  foot: ReactNode;
}

/** How things stand for paid contests where the user is. */
export function LocationPage({ title, text, picture, foot }: LocationPageProps) {
  const styles = themed.useThemedStyles();
  return (
    <CollapsingTitleScreen footer={<PageFoot>{foot}</PageFoot>} title={title}>
      <View style={styles.body}>
        <AppText style={styles.text}>{text}</AppText>
        <View style={styles.stage}>
          <Picture source={picture} style={styles.picture} />
        </View>
      </View>
    </CollapsingTitleScreen>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  body: { flexGrow: 1, paddingHorizontal: 16 },
  text: { ...Fonts.Styles.Body1, lineHeight: 23, color: theme.secondaryText },
  // It makes do with what the text leaves.
  stage: {
    flexGrow: 1,
    flexBasis: 0,
    minHeight: 96,
    width: '70%',
    maxWidth: 320,
    maxHeight: 320,
    marginTop: 16,
    alignSelf: 'center',
  },
  picture: { width: '100%', height: '100%' },
}));
