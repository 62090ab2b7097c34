import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { ApiClient } from '@/core/api';
import { openGlobalFullModal } from '@/core/message_bus';
import { useAppNavigation } from '@/navigation';
import { createThumbnail } from '@/platform/video_thumbnail';
import { isWebAddress } from '@/platform/web_view_types';
import { MediaCard, type MediaCardProps, WIDE } from './media_card';
import type { MediaContext } from './viewer/media_viewer';

interface VideoProps extends MediaCardProps {
  videoUrl: string;
  thumbnailUrl?: string | null;
  /** 0 where it is not known. */
  videoWidth: number;
  videoHeight: number;
}

/** An upright video would fill the screen: its still is cropped. */
const getShape = ({ videoWidth, videoHeight }: VideoProps) =>
  videoHeight > 0 && videoHeight <= videoWidth ? videoHeight / videoWidth : WIDE;

/** A video of the platform's own, which plays in the app. */
export function VideoPlayerCard(
  props: VideoProps & MediaContext & { streamingUrl?: string | null },
) {
  const { videoUrl, streamingUrl, thumbnailUrl, parentData, onPressChat, ...card } = props;
  const [failedStream, setFailedStream] = useState<typeof streamingUrl>();
  const modalParams = {
    videoUrl,
    streamingUrl: streamingUrl === failedStream ? undefined : streamingUrl,
    onStreamFailed: () => setFailedStream(streamingUrl),
    parentData,
    onPressChat,
  };
  return (
    <MediaCard
      {...card}
      isRow={!thumbnailUrl}
      label="Play video"
      onPress={() => openGlobalFullModal({ modal: 'video', modalParams })}
      pictureUrl={thumbnailUrl}
      shape={getShape(props)}
    />
  );
}

/** A video that somebody has uploaded. The server makes no still of it, so the device does. */
export function RawVideoCard(props: VideoProps) {
  const { videoUrl, thumbnailUrl, ...card } = props;
  const navigation = useAppNavigation();
  const { data: still } = useQuery(
    {
      queryKey: ['video_thumbnail', videoUrl],
      queryFn: () => createThumbnail(videoUrl).catch(() => null),
      enabled: !thumbnailUrl && isWebAddress(videoUrl),
      staleTime: Infinity,
    },
    ApiClient.Client,
  );
  return (
    <MediaCard
      {...card}
      label="Play video"
      onPress={() => navigation.navigate('WebviewScreen', { url: videoUrl, title: 'Video' })}
      pictureUrl={thumbnailUrl || still}
      shape={getShape(props)}
    />
  );
}
