/*
 * Covers lists that are loading with rows of a portrait and some bars, all of them on
 * FadingSkeleton, so owners leave them mounted and pass triggerFadeOut. Posts serves both the
 * comments and the direct messages, which differ in their colour. Contacts add a search field and
 * a section title, and a chat draws messages whose line lengths are picked at random once per
 * message.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppWindowDimensions } from '../hooks/window_dimensions';
import { Row } from '../layout';
import { darkTheme, lightTheme, useAppTheme, useGetTheme } from '../theme';
import { FadingSkeleton } from './fading_skeleton';
import { ShimmerPlaceholder as Bar } from './shimmer_placeholder';
import { PortraitRow, RoundShape, repeat } from './skeleton_parts';

interface ListLoadingViewProps {
  /** The content is there. */
  triggerFadeOut?: boolean;
}

const ROWS = 10;
/**
 * Pairs of width and height. They are lower together than the circle of 40, so the circle sets the
 * height of a row: 80 for a post with its padding.
 */
const POST_LINES = [
  [60, 10],
  [180, 8],
] as const;
const CONTACT_LINES = [
  [115, 10],
  [95, 10],
] as const;

/**
 * PostListLoadingView sets the theme's colour before it spreads its props, so a colour from the
 * caller replaces it.
 */
function Posts({ backgroundColor, ...fade }: ListLoadingViewProps & { backgroundColor: string }) {
  return (
    <FadingSkeleton style={{ backgroundColor }} {...fade}>
      {repeat(ROWS, () => (
        <PortraitRow circle={40} lines={POST_LINES} style={styles.post} />
      ))}
    </FadingSkeleton>
  );
}

/** The shapes of somebody's comments or topics. */
export const PostListLoadingView = (props: ListLoadingViewProps & { backgroundColor?: string }) => (
  <Posts backgroundColor={useGetTheme().primaryBackgroundColor} {...props} />
);

/** The shapes of the direct messages. */
export const DmListLoadingView = (props: ListLoadingViewProps) => (
  <Posts backgroundColor={useAppTheme().backgroundCard} {...props} />
);

interface ContactsLoadingViewProps extends ListLoadingViewProps {
  /**
   * Drawn on the cover itself, so it takes no touches and leaves together with the skeleton.
   */
  renderHeader?: () => ReactNode;
  /** The tone of its bars. */
  type?: 'light' | 'dark';
}

/** The shapes of an address book. It stays a moment longer, while the long list is laid out. */
export function ContactsLoadingView({ renderHeader, type, ...fade }: ContactsLoadingViewProps) {
  // With a delay of 500 the cover is removed 800 ms after the contacts have come, as
  // FadingSkeleton adds 300. The bars take a fixed theme's tone, the dark one when type is left
  // out, while the background follows the app's theme.
  const { backgroundDark: backgroundColor } = useAppTheme();
  const { placeholderColor: color } = type === 'light' ? lightTheme : darkTheme;
  return (
    <FadingSkeleton delay={500} style={{ backgroundColor }} {...fade}>
      {renderHeader?.()}
      <View style={styles.contacts}>
        <Row style={styles.search}>
          <Bar borderRadius={20} color={color} height={36} style={styles.field} />
          <RoundShape color={color} size={38} />
        </Row>
        <Bar borderRadius={20} color={color} height={16} style={styles.section} width={168} />
        {repeat(ROWS, () => (
          <PortraitRow circle={40} color={color} lines={CONTACT_LINES} style={styles.contact} />
        ))}
      </View>
    </FadingSkeleton>
  );
}

interface ChatLoadingViewProps extends ListLoadingViewProps {
  backgroundColor?: string;
  placeholderColor?: string;
}

/** The shapes of a chat's messages, from the bottom up. */
export function ChatLoadingView({
  backgroundColor,
  placeholderColor,
  ...fade
}: ChatLoadingViewProps) {
  const { width, height } = useAppWindowDimensions();
  // A window 844 high gets 9 messages. They are packed at the bottom, so room left over, or a
  // message cut off, is at the top. Without a backgroundColor the chat beneath shows between the
  // bars.
  return (
    <FadingSkeleton style={[styles.chat, { backgroundColor }]} {...fade}>
      {repeat(Math.ceil(height / 100), () => (
        <Message color={placeholderColor} width={width} />
      ))}
    </FadingSkeleton>
  );
}

/**
 * Shares of the window's width from 0 up to 1, not lengths. There are two to four of them, or a
 * single one if the first random number is exactly 0.
 */
const pickLineLengths = () =>
  Array.from({ length: Math.ceil(3 * Math.random()) + 1 }, () => Math.random());

function Message({ width, color }: { width: number; color?: string }) {
  // Picked once, or the lines would jump whenever the chat is drawn again.
  const [lengths] = useState(pickLineLengths);
  // Worked out on each render, so the lines follow a window that changes size while their shares
  // stay. At a width of 390 a share of 0.5 gives 195, 0.1 is raised to 97.5 and 0.9 is cut to 290.
  // Padding, circle and gap take 84, so the longest line still fits.
  const lines = lengths.map(
    (share) => [Math.min(Math.max(Math.floor(share * width), width / 4), width - 100), 8] as const,
  );
  return (
    <PortraitRow
      circle={40}
      color={color}
      lines={[[width / 3, 10], ...lines]}
      style={styles.message}
    />
  );
}

const styles = StyleSheet.create({
  post: { paddingHorizontal: 24, paddingVertical: 20 },
  contacts: { paddingLeft: 24, paddingRight: 16 },
  search: { gap: 16, marginTop: 16 },
  field: { flex: 1 },
  section: { marginTop: 24, marginBottom: 8 },
  contact: { paddingVertical: 17 },
  chat: { justifyContent: 'flex-end' },
  message: { alignItems: 'flex-start', paddingHorizontal: 16, paddingVertical: 12 },
});
