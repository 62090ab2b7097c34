/*
 * Offers what a user can do with a mini from its header: share it to a chat, report a bug by mail
 * or manage its permissions. An effect also asks for the permissions by itself while
 * `asksForRights` holds. Once that question is dismissed, the same menu is drawn inside a tooltip
 * that points to it.
 */
import { useEffect, useState } from 'react';
import { AnalyticsTracker } from '@/core/analytics';
import { logException } from '@/core/crash';
import { showToast } from '@/core/message_bus';
import { API_LEVEL, MiniCategory } from '@/core/services';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { getAppVersion } from '@/platform/device_info';
import { openOutside } from '@/platform/external_links';
import { updateService } from '@/platform/updates';
import { getApprovedEntitlements, type Mini } from '@/state/mini';
import { openShareModal } from '@/state/share';
import { Icon } from '@/ui/icons';
import { ContextMenuDefault } from '@/ui/menus';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { MiniTooltipSequenceNumber, SequentialTabTooltip } from '@/ui/tooltips';
import { useQueryEntitlements } from '../rights';

interface Report {
  userId?: string;
  leagueId?: string;
  /** Of the update that runs. */
  label?: string;
}

/** The mail with which the user tells a mini's maker of a fault. */
export function createReportAddress(mini: Mini, { userId, leagueId, label = '0' }: Report): string {
  // The empty first line leaves the user room to write above the rule. Lines end in CRLF, as mail
  // links require. The league's line is left out without an id. A leading "v" is cut from the
  // label before one is added, so "v12" and "12" both end as "v12", and no label gives "v0".
  const body = [
    '',
    '---',
    '',
    'Please describe the problem in the space above. Thank you for your feedback.',
    '',
    `User ID: ${userId}`,
    ...(leagueId ? [`League ID: ${leagueId}`] : []),
    `App Version: ${getAppVersion()} v${label.replace(/^v/, '')}`,
    `API Level: ${API_LEVEL}`,
    `Mini ID: ${mini.id}`,
  ].join('\r\n');
  const subject = encodeURIComponent(`Bug Report: ${mini.name}`);
  const address = encodeURIComponent(mini.email ?? '').replace('%40', '@');
  return `mailto:${address}?subject=${subject}&body=${encodeURIComponent(body)}`;
}

interface MiniMenuProps {
  mini: Mini;
  /** The league that the mini is about. */
  leagueId?: string;
  /** It is at work: when it first opens, the user is asked for its rights. */
  asksForRights: boolean;
}

/** What the user can do about a mini. */
export function MiniMenu({ mini, leagueId, asksForRights }: MiniMenuProps) {
  const styles = themed.useThemedStyles();
  const { primaryText } = useAppTheme();
  const dispatch = useAppDispatch();
  const userId = useAppSelector((state) => state.auth.user?.user_id);
  const approved = useAppSelector((state) => getApprovedEntitlements(state, mini));
  const { queryEntitlements } = useQueryEntitlements(mini);
  // Whoever has seen the question learns where to find it again.
  const [hasAnswered, setHasAnswered] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: asks again when one of these changes
  useEffect(() => {
    // Runs on opening and again when the mini, its approved rights or `asksForRights` change. A
    // mini that isn't open passes false and asks nothing.
    if (asksForRights) queryEntitlements({ dismissCallback: () => setHasAnswered(true) });
  }, [mini.id, approved, asksForRights]);

  function share() {
    const { id, name, description, version } = mini;
    const shared = { name, description, id, version, type: 'mini' };
    dispatch(openShareModal(shared, 'mini', undefined, true));
    AnalyticsTracker.mini_trackShare(id);
  }

  async function report() {
    AnalyticsTracker.mini_trackReport(mini.id);
    // A failed lookup is logged and doesn't stop the report; the label is only an extra in the
    // mail.
    const update = await updateService.getRunning().catch(logException);
    const address = createReportAddress(mini, { userId, leagueId, label: update?.label });
    // Any outcome but 'opened' counts as having no mail client, so the user isn't left with a
    // press that did nothing.
    if ((await openOutside(address)) !== 'opened') {
      showToast({ text: 'Email client not detected.' });
    }
  }

  // One list serves both the menu's options and the handling of a choice, so a new action needs
  // just an entry here. `value` must be unique, because the chosen entry is found by it. Minis of
  // the local developer category can't be shared, and permissions appear only for a mini that
  // declares some.
  const entries = [
    {
      value: 'chat',
      text: 'Share to chat',
      icon: 'chatbubble-outline',
      isShown: mini.category !== MiniCategory.LOCAL_DEVELOPER,
      run: share,
    },
    { value: 'report', text: 'Report a bug', icon: 'bug-outline', isShown: true, run: report },
    {
      value: 'entitlements',
      text: 'Manage Permissions',
      icon: 'shield-checkmark-outline',
      isShown: !!mini.entitlements,
      // Asked for by hand, hence `force`, which the effect above leaves out.
      run: () => queryEntitlements({ force: true }),
    },
  ] as const;
  // `run` may return a promise, as `report` does; `void` drops it, since the menu waits for
  // nothing.
  const menu = (
    <ContextMenuDefault
      accessibilityLabel="Manage mini"
      contentContainerStyle={styles.button}
      onSelect={(chosen) => void entries.find(({ value }) => value === chosen)?.run()}
      options={entries
        .filter(({ isShown }) => isShown)
        .map(({ value, text, icon }) => ({
          value,
          text,
          iconComponent: <Icon color={primaryText} name={icon} size={18} />,
        }))}
      title="MANAGE MINI"
    >
      <Icon color={primaryText} name="ellipsis-vertical" size={18} />
    </ContextMenuDefault>
  );
  // Starts out false on each mount, so the tooltip wraps the menu only after a question was
  // dismissed during this visit.
  if (!hasAnswered) return menu;
  return (
    <SequentialTabTooltip
      delay={750}
      tooltipKey="minis"
      tooltipPlacement="bottom"
      tooltipSequenceNumber={MiniTooltipSequenceNumber.ManageMini}
      tooltipText="Update permissions here at any time"
      tooltipTitle="Data Sharing"
    >
      {menu}
    </SequentialTabTooltip>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  button: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.backgroundCard,
  },
}));
