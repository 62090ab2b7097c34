/*
 * Lets users switch their alerts and blocks on and off and set the amounts in a sheet. Switching
 * on only opens the sheet, and a request goes out once an amount is saved; switching off sends the
 * removal at once. The limits in the store are what counts, and a wanted switch position is laid
 * over them until the held limit changes or the change is given up. Saving and removing both go
 * through send, which marks the limit as busy and reports a failure.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { type LimitIdentifier, PLAY_LIMITS } from '@/constants/play_limits';
import { type Failure, toReasons } from '@/core/api';
import { ask, showAlert } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CollapsingTitleScreen } from '@/navigation';
import type { PlayLimit } from '@/state/auth';
import {
  clearResponsibleGamingLimit,
  getLimitsOnPlay,
  updateResponsibleGamingLimit,
} from '@/state/responsible_gaming';
import { SwipeModal } from '@/ui/sheets';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { AmountSheet } from '../amount_sheet';
import { LimitRow } from './limit_row';
import { countsContests, findLimitFault, LABELS, SECTIONS, writeBounds } from './limit_rows';

/**
 * Shown in the sheet and again in the question before saving. The 90 is only text: the lock itself
 * is counted with BLOCK_LOCK_PERIOD in findLockEnd, so the two have to be changed together.
 */
const BLOCK_NOTE =
  'Once set, no limit may be stopped or changed (except to make it more restrictive) for 90 days.';

const confirmBlock = () =>
  ask({ title: 'Would you like to save?', message: BLOCK_NOTE, confirm: 'Continue' });

/** What a switch shows from its press until the limit that the server held then has given way. */
interface Ahead {
  isOn: boolean;
  /**
   * Undefined if no limit was held at the press. It is compared by identity, so a new object from
   * the store ends the lead even when its amount is the same.
   */
  over?: PlayLimit;
}

/** Limits that users set on their own play: an alert asks before it goes on, a block stops. */
export function LimitsOnPlaySettingsScreen() {
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const limits = useAppSelector(getLimitsOnPlay);
  // The limit whose sheet is open; undefined means that the sheet is closed.
  const [editing, setEditing] = useState<LimitIdentifier>();
  const [ahead, setAhead] = useState<Partial<Record<LimitIdentifier, Ahead>>>({});
  // A list, because requests for different limits may run at the same time.
  const [busy, setBusy] = useState<readonly LimitIdentifier[]>([]);

  // Without a position the entry is dropped and the switch follows the store again.
  const show = (identifier: LimitIdentifier, isOn?: boolean) =>
    setAhead((all) => ({
      ...all,
      [identifier]: isOn === undefined ? undefined : { isOn, over: limits[identifier] },
    }));
  const isOn = (identifier: LimitIdentifier) => {
    const held = limits[identifier];
    const shown = ahead[identifier];
    // With nothing held, a press to on stores over as undefined. That equals what is held, so the
    // switch shows on. When the saved limit arrives the two differ, and the switch shows on
    // because a limit is held.
    return shown && shown.over === held ? shown.isOn : !!held;
  };

  // The request must resolve with its errors and not reject, because the steps after it, which
  // free the row, run only then.
  async function send(
    identifier: LimitIdentifier,
    verb: string,
    request: () => Promise<Partial<Failure>>,
  ) {
    // This and the removal below work on the latest list, so a request for another limit that
    // starts or ends in between isn't lost.
    setBusy((all) => [...all, identifier]);
    const { errors } = await request();
    setBusy((all) => all.filter((each) => each !== identifier));
    if (!errors) return;
    // Comes before the alert, so the switch is already back in place while the alert waits for its
    // answer.
    show(identifier);
    await showAlert({
      title: `Could not ${verb} ${LABELS[identifier]}`,
      message: toReasons(errors)[0],
    });
  }

  async function save(identifier: LimitIdentifier, amount: number) {
    const { kind, frequency } = PLAY_LIMITS[identifier];
    // An alert is sent without a question. If the question about a block is declined, nothing is
    // sent and the switch returns to what is held.
    if (kind === 'block' && !(await confirmBlock())) return show(identifier);
    const request = () => dispatch(updateResponsibleGamingLimit(identifier, frequency, amount));
    await send(identifier, 'update', request);
  }

  function toggle(identifier: LimitIdentifier, next: boolean) {
    // Moves the switch before anything is sent, so it answers the press at once, both while the
    // sheet is open and while a removal is under way.
    show(identifier, next);
    if (next) return setEditing(identifier);
    return send(identifier, 'remove', () => dispatch(clearResponsibleGamingLimit(identifier)));
  }

  const renderRow = (identifier: LimitIdentifier) => (
    <LimitRow
      activeLimit={limits[identifier]}
      identifier={identifier}
      isBusy={busy.includes(identifier)}
      isOn={isOn(identifier)}
      onPressEdit={() => setEditing(identifier)}
      onToggleEnabled={(next) => toggle(identifier, next)}
    />
  );

  return (
    <CollapsingTitleScreen
      subtitle="An alert asks before you go on. A block holds for 90 days."
      title="Limits on Play"
    >
      <View style={styles.page}>
        {SECTIONS.map(({ title, period, limits: [alert, block] }) => (
          <View key={title} style={styles.section}>
            <View style={styles.heading}>
              <AppText role="heading" style={styles.title}>
                {title}
              </AppText>
              <AppText style={styles.period}>{period}</AppText>
            </View>
            <View style={styles.card}>
              {renderRow(alert)}
              <View style={styles.rule} />
              {renderRow(block)}
            </View>
          </View>
        ))}
      </View>
      <LimitSheet
        held={editing && limits[editing]}
        identifier={editing}
        onClose={() => {
          // Takes back a switch that was turned on but not saved: it goes off if nothing is held
          // and stays on if the sheet was opened to edit a held limit.
          if (editing) show(editing);
          setEditing(undefined);
        }}
        onSave={(identifier, amount) => {
          // Set here once more because closing the sheet drops the entry, and because the pencil
          // opens the sheet without going through toggle. The identifier comes from the sheet, so
          // this doesn't depend on editing, which closing clears.
          show(identifier, true);
          save(identifier, amount);
        }}
      />
    </CollapsingTitleScreen>
  );
}

interface LimitSheetProps {
  identifier?: LimitIdentifier;
  /**
   * What the server holds for this identifier. Its amount fills the field at first and is the
   * ceiling for a locked block.
   */
  held?: PlayLimit;
  onClose: () => void;
  onSave: (identifier: LimitIdentifier, amount: number) => void;
}

/**
 * The modal stays mounted and is driven by visible, while its content exists only with an
 * identifier, so each opening starts from the held amount again. The typed text goes through
 * Number before the check, which makes an empty field 0 and "12.5" a fraction that is refused.
 */
function LimitSheet({ identifier, held, onClose, onSave }: LimitSheetProps) {
  const styles = themed.useThemedStyles();
  const label = identifier && LABELS[identifier];
  return (
    <SwipeModal
      isBottomAlign
      isFluidHeight
      label={label ?? ''}
      onClose={onClose}
      visible={!!identifier}
    >
      {identifier && (
        <AmountSheet
          check={(text) => findLimitFault(identifier, Number(text), held)}
          defaultText={held && `${held.amount}`}
          note={writeBounds(identifier)}
          onClose={onClose}
          onSave={(amount) => onSave(identifier, amount)}
          subtitle={SECTIONS.find(({ limits }) => limits.includes(identifier))?.unit}
          symbol={countsContests(identifier) ? '' : '$'}
          title={LABELS[identifier]}
        >
          {PLAY_LIMITS[identifier].kind === 'block' && (
            <AppText style={styles.note}>{BLOCK_NOTE}</AppText>
          )}
        </AmountSheet>
      )}
    </SwipeModal>
  );
}

/**
 * The card has no padding, since each LimitRow brings its own 16; that lets the rule between the
 * two rows run from edge to edge.
 */
const themed = createThemedStyleSheet((theme) => ({
  page: { gap: 24, paddingHorizontal: 16, paddingTop: 8 },
  section: { gap: 8 },
  heading: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  title: { ...Fonts.Styles.Subhead, color: theme.primaryText },
  period: { ...Fonts.Styles.Body2, color: theme.secondaryText },
  card: { borderRadius: 16, backgroundColor: theme.backgroundCard },
  rule: { height: 1, backgroundColor: theme.gray600 },
  note: { ...Fonts.Styles.Body2, textAlign: 'center', color: theme.primaryText },
}));
