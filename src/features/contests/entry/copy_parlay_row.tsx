/*
 * Closes an entry's card with the line of copiers and a row of actions. One copy status from the
 * store drives it all: the names, the mark, the look of the button and whether copying and sharing
 * are offered. A press on the button dispatches copyEntry through useSending, whose loading flag
 * comes back to the button. The share button keeps its own state, so opening a sheet doesn't draw
 * the whole row again.
 */
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { useAppDispatch, useAppSelectorShallowEqual } from '@/core/store';
import { LIGHT_BACKGROUND_COLOR } from '@/features/picks/entries/contest_entry_card_frame';
import { openEntry } from '@/features/picks/entries/open_picked';
import type { Parlay } from '@/rules/picks';
import { getCopyStatusForParlay } from '@/state/dfs';
import { IconButton, Touchable } from '@/ui/buttons';
import { useSending } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { TightText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, toLegible, useAppTheme } from '@/ui/theme';
import { CopiersLine, isPopular } from './copiers_line';
import { CopyButton } from './copy_button';
import { copyEntry } from './copy_entry';
import { ShareEntrySheet, useCanShare } from './share_entry_sheet';

/**
 * The props that the component doesn't take out by name, now maxNumNames, avatarWidth and
 * avatarOffset, are spread onto CopiersLine, which has the defaults. A prop added here but not
 * taken out would end up there too.
 */
interface SoloOverUnderCopyParlayRowContainerProps {
  parlay: Parlay;
  /** How many of those who have copied it are named. */
  maxNumNames?: number;
  avatarWidth?: number;
  avatarOffset?: number;
  copyButtonMode?: 'default' | 'icon';
  backgroundColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  showShareButton?: boolean;
  hideCopyContestRow?: boolean;
  /** One of `AnalyticsSources.ContestEntryAddPlayerSource`. */
  source: string;
  isProtectedPickPromoVisible?: boolean;
}

/** Ends an entry's card: who has copied it, and the ways to its own screen, to a group and to the slip. */
export function SoloOverUnderCopyParlayRowContainer({
  parlay,
  copyButtonMode = 'default',
  backgroundColor = LIGHT_BACKGROUND_COLOR,
  containerStyle,
  showShareButton,
  hideCopyContestRow,
  source,
  isProtectedPickPromoVisible,
  ...copiers
}: SoloOverUnderCopyParlayRowContainerProps) {
  const styles = themed.useThemedStyles();
  const { aqua, lavender, backgroundDark } = useAppTheme();
  const dispatch = useAppDispatch();
  // The status is an object, so it is compared field by field; a new object with the same contents
  // doesn't draw the row again.
  const status = useAppSelectorShallowEqual((state) => getCopyStatusForParlay(state, parlay));
  const { loading, send } = useSending();
  // hideCopyContestRow takes away the copy button, the share button and the popular mark. The
  // names of the copiers and the way to the details stay.
  const canCopy = status.canCopyParlay && !hideCopyContestRow;
  // One colour for the link, the share icon and the button, made readable on the dark background;
  // aqua marks the promo.
  const accent = toLegible(isProtectedPickPromoVisible ? aqua : lavender, backgroundDark);
  const copy = () => send({ request: () => dispatch(copyEntry(parlay, source)) });
  return (
    <View style={{ backgroundColor }}>
      <CopiersLine {...copiers} showPopular={canCopy} status={status} />
      <Row style={[styles.row, containerStyle]}>
        <Touchable hitSlop={8} onPress={() => openEntry(parlay.parlay_id)} style={styles.details}>
          <TightText color={accent} style={styles.label}>
            VIEW DETAILS
          </TightText>
          <Icon color={accent} name="chevron-forward" size={14} />
        </Touchable>
        {canCopy && showShareButton && <ShareButton color={accent} parlay={parlay} />}
        {canCopy && (
          <CopyButton
            accentColor={accent}
            isPopular={isPopular(status)}
            loading={loading}
            mode={copyButtonMode}
            onPress={copy}
          />
        )}
      </Row>
    </View>
  );
}

function ShareButton({ parlay, color }: { parlay: Parlay; color: string }) {
  const canShare = useCanShare();
  // Each row of a list has this button, but hardly any its sheet.
  const [isOpen, setIsOpen] = useState<boolean>();
  // Comes after useState, so the hooks run in the same order if the answer changes between
  // renders.
  if (!canShare) return null;
  // Undefined means never opened, and no sheet is mounted. Closing sets false instead of
  // undefined, so the sheet stays mounted and is told to hide, and doesn't vanish at once.
  return (
    <>
      <IconButton
        color={color}
        label="Share"
        name="share-outline"
        onPress={() => setIsOpen(true)}
        size={20}
      />
      {isOpen !== undefined && (
        <ShareEntrySheet isVisible={isOpen} onClose={() => setIsOpen(false)} parlay={parlay} />
      )}
    </>
  );
}

/**
 * The details take all the free width, which pushes the buttons to the right edge.
 */
const themed = createThemedStyleSheet(() => ({
  row: { gap: 4, minHeight: 48, paddingLeft: 16, paddingRight: 16 },
  details: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 32 },
  label: { ...Fonts.Styles.Menu, flexShrink: 1 },
}));
