/*
 * Shows the trophy being edited in the largest square that fits, over a bar of tools. Picks are
 * not kept here: each goes up through `onUpdate`, and the changed trophy comes back in
 * `trophyData`. Only the open tool, the banner text being typed and the measured size are local.
 * The trophy and background tools open a row of pictures above the bar, and the text tool opens a
 * dialog.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { TrophyData, TrophyType } from '@/rules/history';
import { Touchable } from '@/ui/buttons';
import { TextPromptDialog } from '@/ui/dialogs';
import { Icon, type IconName } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { OptionPressable } from '@/ui/options';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { LeagueTrophyView } from './league_trophy_view';
import { TROPHY_CHOICES, type TrophyPart } from './trophy_choices';
import { getTrophyPicture } from './trophy_pictures';

/**
 * For the two parts, `tool` is also the field of the trophy data that it changes. The text tool
 * stands apart, since it has no pictures to choose from.
 */
const TOOLS: { tool: TrophyPart | 'text'; label: string; icon: IconName }[] = [
  { tool: 'trophy', label: 'Trophy', icon: 'trophy' },
  { tool: 'background', label: 'BG', icon: 'image' },
  { tool: 'text', label: 'Text', icon: 'text' },
];

interface EditLeagueTrophyContainerProps {
  type: TrophyType;
  trophyData: TrophyData;
  /**
   * Gets just the changed fields, so the parent must merge them into what it holds. Taken as the
   * whole trophy, they would drop the other parts.
   */
  onUpdate: (changed: TrophyData) => void;
}

/** A trophy as it will look, over the tools that change it. */
export function EditLeagueTrophyContainer(props: EditLeagueTrophyContainerProps) {
  const { type, trophyData, onUpdate } = props;
  const styles = themed.useThemedStyles();
  const { mint, secondaryText } = useAppTheme();
  const { bottom } = useSafeAreaInsets();
  // One state covers the panels and the dialog, so two of them cannot be open at once. Undefined
  // closes them all.
  const [open, setOpen] = useState<TrophyPart | 'text' | undefined>('trophy');
  // Read from the trophy once, on mount. Typing changes this draft alone until the dialog is
  // submitted.
  const [text, setText] = useState(trophyData.bannerText);
  // Zero until the stage is measured, and the trophy is not drawn before then. A stage of 360 by
  // 420 gives 360, which fits both ways.
  const [side, setSide] = useState(0);

  return (
    <>
      <View
        onLayout={({ nativeEvent: { layout } }) => setSide(Math.min(layout.width, layout.height))}
        style={styles.stage}
      >
        {side > 0 && <LeagueTrophyView containerWidth={side} trophyData={trophyData} type={type} />}
      </View>
      {open && open !== 'text' && <Choices {...props} key={open} part={open} />}
      <Row style={[styles.bar, { marginBottom: bottom }]}>
        {TOOLS.map(({ tool, label, icon }) => {
          // The text tool keeps the plain color even while open, since it has no panel above the
          // bar.
          const color = tool === open && tool !== 'text' ? mint : secondaryText;
          // Pressing the open tool closes it; pressing another one switches to it.
          return (
            <Touchable
              aria-expanded={tool === open}
              key={tool}
              onPress={() => setOpen(tool === open ? undefined : tool)}
              style={styles.tool}
            >
              <Icon color={color} name={icon} size={24} />
              <AppText color={color} style={Fonts.Styles.Body3Bold}>
                {label}
              </AppText>
            </Touchable>
          );
        })}
      </Row>
      <TextPromptDialog
        defaultValue={text}
        onCancel={() => setOpen('trophy')}
        onChangeText={setText}
        onSubmit={(bannerText) => {
          // The banner reaches the parent only here. Submitting and canceling both go back to the
          // trophy tool, and that is what hides the dialog.
          onUpdate({ bannerText });
          setOpen('trophy');
        }}
        submitText="DONE"
        title="Banner Text"
        visible={open === 'text'}
      />
    </>
  );
}

/**
 * Draws the pictures for one part of a trophy as a row with a single choice. The id of a choice is
 * both the value stored under `part` and the key to its picture, so picking a background sends `{
 * background: id }`. The parent keys this by part, so switching tools mounts a new row, scrolled
 * to its start.
 */
function Choices({
  type,
  part,
  trophyData,
  onUpdate,
}: EditLeagueTrophyContainerProps & { part: TrophyPart }) {
  const styles = themed.useThemedStyles();
  // Selection compares ids, so a stored id that is not among the choices leaves none of them
  // marked.
  return (
    <ScrollView
      contentContainerStyle={styles.choices}
      horizontal
      keyboardShouldPersistTaps="handled"
      role="radiogroup"
      showsHorizontalScrollIndicator={false}
      style={styles.panel}
    >
      {Object.entries(TROPHY_CHOICES[type][part]).map(([id, label]) => (
        <OptionPressable
          key={id}
          onPress={() => onUpdate({ [part]: id })}
          selected={id === trophyData[part]}
        >
          <AppText style={styles.label}>{label}</AppText>
          <View style={[styles.choice, id === trophyData[part] && styles.chosen]}>
            <Picture size={88} source={getTrophyPicture(type, part, id)} style={styles.picture} />
          </View>
        </OptionPressable>
      ))}
    </ScrollView>
  );
}

/**
 * The stage takes the height that the panel and the bar leave, and the trophy is sized from it.
 * Opening a panel therefore shrinks the trophy instead of covering it.
 */
const themed = createThemedStyleSheet((theme) => ({
  stage: {
    flex: 1,
    minHeight: 0,
    margin: 16,
    marginTop: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  panel: { flexGrow: 0, flexShrink: 0 },
  choices: { flexGrow: 1, justifyContent: 'center', gap: 12, padding: 16, paddingTop: 0 },
  label: { fontSize: 13, marginBottom: 6, textAlign: 'center', color: theme.primaryText },
  choice: { padding: 6, borderRadius: 20, backgroundColor: theme.gray600 },
  chosen: { backgroundColor: theme.mint },
  picture: { borderRadius: 14 },
  bar: { height: 80, borderTopWidth: 1, borderColor: theme.gray600 },
  tool: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center', gap: 4 },
}));
