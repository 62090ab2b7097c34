/*
 * Offers three ways to share on one card. The ticked leagues are the only state here: the picker
 * reads and replaces the set, and the SHARE button exists only while it has members. Leagues and
 * friends each lead to a screen that receives the request, after which the sheet closes. An
 * outside target is given `onClose` instead and decides for itself.
 */
import { useState } from 'react';
import { navigateMain } from '@/navigation';
import { GradientButton, Touchable } from '@/ui/buttons';
import { FOOT_BUTTON_HEIGHT, useToastClearance } from '@/ui/feedback';
import { Icon } from '@/ui/icons';
import { Center, Row } from '@/ui/layout';
import { SheetCard } from '@/ui/sheets';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import type { ShareRequest } from '../share_request';
import { LeaguePicker } from './league_picker';
import { OUTSIDE_TARGETS } from './outside_targets';
import { ShareTargets, TARGET_WIDTH, Target } from './share_targets';

interface ShareSheetProps {
  request: ShareRequest;
  /**
   * The modal lowers its height by the same flag, so both must be given the same value.
   */
  hideExternal?: boolean;
  onClose: () => void;
}

/** Where something can be shared to: leagues, friends, and other apps. */
export function ShareSheet({ request, hideExternal, onClose }: ShareSheetProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  // The ticks last as long as this mount. A new key from the modal begins with an empty set.
  const [selectedSet, setSelectedSet] = useState<ReadonlySet<string>>(new Set());
  // Once a league is ticked the SHARE button takes the foot of the card, and toasts need to clear
  // its height. Without ticks there is no button and nothing to clear.
  useToastClearance(selectedSet.size > 0 ? FOOT_BUTTON_HEIGHT : 0);

  // Carries the request alone: ticked leagues do not go along.
  function shareToFriends() {
    navigateMain('ShareToDmScreen', request);
    onClose();
  }
  // The next screen maps over its ids, so the set becomes an array. It keeps the order of ticking:
  // a and b ticked, then a unticked and ticked again, gives b, a.
  function shareToLeagues() {
    navigateMain('ShareContentScreen', { ...request, leagueIds: [...selectedSet] });
    onClose();
  }

  return (
    <SheetCard onClose={onClose} title="Share to league">
      <LeaguePicker onSelected={setSelectedSet} selectedSet={selectedSet} />
      <Touchable onPress={shareToFriends} style={styles.friends}>
        <AppText style={styles.title}>Share to friends on Tavolen</AppText>
        <Icon color={theme.secondaryText} name="search" size={20} />
      </Touchable>
      {!hideExternal && (
        <>
          <Row style={styles.header}>
            <AppText role="heading" style={styles.title}>
              Share to
            </AppText>
          </Row>
          <ShareTargets>
            {OUTSIDE_TARGETS.map(({ label, icon, color, share }) => (
              <Target key={label} label={label} onPress={() => share(request, onClose)}>
                <Center style={[styles.circle, { backgroundColor: color }]}>
                  <Icon color={theme.white} name={icon} size={26} />
                </Center>
              </Target>
            ))}
          </ShareTargets>
        </>
      )}
      {selectedSet.size > 0 && (
        <GradientButton
          gradient={[theme.mint, theme.mint]}
          onPress={shareToLeagues}
          style={styles.share}
          text="SHARE"
          type="dark"
        />
      )}
    </SheetCard>
  );
}

/**
 * `marginTop: 'auto'` takes up the free height above the SHARE button and so pushes it to the foot
 * of the card.
 */
const themed = createThemedStyleSheet((theme) => ({
  header: { height: 52, paddingLeft: 16, paddingRight: 4 },
  title: { ...Fonts.Styles.Subhead, flex: 1, lineHeight: 22, color: theme.primaryText },
  friends: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 52,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: `${theme.lavender}1a`,
  },
  circle: { width: TARGET_WIDTH, height: TARGET_WIDTH, borderRadius: TARGET_WIDTH / 2 },
  share: { marginTop: 'auto', marginHorizontal: 16, marginBottom: 12 },
}));
