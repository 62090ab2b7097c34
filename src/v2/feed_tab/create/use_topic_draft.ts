import { useRef, useState } from 'react';
import type { Failure } from '@/core/api';
import { showToast } from '@/core/message_bus';
import { useAppDispatch } from '@/core/store';
import { sendMedia, type Uploaded } from '@/features/chat/media/upload_media';
import type { PickedMedia } from '@/platform/media_picker';
import type { ChannelTag } from '@/state/channel';
import { addPlayerTag, createTopic, type Topic } from '@/state/topic';
import { type FormFailure, useFormSending } from '@/ui/hooks';
import { getPlayerTag, type TaggedPlayer } from './player_tagger';
import { takeLink } from './typed_link';

/** What a topic begins with. One that could not be posted brings all that it held. */
export interface BegunTopic {
  text?: string;
  link?: string;
  tag?: ChannelTag;
  media?: PickedMedia;
  players?: readonly TaggedPlayer[];
  lastTry?: {
    failure: Failure;
    uploaded?: Uploaded & { media: PickedMedia };
  };
}

interface Outcomes {
  onPosted: (topic: Topic) => void;
  /** The page can't tell of it by itself any more. */
  onFailed: (failure: FormFailure, topic: BegunTopic) => void;
}

/** All that a new topic will hold, and the way out. Whatever is refused, nothing of it is lost. */
export function useTopicDraft(
  channelId: string,
  { lastTry, ...begun }: BegunTopic,
  { onPosted, onFailed }: Outcomes,
) {
  const dispatch = useAppDispatch();
  const { loading, errors, send } = useFormSending(lastTry?.failure);
  const [text, setText] = useState(begun.text ?? '');
  const [link, setLink] = useState(begun.link);
  const [tag, setTag] = useState(begun.tag);
  const [media, setMedia] = useState(begun.media);
  const [players, setPlayers] = useState(begun.players ?? []);
  const [progress, setProgress] = useState(0);
  // What has arrived needn't be sent again when the topic itself was refused.
  const uploaded = useRef(lastTry?.uploaded);
  const uploading = useRef<AbortController>(undefined);

  const title = [text.trim(), link].filter(Boolean).join(' ');

  function write(next: string) {
    const taken = link ? { text: next } : takeLink(next, text);
    setText(taken.text);
    if (taken.link) setLink(taken.link);
  }

  function togglePlayer(player: TaggedPlayer) {
    const tagOf = getPlayerTag(player);
    const others = players.filter((one) => getPlayerTag(one) !== tagOf);
    setPlayers(others.length < players.length ? others : [...players, player]);
  }

  /** Also calls off the topic whose picture or video is on its way. */
  function removeMedia() {
    uploading.current?.abort();
    setMedia(undefined);
  }

  async function upload(): Promise<Uploaded> {
    if (!media) return {};
    if (uploaded.current?.media !== media) {
      setProgress(0);
      uploading.current = new AbortController();
      const { signal } = uploading.current;
      const sent = await dispatch(sendMedia(media, { signal, onProgress: setProgress }));
      if (!sent.attachment) return sent;
      uploaded.current = { media, attachment: sent.attachment };
    }
    setProgress(100);
    return uploaded.current;
  }

  async function tagPlayers({ topic_id: topicId }: Topic) {
    const failed: string[] = [];
    for (const { player_id: id, sport, last_name: name } of players) {
      const { errors: refusal } = await dispatch(addPlayerTag(id, sport, topicId, channelId));
      if (refusal) failed.push(name ?? '');
    }
    if (failed.length === 0) return;
    const text = `Your topic is posted, but without a tag for ${failed.join(', ')}`;
    showToast({ icon: 'error', text, stays: true });
  }

  async function request() {
    const { attachment, error } = await upload();
    if (error) return { errors: [error] };
    if (media && !attachment) return;
    const channelTags = tag ? [tag.tag] : [];
    const { topic, ...failure } = await dispatch(
      createTopic(channelId, title, { channelTags, attachment }),
    );
    if (!topic) return failure;
    onPosted(topic);
    showToast({ icon: 'success', text: 'Topic posted', stays: true });
    await tagPlayers(topic);
  }

  return {
    text,
    write,
    link,
    dropLink: () => setLink(undefined),
    tag,
    setTag,
    media,
    setMedia,
    /** Missing once nothing can be called off any more. */
    removeMedia: loading && progress === 100 ? undefined : removeMedia,
    players,
    togglePlayer,
    progress,
    loading,
    errors,
    canPost: title !== '',
    isEmpty: title === '' && !media && players.length === 0,
    post: () =>
      send({
        request,
        onErrors(_, failure) {
          const lastTry = { failure, uploaded: uploaded.current };
          onFailed(failure, { text, link, tag, media, players, lastTry });
        },
      }),
  };
}

export type TopicDraft = ReturnType<typeof useTopicDraft>;
