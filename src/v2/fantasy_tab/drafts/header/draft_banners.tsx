import { useRoom } from '../room';
import { AutopickBanner } from './autopick';
import { DraftPausedBanner } from './draft_paused_banner';
import { MockDraftBanners } from './mock_draft_banners';
import { useDraftActions } from './use_draft_actions';

/** What the draft's state asks of the user, between header and board. */
export function DraftBanners() {
  const { draftId, type, isCommish } = useRoom();
  const { resume } = useDraftActions();
  return (
    <>
      <MockDraftBanners />
      <AutopickBanner draftId={draftId} isAuction={type === 'auction'} />
      <DraftPausedBanner draftId={draftId} isCommish={isCommish} onPressResume={resume} />
    </>
  );
}
