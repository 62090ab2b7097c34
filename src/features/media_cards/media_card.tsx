import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { Touchable, type TouchableProps } from '@/ui/buttons';
import { Icon, type IconName } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { Center, Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { Fonts, useAppTheme, useGetTheme } from '@/ui/theme';

/** What every card takes. */
export interface MediaCardProps extends Pick<TouchableProps, 'onLongPress'> {
  title?: string;
  /** Sets the title quieter. */
  isRead?: boolean;
  /** A row of at most three lines, with a small picture at its end. */
  isCollapsed?: boolean;
  /** Without it the picture is as wide as the card's place. */
  maxWidth?: number;
}

interface Props extends MediaCardProps {
  /** What a press does, for screen readers. */
  label: string;
  onPress: () => void;
  pictureUrl?: string | null;
  /** Stands in for the picture. A card without one is a video's, and has a play sign. */
  icon?: IconName;
  hostname?: string | null;
  /** Height by width. */
  shape?: number;
  /** Takes the collapsed form, but with the whole title. */
  isRow?: boolean;
}

export const WIDE = 9 / 16;

/** On a tablet, a picture as wide as its place would fill the screen. */
const WIDEST = 480;
const SHADE = '#00000099';

/** A title and a picture to press, which has its size before it has loaded: no list jumps. */
export function MediaCard({ title, isCollapsed, hostname, icon, shape = WIDE, ...props }: Props) {
  const theme = useGetTheme();
  const { gray200 } = useAppTheme();
  const isSmallScreen = useAppSelector((state) => state.device.isSmallScreen);
  const isRow = isCollapsed || props.isRow;
  const small = isCollapsed && isSmallScreen ? styles.tiny : styles.small;
  const size = isRow
    ? small
    : { width: props.maxWidth ?? ('100%' as const), aspectRatio: 1 / shape };
  const sign = isRow ? small.height / 2 : 60;
  return (
    <View style={isRow ? styles.row : styles.column}>
      {!!title && (
        <AppText
          color={props.isRead ? gray200 : theme.primaryTextColor}
          numberOfLines={isCollapsed ? 3 : undefined}
          style={[styles.title, props.isRead && styles.read, isRow && styles.beside]}
        >
          {title}
        </AppText>
      )}
      <Touchable
        accessibilityLabel={[props.label, hostname].filter(Boolean).join(' ')}
        onLongPress={props.onLongPress}
        onPress={props.onPress}
        style={[styles.tile, size, { backgroundColor: theme.primaryBackgroundColor }]}
      >
        <Center style={[StyleSheet.absoluteFill, isRow && !!hostname && styles.aboveHost]}>
          {icon && <Icon color={theme.secondaryTextColor} name={icon} size={sign * 0.75} />}
        </Center>
        <Picture source={props.pictureUrl} style={StyleSheet.absoluteFill} />
        {!icon && (
          <Center
            style={[
              styles.play,
              { width: sign, height: sign, paddingLeft: sign / 20 },
              isRow && !!hostname && styles.aboveHost,
            ]}
          >
            <Icon color="#ffffff" name="play" size={sign / 2} />
          </Center>
        )}
        {!!hostname && (
          <Row style={[styles.host, isRow && styles.smallHost]}>
            <AppText
              color="#ffffff"
              mayEnd
              numberOfLines={1}
              style={{ flexShrink: 1, fontSize: isRow ? 11 : 12 }}
            >
              {hostname}
            </AppText>
            {!isRow && <Icon color="#ffffff" name="chevron-forward" size={14} />}
          </Row>
        )}
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { maxWidth: WIDEST, gap: 10, marginVertical: 5 },
  row: { flexDirection: 'row', gap: 12, marginVertical: 5 },
  title: { fontFamily: Fonts.INTER_MEDIUM, fontSize: 16, lineHeight: 22 },
  read: { fontFamily: Fonts.INTER_REGULAR },
  beside: { flex: 1, minWidth: 0 },
  tile: {
    maxWidth: '100%',
    borderRadius: 8,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  small: { width: 80, height: 60 },
  tiny: { width: 60, height: 40 },
  play: { borderRadius: 30, backgroundColor: SHADE },
  aboveHost: { marginBottom: 18 },
  host: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: 40,
    gap: 4,
    paddingHorizontal: 10,
    justifyContent: 'flex-end',
    backgroundColor: SHADE,
  },
  smallHost: { height: 20, paddingHorizontal: 4, justifyContent: 'center' },
});
