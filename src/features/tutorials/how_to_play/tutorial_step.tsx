/*
 * Lays out one tutorial page on a card of fixed height: a way back, the title, a mascot and what
 * it says. Whether the page has `text` decides the lower part. With it the mascot stands at the
 * left beside a speech bubble; without it the mascot is mirrored at the right and the children
 * take the bubble's place. Turning or closing is up to the caller, through `back`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { tutorialImages } from '@/assets/catalogues/tutorials';
import config from '@/core/config';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { IconButton } from '@/ui/buttons';
import { Picture } from '@/ui/images';
import { AppText } from '@/ui/text';
import { ColorsV2, Fonts } from '@/ui/theme';
import type { HowToPlayPage } from './pages';

interface TutorialStepProps {
  page: HowToPlayPage;
  /**
   * Without it there is no button, but the row keeps its height of 44, so the title does not move
   * from page to page.
   */
  back?: { icon: 'arrow-back' | 'close'; onPress: () => void };
  /** Stands in place of a speech bubble. */
  children?: ReactNode;
}

/**
 * The bubble's margin is matched to this: starting at -24, the mascot's box ends at 136, and the
 * bubble begins at 101, so they overlap by 35. Change them together.
 */
const MASCOT_SIZE = 160;

export function TutorialStep({ page, back, children }: TutorialStepProps) {
  const isSmallScreen = useAppSelector((state) => state.device.isSmallScreen);
  // The mascot comes over the network; the fallback picture has the same size, so a failed load
  // leaves the layout as it was.
  return (
    <View style={styles.page}>
      <View style={styles.backRow}>
        {back && (
          <IconButton
            label={localize(back.icon === 'close' ? KEYS.common.Close : KEYS.navigation.back)}
            name={back.icon}
            onPress={back.onPress}
          />
        )}
      </View>
      <View style={styles.titleRow}>
        <Picture size={24} source={page.icon} tintColor="#ffffff" />
        <AppText
          numberOfLines={1}
          role="heading"
          style={[styles.title, { fontSize: isSmallScreen ? 22 : 24 }]}
        >
          {page.title}
        </AppText>
      </View>
      <View style={page.text ? styles.speaker : styles.host}>
        <Picture
          contentFit="contain"
          fallback={<Picture size={MASCOT_SIZE} source={tutorialImages.mascot} />}
          size={MASCOT_SIZE}
          source={`${config.app.asset_url}/images/mascots/${page.mascot}`}
        />
      </View>
      {page.text ? (
        <View style={styles.bubble}>
          <View style={styles.tail} />
          <AppText style={styles.text}>{page.text}</AppText>
        </View>
      ) : (
        children
      )}
    </View>
  );
}

/**
 * The bubble's tail is a square of 14 turned by 45 degrees. Its centre lies 2 inside the bubble's
 * left edge and half its diagonal is about 10, so a point of about 8 sticks out towards the
 * mascot. It must keep the bubble's colour to look like one shape with it.
 */
const styles = StyleSheet.create({
  page: { height: 280, paddingTop: 5, overflow: 'hidden' },
  backRow: { height: 44, flexDirection: 'row', paddingLeft: 14 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 24 },
  title: { flex: 1, fontFamily: Fonts.POPPINS_BOLD, color: '#ffffff' },
  speaker: { position: 'absolute', left: -24, bottom: 0 },
  host: { position: 'absolute', right: -12, bottom: 0, transform: [{ scaleX: -1 }] },
  bubble: {
    marginTop: 12,
    marginLeft: 101,
    marginRight: 24,
    minHeight: 84,
    justifyContent: 'center',
    padding: 14,
    borderRadius: 16,
    backgroundColor: ColorsV2.APP_NAVY,
  },
  tail: {
    position: 'absolute',
    left: -5,
    bottom: 18,
    width: 14,
    height: 14,
    transform: [{ rotate: '45deg' }],
    backgroundColor: ColorsV2.APP_NAVY,
  },
  text: { ...Fonts.Styles.Body2, lineHeight: 20, color: '#ffffff' },
});
