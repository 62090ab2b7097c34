/*
 * Draws the card that invites to a mock draft, from either of two sources. CommentEmbedDraft has
 * the draft itself and works out name and description from it, while DraftInvite has just an
 * invitation's metadata and builds the name from a localized header. Both hand their texts to
 * DraftFace, which adds the button and the picture.
 */
import { AppImages } from '@/assets/catalogues/general';
import { KEYS, localize } from '@/core/localisation';
import { navigateMain } from '@/navigation';
import { type Draft, getDraftName, getRosterPositionsText } from '@/rules/draft';
import type { InviteMetadata } from '@/state/invite';
import { Picture } from '@/ui/images';
import { InvitationFrame, type InvitationLook } from './invitation_frame';

interface DraftFaceProps extends InvitationLook {
  draftId?: string;
  sport?: string | null;
  name: string;
  description?: string | null;
}

/** The card joins nothing itself: it leads to the board, where a seat is taken. */
function DraftFace({ draftId, sport, ...card }: DraftFaceProps) {
  const { title, action } = KEYS.commentEmbedInvite.draft;
  // Without a draftId there is no board to open, so this stays falsy and the card gets no button.
  // A sport that is null, missing or empty opens the board as 'nfl'.
  const open =
    draftId &&
    (() => navigateMain('DraftboardScreen', { draftId, sport: sport || 'nfl', title: card.name }));
  // The card's own props are spread first, so the button, greeting, label and picture set here
  // win.
  return (
    <InvitationFrame
      {...card}
      button={open ? { text: localize(action), onPress: open } : undefined}
      greeting="Hey, join my mock draft!"
      label={localize(title)}
      picture={<Picture size={40} source={AppImages.draftboard_football} />}
    />
  );
}

export function CommentEmbedDraft({
  draftData: draft,
  ...look
}: InvitationLook & { draftData: Draft }) {
  return (
    <DraftFace
      {...look}
      description={getRosterPositionsText(draft.sport, draft.settings)}
      draftId={draft.draft_id}
      name={getDraftName(draft)}
      sport={draft.sport}
    />
  );
}

/** It looks the same wherever it stands. */
export function DraftInvite({ metadata }: { metadata: InviteMetadata }) {
  // The defaults keep a missing name or number from reaching the header as undefined.
  const { creator_display_name: user = '', teams: numTeams = '' } = metadata;
  return (
    <DraftFace
      description={metadata.description}
      draftId={metadata.draft_id}
      name={localize(KEYS.commentEmbedInvite.draft.header, { user, numTeams })}
      sport={metadata.sport}
    />
  );
}
