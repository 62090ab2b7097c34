/*
 * Draws one pill that opens a menu of ban lengths or, when isBanned is set, lifts the ban at once.
 * Both ways end in finish, which reports a failure and then has the profile fetched anew. The
 * button keeps no state of its own, so its label changes only when the parent passes another
 * isBanned.
 */
import type { Failure } from '@/core/api';
import { showNetworkActionFailureToastIfNeeded } from '@/core/message_bus';
import { useAppDispatch } from '@/core/store';
import { openPopUpMenu } from '@/state/native_ui';
import { ban, unban } from '@/state/user';
import { Pill } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { hexToRbgWithOpacity } from '@/utils/colors';

/**
 * The keys are the menu titles and the values are the days handed to ban, so '1 Week' bans for 7.
 * Object.entries keeps the order written here, which is the order of the menu.
 */
const DAYS = { '1 Day': 1, '1 Week': 7, '1 Month': 30, '1 Year': 365 };

interface BanButtonProps {
  userId: string;
  channelId: string;
  isBanned: boolean;
  /** Only the profile knows the bans, also after an answer that was lost. */
  reload: () => void;
}

/** A moderator's way to ban somebody from a channel, and to let them in again. */
export function BanButton({ userId, channelId, isBanned, reload }: BanButtonProps) {
  const styles = themed.useThemedStyles();
  const { salmon } = useAppTheme();
  const dispatch = useAppDispatch();

  // It runs for success as well as failure, since the label can only follow a change once the
  // parent has reloaded.
  function finish(outcome: Partial<Failure>) {
    showNetworkActionFailureToastIfNeeded(outcome);
    reload();
  }

  const durations = Object.entries(DAYS).map(([title, days]) => ({
    title,
    menuTitle: 'Ban for',
    onPress: () => dispatch(ban(userId, channelId, days)).then(finish),
  }));
  const press = () =>
    isBanned ? dispatch(unban(userId, channelId)).then(finish) : dispatch(openPopUpMenu(durations));

  return (
    <Pill height={32} onPress={press} style={styles.button}>
      <Icon color={salmon} name={isBanned ? 'lock-open' : 'ban'} size={isBanned ? 16 : 14} />
      <AppText color={salmon} style={Fonts.Styles.ButtonSmall}>
        {isBanned ? 'UNBAN' : 'BAN'}
      </AppText>
    </Pill>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  button: {
    gap: 6,
    marginRight: 8,
    paddingHorizontal: 14,
    backgroundColor: hexToRbgWithOpacity(theme.red, 0.15),
  },
}));
