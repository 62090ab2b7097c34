/*
 * Draws the inside of the sheet in which an entry is shared: the user's avatar and a sentence on
 * top, then a sideways strip of groups and the share button. It keeps no choice of its own. A tap
 * goes out through `onChoose`, and the mark moves only when the host passes the new `chosenId`
 * back in. While `isSharing` is true, taps on the groups are dropped, so the choice can't change
 * under a running request.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import type { League } from '@/state/league';
import { Avatar, AvatarLeague } from '@/ui/avatars';
import { RowButton } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Row, SafeAreaBottomContainer } from '@/ui/layout';
import { OptionPressable } from '@/ui/options';
import { AppText, TightText } from '@/ui/text';
import { ColorsV2, createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

interface SoloOverUnderShareEntryModalProps {
  leagues: readonly League[];
  /**
   * Undefined while nothing is chosen, which disables the button. The host has to pass an id from
   * `leagues`: any other would enable the button with no group marked.
   */
  chosenId: string | undefined;
  /**
   * Gets `null` when the chosen group is tapped again, so a second tap clears the choice.
   */
  onChoose: (leagueId: string | null) => void;
  isSharing: boolean;
  onShare: () => void;
}

/** The groups with one of which an entry can be shared. */
export function SoloOverUnderShareEntryModal({
  leagues,
  chosenId,
  onChoose,
  isSharing,
  onShare,
}: SoloOverUnderShareEntryModalProps) {
  const styles = themed.useThemedStyles();
  const { lilac } = useAppTheme();
  const user = useAppSelector(({ auth }) => auth.user);
  // Taken back as a negative margin on the panel: an inset of 34 gives a `marginBottom` of -34,
  // and the dark background runs on through the safe area.
  const inset = useAppSelector(({ device }) => device.safeAreaBottom);
  const name = user?.display_name ?? '';
  return (
    <>
      <Row style={styles.preview}>
        <Avatar avatar={user?.avatar} displayName={name} width={36} />
        <View style={styles.words}>
          <TightText style={styles.name}>{name}</TightText>
          <AppText numberOfLines={2} style={styles.sentence}>
            {`@${name} entered a new contest!`}
          </AppText>
        </View>
      </Row>
      {/* It reaches to the window's edge. */}
      <SafeAreaBottomContainer style={[styles.panel, { marginBottom: -inset }]}>
        <AppText style={styles.reason}>
          Share contest with a group to make the same pick as you and win together
        </AppText>
        <ScrollView
          contentContainerStyle={styles.groups}
          horizontal
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
          style={styles.strip}
        >
          {leagues.map((league) => {
            // Compared with a single id, so at most one group is marked as long as the ids differ.
            const isChosen = league.league_id === chosenId;
            return (
              <Group
                isChosen={isChosen}
                key={league.league_id}
                league={league}
                onPress={() => !isSharing && onChoose(isChosen ? null : league.league_id)}
              />
            );
          })}
        </ScrollView>
        <View style={styles.button}>
          <RowButton
            color={lilac}
            disabled={!chosenId}
            hitSlop={6}
            loading={isSharing}
            onPress={onShare}
            text="SHARE NOW"
          />
        </View>
      </SafeAreaBottomContainer>
    </>
  );
}

interface GroupProps {
  league: League;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * A group acts as a checkbox because it can be unticked, although choosing another one moves the
 * tick. The frame and the mark are siblings of the faded picture, not its children, so they keep
 * their full strength while the picture drops to half opacity.
 */
function Group({ league: { name, avatar, sport }, isChosen, onPress }: GroupProps) {
  const styles = themed.useThemedStyles();
  const { lilac } = useAppTheme();
  return (
    <OptionPressable
      accessibilityLabel={name}
      kind="checkbox"
      onPress={onPress}
      selected={isChosen}
      style={styles.group}
    >
      <View>
        <View style={[styles.picture, isChosen && styles.faded]}>
          <AvatarLeague avatar={avatar} name={name} sport={sport} width={PICTURE} />
        </View>
        {isChosen && <View style={[styles.frame, { borderColor: lilac }]} />}
        <View style={[styles.mark, isChosen && { borderColor: lilac, backgroundColor: lilac }]}>
          {isChosen && <Icon color={ColorsV2.APP_NAVY} name="checkmark" size={14} />}
        </View>
      </View>
      <AppText numberOfLines={1} style={[styles.groupName, isChosen && styles.chosenName]}>
        {name}
      </AppText>
    </OptionPressable>
  );
}

/**
 * Both the picture's width and the column's, which is why a long name is cut to one line beneath
 * it.
 */
const PICTURE = 64;
/**
 * A fifth of the picture, 64 / 5 = 12.8. The clipped picture and the frame share it, so the border
 * follows the rounded corners.
 */
const RADIUS = PICTURE / 5;

/**
 * `panel` widens itself by 16 on either side, and `reason` and `groups` put 16 back inside, so the
 * strip scrolls to the panel's edge yet starts in line with the text. `mark` hangs 6 over the
 * picture's corner and has to stay outside `picture`, whose hidden overflow would cut it off.
 */
const themed = createThemedStyleSheet((theme) => ({
  preview: { gap: 12, paddingBottom: 16 },
  words: { flex: 1, gap: 2 },
  name: { ...Fonts.Styles.Body2Bold, color: theme.white },
  sentence: { ...Fonts.Styles.Body3, color: theme.white },
  panel: {
    gap: 16,
    marginHorizontal: -16,
    paddingTop: 16,
    paddingBottom: 16,
    backgroundColor: theme.backgroundDark,
  },
  reason: {
    ...Fonts.Styles.Body2,
    paddingHorizontal: 16,
    lineHeight: 20,
    color: theme.primaryText,
  },
  strip: { flexGrow: 0 },
  groups: { gap: 16, paddingHorizontal: 16, paddingTop: 2 },
  group: { width: PICTURE, gap: 12 },
  picture: { borderRadius: RADIUS, overflow: 'hidden' },
  faded: { opacity: 0.5 },
  frame: {
    ...StyleSheet.absoluteFill,
    borderWidth: 2,
    borderRadius: RADIUS,
  },
  mark: {
    position: 'absolute',
    right: -6,
    bottom: -6,
    width: 22,
    height: 22,
    borderWidth: 1.5,
    borderRadius: 11,
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: theme.gray500,
    backgroundColor: theme.backgroundCard,
  },
  groupName: { ...Fonts.Styles.Body3, textAlign: 'center', color: theme.primaryText },
  chosenName: { fontFamily: Fonts.INTER_SEMIBOLD },
  button: { alignSelf: 'center', minWidth: 124 },
}));
