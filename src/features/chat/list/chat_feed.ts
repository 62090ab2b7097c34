import {
  messageStream,
  showNetworkActionFailureToastIfNeeded,
  showToast,
} from '@/core/message_bus';
import { mainSocket } from '@/core/realtime';
import { appStore } from '@/core/store';
import { afterFrame } from '@/platform/idle';
import {
  type CachedComment,
  CHAT_KEY,
  type ChatCacheEntry,
  type Comment,
  getMessages,
  getNewerMessages,
  getOlderMessages,
  joinChat,
  messagesLoadedFromLocalCache,
  SyncStorage,
} from '@/state/comment';
import { getParentDataForChat } from '@/state/inbox';
import { isAuthorHidden } from '@/state/local_data';
import { findSteadyStretch } from '@/state/network';
import { groupReadReceipts } from '@/state/read_receipt';
import { getPermissions } from '@/state/role';
import { Duration } from '@/utils/duration';
import { adjustId, isGreaterThan, laterId } from '@/utils/ids';
import { shareRuns } from '@/utils/take_turns';
import { wait } from '@/utils/wait';
import type { ChatPlace } from '../types';
import { type Draft, recoverUnsent, submitMessage } from './sending';

/** After a page of older messages has failed. */
const PAUSE = Duration.seconds(3);

export interface ChatFeedState {
  /** The oldest first. */
  comments: readonly CachedComment[];
  canPaginateOlder: boolean;
  canPaginateNewer: boolean;
  isInitialLoading: boolean;
  isRefreshing: boolean;
  /** The last request for what is new got no answer. */
  hasFailed: boolean;
  isScrolledToBottom: boolean;
  /** Each new record is one request to the list; without a message it means the newest. */
  scrollRequest?: { messageId?: string };
  /** Changes when a jump has put other messages in place of all. */
  windowId?: string;
  /** What was unread when the chat came into view lies between these two. */
  lastReadId?: string | null;
  lastMessageId?: string | null;
  /** Others' messages that came while the list stood further up. */
  commentsWaitingToRenderCount: number;
}

function mirror({ ids, comments, pagedUntilId, ...entry }: ChatCacheEntry) {
  const { canPaginateOlder = false, canPaginateNewer = false } = entry;
  // A live message beyond the loaded pages waits until they reach it.
  const isInRun = ({ message_id: id }: CachedComment) =>
    !canPaginateNewer || !isGreaterThan(id, pagedUntilId);
  const shown = ids.map((id) => comments[id]).filter(isInRun);
  return { comments: shown, canPaginateOlder, canPaginateNewer };
}

const isSameList = <Item>(one: readonly Item[], other: readonly Item[]) =>
  one.length === other.length && one.every((item, place) => item === other[place]);

interface Missed {
  /** Also what was changed or deleted, and not only what came. */
  isAll?: true;
  /** What comes after it is new. */
  lastReadId?: string | null;
}

/** What one open chat shows: the device's copy first, then the server's pages and live events. */
export class ChatFeed {
  private state: ChatFeedState;
  private readonly key: string;
  private readonly listeners = new Set<() => void>();
  private readonly shareRun = shareRuns();
  private syncing?: Promise<void>;
  private due?: Missed;
  /** What has to end with the chat. Empty while it is closed. */
  private endings: (() => void)[] = [];
  private isJoined = false;
  /** The list keeps what it shows until it can land on the target of a jump. */
  private isChangingWindow = false;
  /** The newest message when the list left its end, and those of others that have come since. */
  private endId?: string | null;
  private readonly waitingIds = new Set<string>();
  /** Of the device's copy, what no page has brought yet: it may have been changed or deleted since. */
  private unchecked?: { fromId: string; toId: string };

  constructor(
    private readonly place: ChatPlace,
    private readonly deepLinkMessageId?: string,
  ) {
    this.key = CHAT_KEY(place.parentId);
    this.state = {
      comments: [],
      canPaginateOlder: false,
      canPaginateNewer: false,
      isInitialLoading: true,
      isRefreshing: false,
      hasFailed: false,
      isScrolledToBottom: !deepLinkMessageId,
      commentsWaitingToRenderCount: 0,
      ...this.readParentMarks(),
    };
    // A chat that is in memory is part of the screen's first drawing.
    const held = SyncStorage.get(this.key);
    if (held.ids.length > 0 && !deepLinkMessageId) {
      this.change({ ...mirror(held), isInitialLoading: false });
    }
  }

  readonly getState = () => this.state;

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };

  /** Gives the function that closes it. */
  open(): () => void {
    const changes = messageStream
      .filter(({ type, key }) => type === 'sync_storage_stream' && key === this.key)
      .subscribe(({ value }) => this.isChangingWindow || this.take(value));
    this.endings = [
      () => changes.dispose(),
      afterFrame(() => this.load()),
      this.catchUpOnceSteady(),
    ];
    return () => {
      for (const end of this.endings.splice(0)) end();
      this.isJoined = false;
    };
  }

  readonly refresh = async () => {
    this.change({ isRefreshing: !this.state.isInitialLoading });
    const { errors, messages } = await appStore.dispatch(getMessages(this.place.parentId));
    this.noteUnchecked(messages);
    this.change({ isRefreshing: false, hasFailed: Boolean(errors) });
    this.goLive();
    return { errors };
  };

  /** What came while nobody listened is new, as with a chat that comes into view. */
  readonly catchUp = async () => {
    if (!this.state.isInitialLoading) await this.sync({ isAll: true, ...this.readParentMarks() });
  };

  /**
   * Brings what nobody has told of. It runs singly, and once more if it is asked for meanwhile: a page
   * on its way may be too old for that.
   */
  private sync(missed: Missed): Promise<void> {
    if (!this.due?.isAll) this.due = missed;
    this.syncing ??= this.runSyncs();
    return this.syncing;
  }

  private async runSyncs(): Promise<void> {
    while (this.due) {
      const { canPaginateNewer, hasFailed } = this.state;
      const { isAll = canPaginateNewer || hasFailed, lastReadId } = this.due;
      this.due = undefined;
      await this.loadMissed(isAll);
      if (isAll) this.takeNews(lastReadId);
    }
    this.syncing = undefined;
  }

  /** Takes nothing away of what is being read. */
  private async loadMissed(isAll: boolean): Promise<void> {
    const { parentId } = this.place;
    const { isScrolledToBottom, canPaginateNewer } = this.state;
    if (isScrolledToBottom && isAll) return void (await this.refresh());
    if (canPaginateNewer) return;
    const { pagedUntilId } = SyncStorage.get(this.key);
    const { errors } = await appStore.dispatch(getNewerMessages(parentId));
    this.change({ hasFailed: Boolean(errors) });
    if (errors || !isAll || !pagedUntilId) return;
    // Those before may have been changed or deleted. The latest page would take a jump back.
    const page = { before: adjustId(pagedUntilId, 1) };
    this.noteUnchecked((await appStore.dispatch(getMessages(parentId, page))).messages);
  }

  /** Nothing has come where a page has failed. */
  private noteUnchecked(page?: readonly Comment[], fromId = SyncStorage.get(this.key).ids[0]) {
    const toId = page?.[0]?.message_id;
    if (page) this.unchecked = isGreaterThan(toId, fromId) ? { fromId, toId: toId! } : undefined;
  }

  /** Whoever scrolls up into the device's copy gets it page by page as the server has it now. */
  readonly checkAt = (topId: string) => {
    const { unchecked } = this;
    if (!unchecked || !isGreaterThan(unchecked.toId, topId)) return;
    this.shareRun('check', async () => {
      const page = getMessages(this.place.parentId, { before: unchecked.toId });
      const { messages } = await appStore.dispatch(page);
      if (unchecked === this.unchecked) this.noteUnchecked(messages, unchecked.fromId);
      // Scroll events come by the dozen: until then, they join this run.
      if (!messages) await wait(PAUSE);
    });
  };

  readonly paginate = (end: 'older' | 'newer') => {
    const getPage = end === 'older' ? getOlderMessages : getNewerMessages;
    return this.shareRun(end, () => appStore.dispatch(getPage(this.place.parentId)));
  };

  /** The parent's own id stands for the start of the chat. */
  readonly jumpTo = async (targetId: string) => {
    const { parentId } = this.place;
    if (this.isChangingWindow) return;
    if (this.shows(targetId)) return this.scrollTo(targetId);
    const wasAtBottom = this.state.isScrolledToBottom;
    this.onChangeScrolledToBottom(false);
    this.change({ isRefreshing: !this.state.isInitialLoading });
    this.isChangingWindow = true;
    const page = await appStore.dispatch(
      getMessages(parentId, { after: targetId, inclusive: true, replaceCache: true }),
    );
    const landingId = page.messages?.[0]?.message_id;
    if (landingId) this.unchecked = undefined;
    // With what came before it in place already, nothing pushes the target about.
    if (landingId && targetId !== parentId) await appStore.dispatch(getOlderMessages(parentId));
    this.isChangingWindow = false;
    if (this.endings.length === 0) return;
    this.take(SyncStorage.get(this.key), { isRefreshing: false });
    if (!page.errors && landingId !== targetId && targetId !== parentId) {
      showToast({ text: 'Message was deleted.' });
      if (landingId && this.state.lastReadId === targetId) this.change({ lastReadId: landingId });
    }
    if (landingId) {
      this.change({ windowId: landingId });
      return this.scrollTo(landingId);
    }

    if (!showNetworkActionFailureToastIfNeeded(page)) await this.refresh();
    else this.change({ hasFailed: true });
    if (wasAtBottom || !page.errors || this.state.isInitialLoading) this.scrollTo();
    this.goLive();
  };

  readonly jumpToLatest = async () => {
    const outcome = this.state.canPaginateNewer ? await this.refresh() : {};
    if (!showNetworkActionFailureToastIfNeeded(outcome)) this.scrollTo();
  };

  /** Ends the first load of a chat that was opened at a message. */
  readonly onTargetMessageVisible = () => {
    if (!this.state.isInitialLoading) return;
    this.goLive();
    // The device's copy believes that nothing has come or gone since it was made.
    this.sync({ isAll: true });
  };

  readonly onChangeScrolledToBottom = (isScrolledToBottom: boolean) => {
    if (isScrolledToBottom === this.state.isScrolledToBottom) return;
    this.endId = this.findNewestId();
    this.waitingIds.clear();
    this.change({ isScrolledToBottom, commentsWaitingToRenderCount: 0 });
  };

  /** The message shows at once, however long the pages around it take. */
  readonly submit = async (draft: Draft) => {
    appStore.dispatch(submitMessage(this.place, draft));
    this.goLive();
    if (!this.state.isScrolledToBottom) this.scrollTo();
    if (!this.state.canPaginateNewer) return;
    await this.refresh();
    this.scrollTo();
  };

  /** What comes while the chat is out of view is marked as new when it is back. */
  setFocused(isFocused: boolean): void {
    const { lastReadId, lastMessageId } = this.readParentMarks();
    this.change(isFocused ? { lastMessageId } : { lastReadId, lastMessageId: lastReadId });
  }

  private async load() {
    const { chatType, parentId } = this.place;
    const target = this.deepLinkMessageId;
    appStore.dispatch(groupReadReceipts(chatType, parentId));
    await SyncStorage.load(this.key);
    if (this.endings.length === 0) return;
    appStore.dispatch(recoverUnsent(this.place));

    const entry = SyncStorage.get(this.key);
    appStore.dispatch(messagesLoadedFromLocalCache(parentId, entry.comments));
    this.take(entry);
    if (target) return this.jumpTo(target);
    // What changes while the first page is on its way would else be missed.
    this.listen();
    if (entry.ids.length > 0) this.goLive();
    await this.sync({ isAll: true });
  }

  /** The topic may be back before requests get through: what was missed would stay missing. */
  private catchUpOnceSteady(): () => void {
    let stretch = findSteadyStretch(appStore.getState());
    return appStore.subscribe(() => {
      const before = stretch;
      stretch = findSteadyStretch(appStore.getState());
      // An empty chat says that it has failed, and tries again by itself.
      const { hasFailed, comments } = this.state;
      if (stretch === before || stretch === undefined || !hasFailed) return;
      if (comments.length > 0) this.catchUp();
    });
  }

  private goLive(): void {
    if (this.endings.length === 0) return;
    if (this.state.isInitialLoading) {
      // Where it opens at an old message, those between are unread, but not new.
      this.endId = laterId(this.readParentMarks().lastMessageId, this.findNewestId());
      this.change({ isInitialLoading: false });
    }
    this.listen();
  }

  private listen(): void {
    if (this.isJoined) return;
    this.isJoined = true;
    const { chatType, parentId } = this.place;
    const channel = mainSocket.openChannel(`${chatType}:${parentId}`);
    const type = 'chat_message_stream';
    channel.on('message_created', () =>
      messageStream.onNext({ type, action: 'new_message_count', parentId }),
    );
    channel.on('reaction_created', (reactionData) =>
      messageStream.onNext({ type, action: 'reaction_created', parentId, reactionData }),
    );
    // The first page is new: only what came after it is missing. After a break, anything may be.
    let catchUp = () => this.sync({});
    channel.on('topic_joined', () => {
      catchUp();
      catchUp = this.catchUp;
    });
    channel.join();
    this.endings.push(appStore.dispatch(joinChat(chatType, parentId)), channel.leave);
  }

  private take(entry: ChatCacheEntry, fields?: Partial<ChatFeedState>): void {
    const { isScrolledToBottom, isInitialLoading } = this.state;
    if (!isScrolledToBottom && !isInitialLoading) this.noteWaiting(entry);
    const commentsWaitingToRenderCount = this.waitingIds.size;
    this.change({ ...mirror(entry), commentsWaitingToRenderCount, ...fields });
  }

  /** However they have come: live, or with a page after a break. */
  private noteWaiting({ ids, comments }: ChatCacheEntry): void {
    const state = appStore.getState();
    const permissions = getPermissions(state, this.place.channelId);
    const isWaiting = ({ message_id: id, author_id: authorId }: CachedComment) =>
      isGreaterThan(id, this.endId) &&
      authorId !== state.auth.user?.user_id &&
      !isAuthorHidden(state, authorId, permissions);
    for (const id of ids) if (isWaiting(comments[id])) this.waitingIds.add(id);
  }

  private scrollTo(messageId?: string): void {
    this.onChangeScrolledToBottom(!messageId);
    this.change({ scrollRequest: { messageId } });
  }

  private shows(messageId: string): boolean {
    return this.state.comments.some((comment) => comment.message_id === messageId);
  }

  /** The first page of a visit may bring what the parent's record doesn't know of yet. */
  private takeNews(lastReadId = this.state.lastReadId): void {
    const lastMessageId = this.findNewestId();
    if (isGreaterThan(lastMessageId, lastReadId)) this.change({ lastReadId, lastMessageId });
  }

  private findNewestId() {
    return this.state.comments.findLast((comment) => comment.message_id)?.message_id;
  }

  private readParentMarks() {
    const { chatType, parentId } = this.place;
    const parent = getParentDataForChat(appStore.getState(), chatType, parentId);
    return { lastReadId: parent.last_read_id, lastMessageId: parent.last_message_id };
  }

  private change({ comments, ...fields }: Partial<ChatFeedState>): void {
    const next = { ...this.state, ...fields };
    // The same messages stay the same list, which then isn't drawn again.
    if (comments && !isSameList(comments, next.comments)) next.comments = comments;
    const names = Object.keys(next) as (keyof ChatFeedState)[];
    if (names.every((name) => next[name] === this.state[name])) return;
    this.state = next;
    for (const listener of this.listeners) listener();
  }
}
