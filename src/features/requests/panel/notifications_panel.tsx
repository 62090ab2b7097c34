/*
 * Fills the panel's frame with the requests that still wait for an answer. The store hands them
 * over oldest first; the panel cuts them to what the screen can hold, turns them round and groups
 * them by heading. From the number of cards and groups it computes the list height that PanelFrame
 * needs for its places. The frame then decides when the heading, the single preview card and the
 * rows are drawn.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import type { FriendRequest } from '@/state/request';
import { Touchable } from '@/ui/buttons';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import { AppText, useTextScale } from '@/ui/text';
import { createThemedStyleSheet, Fonts, type Theme, useAppTheme } from '@/ui/theme';
import { getRequestLook } from '../cards/request_looks';
import { RequestPreviewItem } from '../cards/request_preview_item';
import { type FilterName, useRequests, useRequestsLoad } from '../use_requests';
import { PanelFrame, type PanelPlacement } from './panel_frame';
import { PanelHeading } from './panel_heading';
import { CARD_GAP, getListHeight, getMostItems, KIND_HEADING_HEIGHT } from './sizes';

/**
 * These three fields tell requests apart. As the preview card's key they give the next request a
 * fresh card once the newest is answered, so no spinner state carries over.
 */
const keyOf = (request: FriendRequest) =>
  [request.request_type, request.requester_id, request.type_id].join();

/** Each kind stands where its first request does. */
function sortIntoKinds(requests: readonly FriendRequest[], theme: Theme) {
  // A Map keeps the order in which keys were first set. Requests 1, 2 and 3 with the headings A, B
  // and A become A with 1 and 3, then B with 2.
  const kinds = new Map<string, FriendRequest[]>();
  for (const request of requests) {
    // Requests without a look or a heading are gathered under one empty heading.
    const heading = getRequestLook(request, theme)?.heading ?? '';
    kinds.set(heading, [...(kinds.get(heading) ?? []), request]);
  }
  return [...kinds];
}

/** The requests that wait for the user's answer, the newest first, as many as the screen has room for. */
export function NotificationsPanel({
  filter,
  ...placement
}: PanelPlacement & { filter?: FilterName }) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const { status, load } = useRequestsLoad();
  const textScale = useTextScale();
  // A height of 640 gives floor((640 - 200) / 111) = 3 requests. Selecting the result and not the
  // height spares a render when a resize leaves the number as it was.
  const most = useAppSelector((state) => getMostItems(state.device.height));
  const waiting = useRequests(filter);
  // The newest are at the end, so the cut is made there. "most" is at least 1, which matters
  // because slice(-0) would return the whole list. The slice is a copy, so reversing it leaves the
  // store's array alone.
  const listed = waiting.slice(-most).reverse();
  const kinds = sortIntoKinds(listed, theme);
  const newest = listed.at(0);
  // With nothing to show, a panel over another screen disappears, while a locked one stays and
  // tells the state of the load.
  if (!newest && !placement.isLocked) return null;

  // One of these is drawn only while no request is listed, so a reload does not hide requests that
  // are already there.
  const withoutRequests = {
    loading: <LoadingView />,
    failed: <FailedView onRetry={load} />,
    loaded: (
      <EmptyView
        icon="checkmark-done"
        message="Invitations and requests will show up here."
        title="You're all caught up"
      />
    ),
  };

  // Three cards of two kinds at a text scale of 1 take 3 * 84 + 2 * 27 = 306.
  return (
    <PanelFrame
      {...placement}
      listHeight={getListHeight(listed.length, kinds.length, textScale)}
      newest={newest?.created ?? 0}
      renderHeading={(close) => (
        <PanelHeading onClose={close} unlisted={waiting.length - listed.length} />
      )}
      renderPreview={(open) =>
        newest && (
          <View style={styles.preview}>
            {waiting.length > 1 && <View style={styles.stack} />}
            <RequestPreviewItem isCollapsed item={newest} key={keyOf(newest)} />
            <Touchable
              accessibilityLabel="Show all requests"
              onPress={open}
              style={styles.opener}
            />
          </View>
        )
      }
    >
      {!newest && withoutRequests[status]}
      {kinds.map(([heading, requests]) => (
        <View key={heading} style={styles.kind}>
          <AppText accessibilityRole="header" style={styles.heading}>
            {heading}
          </AppText>
          {requests.map((request) => (
            <View key={keyOf(request)} style={styles.card}>
              <RequestPreviewItem item={request} />
            </View>
          ))}
        </View>
      ))}
    </PanelFrame>
  );
}

/**
 * The opener's 96 on the right are the card's padding of 12, two answers of 32 and a gap of 10
 * before each. They must change together, or the opener would cover an answer.
 */
const themed = createThemedStyleSheet((theme) => ({
  preview: {
    marginTop: 5,
    borderRadius: 16,
    // The second lets no list through between the card and the tab bar.
    boxShadow: `0 0 20px 12px ${theme.backgroundBase}, 0 10px 0 0 ${theme.backgroundBase}`,
  },
  stack: {
    position: 'absolute',
    top: -5,
    left: 16,
    right: 16,
    height: 32,
    borderRadius: 16,
    backgroundColor: theme.gray500,
  },
  // All of the card but its two answers.
  opener: { position: 'absolute', inset: 0, right: 96 },
  kind: { paddingHorizontal: 12 },
  heading: {
    ...Fonts.Styles.Overline,
    lineHeight: KIND_HEADING_HEIGHT,
    paddingLeft: 8,
    textTransform: 'uppercase',
    color: theme.secondaryText,
  },
  card: { marginBottom: CARD_GAP },
}));
