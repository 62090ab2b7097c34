import { KEYS, localize } from '@/core/localisation';
import { showNetworkActionFailureToastIfNeeded } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { UserMentionList } from '@/features/mentions';
import {
  clearUnreadMentions,
  getMentions,
  getUnreadMentionCount,
  getVisibleMentions,
} from '@/state/inbox';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { DrawerTab } from './drawer_tab';

export function LeftDrawerMentionsTab() {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const dispatch = useAppDispatch();
  const mentions = useAppSelector(getVisibleMentions);
  const hasUnread = useAppSelector((state) => getUnreadMentionCount(state) > 0);

  const markAll = (
    <Touchable
      onPress={() => dispatch(clearUnreadMentions()).then(showNetworkActionFailureToastIfNeeded)}
      style={styles.markAll}
    >
      <Icon color={theme.primaryText} name="checkmark-done" size={24} />
      <AppText style={styles.text}>{localize(KEYS.navigation.markAllRead)}</AppText>
    </Touchable>
  );

  return (
    <DrawerTab isEmpty={mentions.length === 0} load={() => dispatch(getMentions())}>
      <UserMentionList ListHeaderComponent={hasUnread ? markAll : undefined} mentions={mentions} />
    </DrawerTab>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  markAll: { flexDirection: 'row', alignItems: 'center', gap: 20, height: 44, paddingLeft: 24 },
  text: { ...Fonts.Styles.TextCtaSmall, color: theme.primaryText },
}));
