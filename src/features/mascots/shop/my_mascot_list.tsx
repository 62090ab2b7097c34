/*
 * Draws the user's mascots as a scrolling grid of cards, closed by a dashed tile that leads on to
 * others. The list works out one column width from the window and hands it to the cards with its
 * remaining props, so a card calls the parent's callbacks directly. A card takes two separate
 * presses: its upper part reports the whole mascot, while the button beneath sends the starter
 * choice by id. That lower part is drawn only when a league is given. Sending state is kept per
 * card, so one waiting button leaves its neighbours as they are.
 */
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getRarityClass } from '@/rules/mascots';
import { RowButton, Touchable } from '@/ui/buttons';
import { DragScrollView } from '@/ui/drag';
import { useAppWindowDimensions, useSending } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { AppText, TightText } from '@/ui/text';
import { ColorsV2, Fonts } from '@/ui/theme';
import { StagedMascot } from '../picture/staged_mascot';
import { getTileMood, type ShownMascot } from '../tile/tile';

interface MyMascotListProps {
  data: readonly ShownMascot[];
  /** The league in which one of them may cheer. */
  leagueId?: string;
  renderImage: boolean;
  onPress: (mascot: ShownMascot) => void;
  /** To those that the user doesn't have yet. */
  onDiscoverPress: () => void;
  onSetStarter: (typeId: string) => Promise<void>;
}

/**
 * Fixed for the dashed tile too, so rows line up whether or not a card has a button or a label
 * below its name.
 */
const HEIGHT = 198;
/** So that the last ones can scroll clear of what floats over the shop. */
const END = 260;

/** The user's own mascots, two in a row, and the way to more of them. */
export function MyMascotList({ data, onDiscoverPress, ...props }: MyMascotListProps) {
  const statusBar = useAppSelector(({ device }) => device.statusBarHeightIncludingNotch);
  // The 24 is the list's side padding, 12 on either side. A window of 390 gives (390 - 24) / 2 =
  // 183, so two cards fill a row exactly; anything wider would wrap to one per row.
  const width = (useAppWindowDimensions().width - 24) / 2;
  return (
    <DragScrollView
      contentContainerStyle={[styles.list, { paddingBottom: END + statusBar }]}
      showsVerticalScrollIndicator={false}
    >
      {data.map((mascot) => (
        <MascotCard {...props} key={mascot.id} mascot={mascot} width={width} />
      ))}
      <Touchable onPress={onDiscoverPress} style={[styles.card, { width }]}>
        <View style={styles.discover}>
          <Icon color={ColorsV2.APP_CORNFLOWER} name="add-circle" size={36} />
          <AppText style={styles.name}>Discover more</AppText>
        </View>
      </Touchable>
    </DragScrollView>
  );
}

/**
 * Shared by the stage and the dashed box, which keeps the last tile level with the picture beside
 * it.
 */
const CARD_HEIGHT = 124;

function MascotCard({
  mascot,
  width,
  leagueId,
  renderImage,
  onPress,
  onSetStarter,
}: Omit<MyMascotListProps, 'data' | 'onDiscoverPress'> & { mascot: ShownMascot; width: number }) {
  // A missing count becomes 0, and the badge starts at 2, so a single mascot shows no number.
  const { id, name, config, count = 0, starter } = mascot;
  const { loading, send } = useSending();
  // Resolves to undefined once the choice has gone through. A rejection isn't caught here, so it
  // passes on to the sender.
  const choose = async () => {
    await onSetStarter(id);
    return undefined;
  };
  // The stage is 16 narrower than the card, for its padding of 8 on both sides: 183 leaves 167.
  // The double negation turns an empty league id into false, which React skips; a bare empty
  // string would end up as text directly inside a View.
  return (
    <View style={[styles.card, { width }]}>
      <Touchable onPress={() => onPress(mascot)}>
        <StagedMascot
          card={getRarityClass(config.rarity_class ?? '1').listCard}
          config={config}
          height={CARD_HEIGHT}
          mood={getTileMood(mascot)}
          renderImage={renderImage}
          size={CARD_HEIGHT}
          urlSuffix="-mobile-small"
          width={width - 16}
        />
        {count > 1 && <AppText style={styles.count}>×{count}</AppText>}
        <TightText style={styles.name}>{name}</TightText>
      </Touchable>
      {!!leagueId &&
        (starter ? (
          <View style={styles.starter}>
            <Icon color="#00857a" name="checkmark-circle" size={18} />
            <AppText style={styles.starterText}>Cheers for you</AppText>
          </View>
        ) : (
          <RowButton
            loading={loading}
            onPress={() => send({ request: choose })}
            subject={name}
            text="CHEER"
          />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 12, paddingTop: 16 },
  card: { height: HEIGHT, paddingHorizontal: 8, gap: 6 },
  discover: {
    height: CARD_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: ColorsV2.APP_GREY_200,
  },
  count: {
    ...Fonts.Styles.Body2Bold,
    position: 'absolute',
    top: 8,
    right: 10,
    color: '#ffffff',
  },
  name: {
    marginTop: 4,
    fontFamily: Fonts.POPPINS_EXTRABOLD,
    fontSize: 14,
    textAlign: 'center',
    color: ColorsV2.APP_NAVY,
  },
  starter: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
  starterText: { ...Fonts.Styles.Body2Bold, color: '#00857a' },
});
