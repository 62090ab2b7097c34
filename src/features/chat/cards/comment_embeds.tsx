/*
 * Draws the cards that belong to tokens in a message's text, such as links, hashtags, rosters and
 * invitations. CommentEmbeds walks through text_map, renderCard picks the card by the embed's
 * type, and getLinkCard chooses further among the cards for plain links.
 */
import { Fragment } from 'react';
import { buildSettings } from '@/core/config';
import { type EmbedData, isInvitation } from '@/rules/messages';
import type { CachedComment, Embed } from '@/state/comment';
import type { OpenMenu } from '../menu/open_menu';
import { InvitationEmbed } from './invites/invitation_embed';
import { CommentEmbedHashtag, type HashtagData } from './league/hashtag_card';
import { CommentEmbedRoster, type SharedRoster } from './league/roster_card';
import { CommentEmbedLink } from './media/link_card';
import { CommentEmbedPhoto, CommentEmbedRawVideo, CommentEmbedVideo } from './media/picture_cards';

/**
 * The order decides. A photo from the video site is still a photo, because its kind is asked
 * before the host. A link without a known kind gets the link card if it has info, the photo card
 * if it has just a thumbnail, and otherwise none.
 */
function getLinkCard({ embed, info, thumbnail, hostname }: EmbedData) {
  const kind = embed?.type;
  if (kind === 'video:raw') return CommentEmbedRawVideo;
  if (kind === 'photo:raw' || kind === 'photo') return CommentEmbedPhoto;
  if (kind === 'video' || hostname === buildSettings.videoSiteHost) return CommentEmbedVideo;
  return info ? CommentEmbedLink : thumbnail && CommentEmbedPhoto;
}

function renderCard(embed: Embed, onLongPress?: OpenMenu) {
  const { type, data } = embed;
  if (!data || data.file) return null;
  // Invitations are taken out before the question of links, so they do not end up as a link card.
  if (isInvitation(embed)) return <InvitationEmbed embed={embed} />;
  if (type === 'hashtag') return <CommentEmbedHashtag hashtagData={data as HashtagData} />;
  if (type === 'roster' || type === 'user_roster') {
    return (
      <CommentEmbedRoster isUserRoster={type === 'user_roster'} rosterData={data as SharedRoster} />
    );
  }
  // For types other than 'url' this is false, which React draws as nothing.
  const Card = type === 'url' && getLinkCard(data);
  return Card && <Card data={data} showReactionsOnLongPress={onLongPress} />;
}

/** A card for each token of the text that has one. */
export function CommentEmbeds(props: { comment: CachedComment; onLongPress?: OpenMenu }) {
  // The tokens are keys of one object and so cannot repeat, which makes them fit as React keys.
  return Object.entries(props.comment.text_map ?? {}).map(([token, embed]) => (
    <Fragment key={token}>{renderCard(embed, props.onLongPress)}</Fragment>
  ));
}
