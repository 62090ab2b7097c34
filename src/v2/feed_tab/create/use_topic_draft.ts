import { useEffect, useRef, useState } from 'react';
import { showToast } from '@/core/message_bus';
import { useAppDispatch } from '@/core/store';
import { sendMedia } from '@/features/chat/media/upload_media';
import type { PickedMedia } from '@/platform/media_picker';
import type { ChannelTag } from '@/state/channel';
import type { OutgoingAttachment } from '@/state/comment';
import { addPlayerTag, type Topic } from '@/state/topic';
import { useSending } from '@/ui/hooks';
import { getPlayerTag, type TaggedPlayer } from './player_tagger';
import { takeLink } from './typed_link';
import { usePostOnce } from './use_post_once';

/** All that a new topic will hold, and the way out. Whatever is refused, nothing of it is lost. */
export function useTopicDraft(
  channelId: string,
  firstTag: ChannelTag | undefined,
  onPosted: () => void,
) {
  const dispatch = useAppDispatch();
  const post = usePostOnce();
  const { loading, errors, send } = useSending();
  const [text, setText] = useState('');
  const [link, setLink] = useState<string>();
  const [tag, setTag] = useState(firstTag);
  const [media, setMedia] = useState<PickedMedia>();
  const [players, setPlayers] = useState<readonly TaggedPlayer[]>([]);
  const [progress, setProgress] = useState(0);
  // What has arrived needn't be sent again when the topic itself was refused.
  const uploaded = useRef<{ media: PickedMedia; attachment?: OutgoingAttachment }>(undefined);

  const uploadingRef = useRef<AbortController>(undefined);
  // Who discards it while its video is on its way wants none of it posted.
  useEffect(() => () => uploadingRef.current?.abort(), []);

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

  async function upload() {
    if (!media) return {};
    if (uploaded.current?.media === media) return uploaded.current;
    setProgress(0);
    const uploading = new AbortController();
    uploadingRef.current = uploading;
    const { signal } = uploading;
    const sent = await dispatch(sendMedia(media, { signal, onProgress: setProgress }));
    if (sent.attachment) uploaded.current = { media, attachment: sent.attachment };
    return sent;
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

  async function request(isAfterLoss: boolean) {
    const { attachment, ...uploading } = await upload();
    if (uploadingRef.current?.signal.aborted) return;
    if ('error' in uploading && uploading.error) return { errors: [uploading.error] };
    const channelTags = tag ? [tag.tag] : [];
    const { topic, ...failure } = await post({
      channelId,
      title,
      isAfterLoss,
      channelTags,
      attachment,
    });
    if (!topic) return failure;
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
    players,
    togglePlayer,
    progress,
    loading,
    errors,
    canPost: title !== '',
    isEmpty: title === '' && !media && players.length === 0,
    post: () => send({ request, onSuccess: onPosted }),
  };
}

export type TopicDraft = ReturnType<typeof useTopicDraft>;
