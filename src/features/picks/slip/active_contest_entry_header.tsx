import { COPIED_LINK_PREFIX } from '@/constants/links';
import { openGlobalModal } from '@/core/message_bus';
import { copyToClipboard } from '@/platform/clipboard';
import { vibrate } from '@/platform/haptics';
import { getOutcomeForLineGroup } from '@/rules/picks';
import { Touchable } from '@/ui/buttons';
import { getSportIcon } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, toLegible, useAppTheme } from '@/ui/theme';
import { ContestEntryCardFrame, DARK_BACKGROUND_COLOR } from '../entries/contest_entry_card_frame';
import { type EntrySlip, entrySlip, type Slip } from './entry_slip';
import { useSlip } from './slip_context';

export const ITEM_HEADER_HEIGHT = 50;

const LINK = `${COPIED_LINK_PREFIX}picks/entry?`;

/** Opens the app with the same picks on the slip. */
export const getSlipLink = ({ lineGroupsMap, lineIdsMap }: EntrySlip): string =>
  LINK +
  Object.entries(lineGroupsMap)
    .map(([key, group], index) => {
      const outcome = getOutcomeForLineGroup(group, lineIdsMap[key]);
      const pick = [group.sport, group.subject_id, group.wager_type, outcome].filter(Boolean);
      return `line${index + 1}=${pick.join('__')}`;
    })
    .join('&');

async function copyLink() {
  await copyToClipboard(getSlipLink(entrySlip.read()));
  vibrate(100);
}

interface HeaderProps {
  sports: readonly string[];
  isEditing: boolean;
  setIsEditing: (isEditing: boolean) => void;
}

const readName = ({ customEntryName }: Slip) => customEntryName;

/** The slip's title, which copies a link to its picks when it is held, and the way to edit them. */
export function ActiveContestEntryHeader({ sports, isEditing, setIsEditing }: HeaderProps) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const name = useSlip(readName);
  const icon = sports.length === 1 ? getSportIcon(sports[0]) : undefined;
  const onClear = () => {
    setIsEditing(false);
    entrySlip.read().resetStateContext();
  };
  const clear = () =>
    openGlobalModal({
      modal: 'clear_squad_entry',
      modalPosition: 'bottom',
      modalParams: { onClear },
    });
  return (
    <ContestEntryCardFrame.Header style={styles.header}>
      {isEditing ? (
        <Touchable hitSlop={12} onPress={clear}>
          <AppText style={[styles.word, { color: toLegible(theme.red, DARK_BACKGROUND_COLOR) }]}>
            CLEAR ALL
          </AppText>
        </Touchable>
      ) : (
        <Touchable
          accessibilityHint="Hold it to copy a link to these picks"
          activeOpacity={1}
          onLongPress={copyLink}
          style={styles.title}
        >
          {icon && <Picture size={20} source={icon} style={{ tintColor: theme.primaryText }} />}
          <AppText numberOfLines={1} style={styles.name}>
            {name || 'Full Game Entry Slip'}
          </AppText>
        </Touchable>
      )}
      <Touchable hitSlop={12} onPress={() => setIsEditing(!isEditing)}>
        <AppText style={[styles.word, { color: toLegible(theme.lilac, DARK_BACKGROUND_COLOR) }]}>
          {isEditing ? 'DONE' : 'EDIT'}
        </AppText>
      </Touchable>
    </ContestEntryCardFrame.Header>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    height: ITEM_HEADER_HEIGHT,
    paddingTop: 8,
  },
  title: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 8 },
  name: { ...Fonts.Styles.Subhead, flexShrink: 1, color: theme.white },
  word: { ...Fonts.Styles.Menu },
}));
