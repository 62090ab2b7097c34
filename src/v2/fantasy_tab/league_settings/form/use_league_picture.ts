import { showReasonIfFailed } from '@/core/message_bus';
import { useAppDispatch } from '@/core/store';
import { usePhotoUpload } from '@/features/photo_upload';
import { updateLeagueAvatar } from '@/state/league';

/** Gives a league another picture, which is saved as soon as it is chosen. */
export function useLeaguePicture(leagueId: string) {
  const dispatch = useAppDispatch();
  const { choosePhoto, isUploading } = usePhotoUpload();
  const changePicture = async () => {
    const address = await choosePhoto();
    if (address) showReasonIfFailed(await dispatch(updateLeagueAvatar(leagueId, address)));
  };
  return { changePicture, isUploading };
}
