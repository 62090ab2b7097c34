import { useAppSelector } from '@/core/store';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { getDraftName } from '@/rules/draft';
import { selectDraft } from '@/state/draft';
import { useRoom } from '../room';

export function DraftboardHeader({ title }: { title?: string }) {
  const navigation = useAppNavigation();
  const { draftId } = useRoom();
  const name = useAppSelector((state) => getDraftName(selectDraft(state, draftId)));
  return (
    <DefaultHeader.Component
      leftContent={<DefaultHeader.CloseButton navigation={navigation} />}
      rightContent={<DefaultHeader.ContentPlaceholder />}
      title={title || name}
    />
  );
}
