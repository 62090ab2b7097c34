/*
 * Defines the tabs above the GIFs and draws one of them as a chip. The keys of `GIF_TABS` serve as
 * type, label and, for those without an own list, as the words to search for, so renaming one
 * changes the search too. The picker draws them in the order they stand here.
 */
import { StyleSheet } from 'react-native';
import { GradientBox } from '@/ui/buttons';
import { Icon, type IconName } from '@/ui/icons';
import { OptionPressable } from '@/ui/options';
import { AppText } from '@/ui/text';
import { Fonts, type Gradient, getLabelColor } from '@/ui/theme';

/** The user's own two lists have an icon, a word to search for has its colours. */
export const GIF_TABS = {
  Recent: { icon: 'time-outline' },
  Favorite: { icon: 'star-outline' },
  happy: { gradient: ['#1565C0', '#0D47A1'] },
  fail: { gradient: ['#4527A0', '#311B92'] },
  sad: { gradient: ['#00796B', '#00695C'] },
  WTF: { gradient: ['#D32F2F', '#C62828'] },
} satisfies Record<string, TabLook>;

interface TabLook {
  icon?: IconName;
  gradient?: Gradient;
}

export type GifTab = keyof typeof GIF_TABS;

export function GiphyTabButton(props: { name: GifTab; selected: boolean; onPress: () => void }) {
  const { name, selected } = props;
  // The wider type is needed because each entry has only one of the two fields, and `satisfies`
  // keeps the entries' exact types.
  const { icon, gradient }: TabLook = GIF_TABS[name];
  const plain = selected ? '#ff7a5a' : '#b1bac6';
  // Without a gradient the same colour is given twice, which fills the chip evenly. Only these
  // chips change colour when selected; the others show it by the border alone.
  const fill = gradient ?? [plain, plain];
  const color = getLabelColor(...fill);
  return (
    <OptionPressable kind="checkbox" onPress={props.onPress} selected={selected}>
      <GradientBox gradient={fill} style={[styles.chip, selected && styles.selected]}>
        {icon && <Icon color={color} name={icon} size={18} />}
        <AppText color={color} numberOfLines={1} style={styles.label}>
          {icon ? name : `#${name}`}
        </AppText>
      </GradientBox>
    </OptionPressable>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    width: 100,
    height: 32,
    borderRadius: 16,
  },
  selected: { borderWidth: 2, borderColor: '#ffffff' },
  label: { fontFamily: Fonts.INTER_BOLD, fontSize: 13 },
});
