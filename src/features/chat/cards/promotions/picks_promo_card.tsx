/*
 * Promotes the picks game with a picture, a short pitch and a button, and puts a note on its terms
 * underneath. Two conditions work apart from each other: isAllowDfs decides whether there is a
 * card at all, and isDeclared only whether it has the button. So the pitch can stand without a way
 * into the game.
 */
import { StyleSheet, View } from 'react-native';
import { picksImages } from '@/assets/catalogues/picks';
import { useAppSelector } from '@/core/store';
import { IntercomArticles, presentIntercomContent } from '@/core/support';
import { isDeclared, openSoloOverUnder } from '@/navigation';
import { isAllowDfs } from '@/state/preference';
import { GradientButton } from '@/ui/buttons';
import { useAppWindowDimensions } from '@/ui/hooks';
import { Picture } from '@/ui/images';
import { AppText } from '@/ui/text';
import { ColorsV2, useGetTheme } from '@/ui/theme';
import { ChatText } from '../../row/chat_text';

/**
 * Width to height. It gives the picture its height before it has loaded: about 383 at a width of
 * 400.
 */
const PICTURE_SHAPE = 606 / 580;
/**
 * Holds only for the width taken from the window: 390 gives 312, while 800 would give 640 and is
 * cut to 400. A given containerWidth isn't held to it.
 */
const WIDEST = 400;

/** Under a league's trophies: there is another game to play until the next season. */
export function CommentEmbedLeagueSquadPromo({ containerWidth }: { containerWidth?: number }) {
  const theme = useGetTheme();
  const window = useAppWindowDimensions();
  const isHidden = !useAppSelector(isAllowDfs);
  // Stays below the hooks, which React needs in the same order on each render.
  if (isHidden) return null;
  return (
    <View style={[styles.place, { width: containerWidth ?? Math.min(window.width * 0.8, WIDEST) }]}>
      <View style={[styles.card, { backgroundColor: theme.chatEmbedBackgroundColor }]}>
        <View style={styles.picture}>
          <Picture source={picksImages.chat_promo} style={styles.whole} />
        </View>
        <View style={styles.panel}>
          <ChatText look="strong" style={styles.pitch}>
            {'The season is over.\nThe picks go on.'}
          </ChatText>
          {isDeclared('PicksTab') && (
            <GradientButton
              gradient={ColorsV2.GRADIENT_SQUADS_PURPLE}
              onPress={() => openSoloOverUnder()}
              text="PLAY VUZER"
              type="dark"
            />
          )}
        </View>
      </View>
      <ChatText isQuiet look="note">
        {'Not available in all states.  '}
        <AppText
          color={theme.secondaryTextColor}
          inheritStyles
          onPress={() => presentIntercomContent(IntercomArticles.WHO_CAN_PLAY)}
          role="link"
          style={styles.link}
        >
          Terms & Conditions
        </AppText>
        {' apply*'}
      </ChatText>
    </View>
  );
}

/**
 * The picture has no corners of its own: the card's overflow cuts it to the rounded shape.
 */
const styles = StyleSheet.create({
  place: { maxWidth: '100%', gap: 8, marginTop: 16, marginBottom: 6 },
  card: { borderRadius: 20, overflow: 'hidden' },
  picture: { aspectRatio: PICTURE_SHAPE },
  whole: { width: '100%', height: '100%' },
  panel: { gap: 12, padding: 16 },
  pitch: { textAlign: 'center' },
  link: { textDecorationLine: 'underline' },
});
