/*
 * Places one photo, uncropped, in the shared viewer, which brings the closing gestures, the close
 * button and the footer. A message stands in for a photo that can't be shown.
 */
import { StyleSheet } from 'react-native';
import { EmptyView } from '@/ui/feedback';
import { Picture } from '@/ui/images';
import { type MediaContext, MediaViewer } from './media_viewer';

/** A photo, whole and as large as the window allows. */
export function PhotoModal({
  url,
  ...viewer
}: MediaContext & { url: string; onClose: () => void }) {
  return (
    <MediaViewer {...viewer}>
      <Picture
        contentFit="contain"
        fallback={<EmptyView icon="image-outline" title="This photo can’t be shown" />}
        source={url}
        style={StyleSheet.absoluteFill}
      />
    </MediaViewer>
  );
}
