import { voiceChatImages } from '@/assets/catalogues/voice_chat';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { selectDraft } from '@/state/draft';
import { setHasSeenDraftVoiceChatTooltip } from '@/state/native_popup';
import { Touchable } from '@/ui/buttons';
import { FeatureGate } from '@/ui/conditions';
import { Icon } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, getLabelColor } from '@/ui/theme';
import { useRoom } from '../room';

const GROUND = '#6E7DF6';
const LABEL = getLabelColor(GROUND);

/** Shows the way to the voice chat before a draft, until it has been pressed once; after the auction's hint. */
export function VoiceHint() {
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const { draftId, type, week } = useRoom();
  const isDue = useAppSelector(
    (state) =>
      !state.nativePopup.hasSeenDraftVoiceChatTooltip &&
      (type !== 'auction' || state.nativePopup.hasSeenAuctionDraftboardTutorial) &&
      selectDraft(state, draftId)?.status === 'pre_draft',
  );
  if (!isDue || week) return null;
  return (
    <FeatureGate featureName="voice_chat">
      <Touchable
        onPress={() => dispatch(setHasSeenDraftVoiceChatTooltip())}
        style={[styles.hint, { bottom: type === 'auction' ? -62 : -10 }]}
      >
        <AppText color={LABEL} style={styles.title}>
          Hangout in your league voice chat
        </AppText>
        <Row style={styles.line}>
          <AppText color={LABEL} style={styles.text}>
            Tap
          </AppText>
          <Picture size={24} source={voiceChatImages.voice_chat_audio} tintColor={LABEL} />
          <AppText color={LABEL} style={styles.text}>
            to join live voice chat here.
          </AppText>
        </Row>
        <Icon color={LABEL} name="close" style={styles.close} />
        <Icon color={GROUND} name="caret-down" style={styles.arrow} />
      </Touchable>
    </FeatureGate>
  );
}

const themed = createThemedStyleSheet(() => ({
  hint: {
    position: 'absolute',
    right: 8,
    paddingVertical: 10,
    paddingLeft: 14,
    paddingRight: 40,
    borderRadius: 12,
    backgroundColor: GROUND,
  },
  title: { fontFamily: Fonts.INTER_BOLD, fontSize: 13 },
  line: { gap: 4 },
  text: { fontFamily: Fonts.INTER_MEDIUM, fontSize: 12 },
  close: { position: 'absolute', top: 6, right: 6, opacity: 0.5 },
  arrow: { position: 'absolute', right: 10, bottom: -16 },
}));
