import { Fragment } from 'react';
import type { CachedComment, Embed } from '@/state/comment';
import type { OpenMenu } from '../menu/open_menu';
import { CommentEmbedLink } from './media/link_card';

function renderCard({ type, data }: Embed, onLongPress?: OpenMenu) {
  if (!data || data.file || type !== 'url') return null;
  return data.info && <CommentEmbedLink linkData={data} onLongPress={onLongPress} />;
}

/** A card for each token of the text that has one. */
export function CommentEmbeds(props: { comment: CachedComment; onLongPress?: OpenMenu }) {
  return Object.entries(props.comment.text_map ?? {}).map(([token, embed]) => (
    <Fragment key={token}>{renderCard(embed, props.onLongPress)}</Fragment>
  ));
}
