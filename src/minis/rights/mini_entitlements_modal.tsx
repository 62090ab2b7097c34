/*
 * Turns the entitlements that a mini asks for into a list of choices and stores the user's answer.
 * The ticks start from the approvals in the store and then live in local state, where rows and the
 * "SELECT" button change them. "APPLY" dispatches them as one record and then closes the sheet;
 * before that, the store knows nothing of them.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MiniEntitlement } from '@/core/services';
import { useAppDispatch, useAppStore } from '@/core/store';
import { getApprovedEntitlements, type Mini, setEntitlements } from '@/state/mini';
import { GradientButton, OutlineButton } from '@/ui/buttons';
import { DragScrollView } from '@/ui/drag';
import { FlexFill } from '@/ui/layout';
import { RadioSelectGroup } from '@/ui/options';
import { SheetCard } from '@/ui/sheets';
import { AppText, BALANCED, useTextScale } from '@/ui/text';
import { Fonts, useAppTheme } from '@/ui/theme';
import { toggleItem } from '@/utils/lists';
import { EntitlementDisplayText, listGranted } from './entitlements';

/**
 * The sheet's height without its rows, at a text scale of 1. Four entitlements make it 260 + 34 *
 * 4 = 396, and a scale of 1.5 turns that into 594.
 */
const HEIGHT = 260;
const HEIGHT_OF_ITEM = 34;

interface Props {
  mini?: Mini;
  onClose: () => void;
}

/** What a mini asks for, for the user to choose from. Closing it without "APPLY" answers nothing. */
export function MiniEntitlementsModal({ mini, onClose }: Props) {
  return mini ? <Permissions mini={mini} onClose={onClose} /> : null;
}

function Permissions({ mini, onClose }: { mini: Mini; onClose: () => void }) {
  const { gradients, lilac, secondaryText } = useAppTheme();
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const textScale = useTextScale();
  const all = mini.entitlements ?? [];
  // Read once, on mounting, so a later change in the store doesn't overwrite the user's ticks.
  // Approvals that the mini doesn't ask for are left out by `listGranted`.
  const [selected, setSelected] = useState<readonly MiniEntitlement[]>(() =>
    listGranted(mini, getApprovedEntitlements(getState(), mini)),
  );
  // Lengths are enough to compare, as the ticks come from `all`. With nothing asked for, 0 equals
  // 0 and the button reads "SELECT NONE".
  const hasAll = selected.length === all.length;

  const toggle = (item: MiniEntitlement) => setSelected((held) => toggleItem(held, item));
  const apply = () => {
    // Unticked items get no key at all. Without ticks an empty record is still dispatched.
    dispatch(setEntitlements(mini, Object.fromEntries(selected.map((item) => [item, true]))));
    onClose();
  };

  const buttons = (
    <View style={styles.buttons}>
      <FlexFill>
        <OutlineButton
          borderColor={lilac}
          height={48}
          onPress={() => setSelected(hasAll ? [] : all)}
          text={hasAll ? 'SELECT NONE' : 'SELECT ALL'}
        />
      </FlexFill>
      <GradientButton
        gradient={gradients.lilac}
        height={48}
        onPress={apply}
        style={styles.button}
        text="APPLY"
      />
    </View>
  );
  return (
    <SheetCard
      footer={buttons}
      onClose={onClose}
      style={{ height: (HEIGHT + HEIGHT_OF_ITEM * all.length) * textScale }}
      title="Manage Permissions"
    >
      <DragScrollView>
        <AppText {...BALANCED} style={[styles.text, { color: secondaryText }]}>
          In order to improve your experience in this Mini, it is requesting access to the following
          data and features.
        </AppText>
        {all.length > 0 && (
          <RadioSelectGroup
            items={all.map((value) => ({ value, name: EntitlementDisplayText[value] ?? value }))}
            onSelected={toggle}
            selectedValues={selected}
          />
        )}
      </DragScrollView>
    </SheetCard>
  );
}

const styles = StyleSheet.create({
  text: { ...Fonts.Styles.Body2, textAlign: 'center', paddingHorizontal: 24, paddingBottom: 8 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
