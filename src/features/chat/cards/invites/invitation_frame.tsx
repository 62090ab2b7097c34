/*
 * Lays out the card that invitations share: an optional greeting, a picture beside the texts, an
 * error and a button. The callers decide what is said and what a press does, and the frame holds
 * no state of its own. CardButton draws the button in one of two styles, sized for the screen.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { GradientButton, OutlineButton } from '@/ui/buttons';
import { FlexFill, Row } from '@/ui/layout';
import { ValidationMessageBlockV2 } from '@/ui/rows';
import { useGetTheme } from '@/ui/theme';
import { ChatText } from '../../row/chat_text';

/** How a topic's cards differ from a message's. */
export interface InvitationLook {
  /** A greeting stands above the card. */
  showTitle?: boolean;
  /**
   * Leaves the button out even when one is given.
   */
  hideButton?: boolean;
  /**
   * Takes away the border, padding and shadow along with the colour, since they are applied
   * together.
   */
  hideBackgroundColor?: boolean;
  /** One line each. */
  isCollapsed?: boolean;
}

export interface InvitationButton {
  /**
   * Shown in capitals whatever its case, so 'Claim' is drawn as CLAIM.
   */
  text: string;
  onPress: () => void;
  loading?: boolean;
  /** For whoever has joined. */
  isOutlined?: boolean;
}

interface InvitationFrameProps extends InvitationLook {
  greeting?: string;
  /**
   * Required, but null will do for a card without a picture.
   */
  picture: ReactNode;
  label: string;
  name?: string;
  description?: string | null;
  /**
   * Stands between the card and its button. An empty text draws nothing.
   */
  error?: string;
  button?: InvitationButton;
}

/** The card of whatever can be joined: a draft, a channel, a league. */
export function InvitationFrame({
  name,
  description,
  error,
  button,
  ...props
}: InvitationFrameProps) {
  const theme = useGetTheme();
  // The limit holds for name and description separately, so an open card may take five lines of
  // each.
  const lines = props.isCollapsed ? 1 : 5;
  // These colours come from the theme at render time and so cannot stand in the fixed styles
  // below.
  const ground = {
    backgroundColor: theme.chatEmbedBackgroundColor,
    borderColor: theme.chatEmbedBorderColor,
  };
  return (
    <View style={styles.place}>
      {props.showTitle && !!props.greeting && <ChatText look="strong">{props.greeting}</ChatText>}
      <Row style={[styles.card, !props.hideBackgroundColor && [styles.framed, ground]]}>
        {props.picture}
        <FlexFill style={styles.texts}>
          <ChatText isQuiet look="label">
            {props.label.toUpperCase()}
          </ChatText>
          <ChatText look="strong" numberOfLines={lines} style={styles.name}>
            {name}
          </ChatText>
          {!!description && (
            <ChatText isQuiet look="note" numberOfLines={lines}>
              {description}
            </ChatText>
          )}
        </FlexFill>
      </Row>
      {!!error && <ValidationMessageBlockV2 messages={[error]} />}
      {!props.hideButton && button && <CardButton {...button} />}
    </View>
  );
}

/** As wide as the card that it stands under. */
function CardButton({ isOutlined, text, onPress, loading }: InvitationButton) {
  const isSmallScreen = useAppSelector((state) => state.device.isSmallScreen);
  // Both kinds of button take the same measures, so a card keeps its height when joining swaps one
  // for the other. A small screen gives 36 with letters of 13, other screens 40 with letters of
  // 15.
  const look = {
    text: text.toUpperCase(),
    height: isSmallScreen ? 36 : 40,
    loading,
    onPress,
    textStyles: { fontSize: isSmallScreen ? 13 : 15 },
  };
  if (isOutlined) return <OutlineButton {...look} />;
  return <GradientButton {...look} shadowHeight={0} type="dark" />;
}

const styles = StyleSheet.create({
  place: { maxWidth: 480, gap: 8, marginVertical: 5 },
  card: { gap: 12, borderRadius: 8 },
  framed: { padding: 12, borderWidth: 1, boxShadow: '0 2px 6px #00000033' },
  texts: { gap: 2 },
  name: { fontSize: 16 },
});
