import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import type { ChannelTag } from '@/state/channel';
import { Icon } from '@/ui/icons';
import { OptionPressable } from '@/ui/options';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, toLegible, useAppTheme } from '@/ui/theme';

/** A channel without a tag of this name offers to leave the tag out. */
const GENERAL = 'General';

type Choice = ChannelTag | 'default';

interface ChannelTagListProps {
  channelId: string;
  selected?: Choice | Partial<ChannelTag> | null;
  onSelected: (choice: Choice) => void;
  /** Unless the channel has a general tag of its own. */
  showDefaultOption?: boolean;
}

const NO_TAGS: readonly ChannelTag[] = [];

function useTags({ channelId, showDefaultOption }: ChannelTagListProps) {
  const tags = useAppSelector((state) => state.channel.channelTags[channelId]) ?? NO_TAGS;
  return { tags, offersNone: !!showDefaultOption && !tags.some(({ tag }) => tag === GENERAL) };
}

/** The list for a first choice: where the tag can be left out, that is chosen at once. */
export function ChannelTagPicker(props: ChannelTagListProps) {
  const { offersNone } = useTags(props);
  const chooseNone = useEffectEvent(() => {
    if (offersNone) props.onSelected('default');
  });
  useEffect(() => chooseNone(), []);
  return <ChannelTagList {...props} />;
}

/** One of a channel's tags, or none. */
export function ChannelTagList(props: ChannelTagListProps) {
  const { selected, onSelected } = props;
  const { backgroundIce, backgroundDark } = useAppTheme();
  const { tags, offersNone } = useTags(props);
  return (
    <View role="radiogroup">
      {offersNone && (
        <TagRow
          color={backgroundIce}
          description="General topic of discussion"
          name="General (Default)"
          onPress={() => onSelected('default')}
          selected={selected === 'default'}
        />
      )}
      {[...tags]
        .sort((one, other) => one.display_order - other.display_order)
        .map((tag) => (
          <TagRow
            color={toLegible(`#${tag.color}`, backgroundDark)}
            description={tag.description}
            key={tag.tag}
            name={tag.name}
            onPress={() => onSelected(tag)}
            selected={typeof selected === 'object' && selected?.tag === tag.tag}
          />
        ))}
    </View>
  );
}

interface TagRowProps {
  name: string;
  description?: string | null;
  color: string;
  selected: boolean;
  onPress: () => void;
}

function TagRow({ name, description, color, selected, onPress }: TagRowProps) {
  const styles = themed.useThemedStyles();
  const { dark } = useAppTheme();
  return (
    <OptionPressable onPress={onPress} selected={selected} style={styles.row}>
      <View style={[styles.box, selected && styles.marked]}>
        {selected && <Icon color={dark} name="checkmark" size={18} />}
      </View>
      <View style={styles.texts}>
        <AppText color={color} style={styles.name}>
          {name}
        </AppText>
        {!!description && <AppText style={styles.description}>{description}</AppText>}
      </View>
    </OptionPressable>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 16,
    paddingVertical: 15,
  },
  box: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 12,
    borderColor: theme.white,
  },
  marked: { borderColor: theme.aqua, backgroundColor: theme.aqua },
  texts: { flex: 1, gap: 2 },
  name: { fontFamily: Fonts.INTER_SEMIBOLD, fontSize: 16 },
  description: { fontSize: 14, color: theme.gray300 },
}));
