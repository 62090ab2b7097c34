/*
 * Draws one message of a chat, as a notice or as a full row with avatar, header, body and
 * reactions. The item reads from the store whether the author is hidden and who has read up to the
 * message, then bundles what identifies the message into a subject. That subject goes to the menu
 * and to the row alike, so both speak of the same message. The row works out who is speaking and
 * hands the results down to the header, the body and the reactions bar, which all share one
 * handler for the menu.
 */
import { StyleSheet } from 'react-native';
import { messageStream } from '@/core/message_bus';
import { defaultWithEmptyArray, useAppSelector } from '@/core/store';
import { BareView } from '@/platform/bare_view';
import type { CachedComment } from '@/state/comment';
import { isAuthorHidden } from '@/state/local_data';
import { getLastReadUsersMap } from '@/state/read_receipt';
import { getCurrentRole, type getPermissions } from '@/state/role';
import { Avatar } from '@/ui/avatars';
import { BarePressable, Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Center, FlexFill } from '@/ui/layout';
import { useAppTheme, useGetTheme } from '@/ui/theme';
import { type MenuSubject, type OpenMenu, openMessageMenu } from '../menu/open_menu';
import { ReactionsBar } from '../reactions/reactions_bar';
import { isNotice, NoticeRow } from '../system/notice_row';
import { SYSTEM_MESSAGE_TYPES } from '../system/system_message';
import { CommentBody } from './comment_body';
import { CommentHeader } from './comment_header';
import { isQuoteHidden } from './hidden_quote';
import { AVATAR_SIZE, rowLayout } from './layout';
import { NewDivider } from './new_divider';
import { startReply } from './start_reply';
import { useOpenProfile } from './use_open_profile';

export interface CommentItemProps extends Omit<MenuSubject, 'comment' | 'sport'> {
  comment: CachedComment | undefined;
  /** The viewer's, in the channel. */
  permissions?: ReturnType<typeof getPermissions>;
  /** Names the author also in the middle of a group. */
  isShowUser?: boolean;
  isShowPinned?: boolean;
  /** The viewer can't write there. */
  isClosed?: boolean;
  /** A jump has led here. */
  isDeepLinkMessage?: boolean;
  isShowGoToComment?: boolean;
  shouldShowLastReadIndicator?: boolean;
  isMostRecentMessage?: boolean;
  /** For a conversation within a league. */
  leagueDmLeagueId?: string | null;
  onPressGoToComment?: () => void;
}

/** One message of any chat. It takes no room when either side has blocked the other. */
export function CommentItem({ comment, ...props }: CommentItemProps) {
  const { chatType, parentId, channelId } = props;
  // The hooks run before the early return below, since React needs the same hooks at each render.
  // A missing comment is therefore looked up with an empty id.
  const isHidden = useAppSelector((state) =>
    isAuthorHidden(state, comment?.author_id ?? '', props.permissions),
  );
  // Looks the chat's parent up as a league, so it is undefined where the parent isn't a loaded
  // one.
  const sport = useAppSelector((state) => state.league.leaguesMap[parentId]?.sport);
  const readIndicators = useAppSelector((state) => {
    const readers = getLastReadUsersMap(state, chatType, parentId, state.auth.user?.user_id);
    // A message that nobody has read up to, or that has no id yet, gets the fallback instead of
    // undefined.
    return defaultWithEmptyArray(readers[comment?.message_id ?? '']);
  });
  if (!comment || isHidden) return null;
  const subject = { comment, chatType, parentId, channelId, sport };
  // Passes the press on to the menu together with the subject, so the children need not know which
  // message they belong to.
  const openMenu: OpenMenu = (press) => openMessageMenu(subject, press);
  const row = { subject, readIndicators, openMenu };
  return (
    <>
      {props.shouldShowLastReadIndicator && <NewDivider />}
      {isNotice(comment) ? <NoticeRow {...row} /> : <MessageRow {...props} {...row} />}
      {props.isMostRecentMessage && (
        <BarePressable
          {...unnamed}
          onLongPress={openMenu}
          onPress={openMenu}
          style={styles.strip}
        />
      )}
    </>
  );
}

interface MessageRowProps extends Omit<CommentItemProps, 'comment'> {
  subject: MenuSubject;
  readIndicators: readonly string[];
  openMenu: OpenMenu;
}

/**
 * The whole width answers to a long press only, while the body within also takes a plain press. A
 * row without a header leaves out the avatar's column and is styled to keep its place.
 */
function MessageRow({ subject, readIndicators, openMenu, ...props }: MessageRowProps) {
  const { comment, chatType, parentId, channelId } = subject;
  const { author_id: authorId, author_is_bot: isBot, author_display_name: name } = comment;
  const theme = useGetTheme();
  const { mint, backgroundCard } = useAppTheme();
  const openProfile = useOpenProfile(subject);
  const isOwn = useAppSelector((state) => state.auth.user?.user_id === authorId);
  const role = useAppSelector((state) => getCurrentRole(state, channelId, comment.author_role_id));
  // The author's settings in this league, whose avatar and team name come before the general ones.
  // A bot has none, nor has an author in a chat whose parent isn't a loaded league, and then the
  // comment's own avatar is used.
  const team = useAppSelector(({ league }) =>
    isBot ? undefined : league.usersInLeagueMap[parentId]?.[authorId]?.metadata,
  );
  const kind = comment.attachment?.type ?? '';
  // A message without an attachment has the empty kind.
  const isSystem = SYSTEM_MESSAGE_TYPES.has(kind);
  const isEntry = kind === 'parlay_created';
  // Decides on the avatar's column. A system message in the middle of a group still gets its
  // header line, though no emblem beside it, because the header below asks for either condition.
  const hasHeader = comment.isFirstOfCommentGroup || props.isShowUser || isEntry;
  // Undefined disables the press on the avatar as well as on the name.
  const openAuthor = isBot ? undefined : () => openProfile(authorId);
  const isInLeague = chatType === 'league' || !!props.leagueDmLeagueId;
  // Kept apart from the hiding of the author: here the message stays, and only the words it quotes
  // are left out.
  const hidesQuote = useAppSelector((state) => isQuoteHidden(state, subject, props.permissions));
  const highlight = { backgroundColor: isInLeague ? theme.selectedChatColor : backgroundCard };

  function goTo() {
    const { message_id: deepLinkMessageId } = comment;
    // Without an id there is nothing to lead the list to, but the caller's callback still runs,
    // for instance to leave the screen.
    if (deepLinkMessageId)
      messageStream.onNext({ type: 'chat_list', action: 'deepLink', parentId, deepLinkMessageId });
    props.onPressGoToComment?.();
  }

  return (
    <BarePressable
      {...unnamed}
      onLongPress={openMenu}
      style={[
        rowLayout.row,
        (hasHeader || isSystem) && styles.first,
        props.isDeepLinkMessage && highlight,
      ]}
    >
      {hasHeader && (
        <BareView style={rowLayout.side}>
          {isSystem ? (
            <Center style={[styles.emblem, { backgroundColor: theme.selectedChatColor }]}>
              <Icon color={mint} name="megaphone" size={18} />
            </Center>
          ) : (
            <Touchable
              accessibilityLabel={`${name} profile`}
              disabled={!openAuthor}
              onPress={openAuthor}
            >
              <Avatar
                avatar={team?.avatar || comment.author_avatar}
                displayName={name}
                leagueId={parentId}
                showHepIndicator
                showLatestWinnerIndicator
                userId={authorId}
                width={AVATAR_SIZE}
              />
            </Touchable>
          )}
        </BareView>
      )}
      <FlexFill style={!hasHeader && rowLayout.besideNothing}>
        {(hasHeader || isSystem) && (
          <CommentHeader
            comment={comment}
            isSystem={isSystem}
            isOwn={isOwn}
            onGoTo={props.isShowGoToComment ? goTo : undefined}
            onOpenProfile={openAuthor}
            onReply={props.isClosed ? undefined : () => startReply(parentId, comment)}
            roleName={role?.name}
            teamName={team?.team_name}
          />
        )}
        <CommentBody
          {...subject}
          isSystem={isSystem}
          readIndicators={readIndicators}
          openMenu={openMenu}
          isPinned={!!(props.isShowPinned && comment.pinned)}
          isQuoteHidden={hidesQuote}
          onOpenProfile={openProfile}
        />
        <ReactionsBar
          comment={comment}
          onPressShowCommentReactionMenu={openMenu}
          style={isEntry && rowLayout.underAvatar}
        />
      </FlexFill>
    </BarePressable>
  );
}

/** Room for the thumb only: keyboards and screen readers reach the menu through the body. */
const unnamed = { accessible: false, tabIndex: -1 } as const;

/**
 * The emblem has the size of an avatar, so the text beside either starts at the same place. The
 * strip lies under the most recent message and opens that message's menu.
 */
const styles = StyleSheet.create({
  first: { marginTop: 8, paddingTop: 4 },
  emblem: { width: AVATAR_SIZE, height: AVATAR_SIZE, borderRadius: AVATAR_SIZE / 2 },
  strip: { height: 15, cursor: 'auto' },
});
