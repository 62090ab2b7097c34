/*
 * Maps sample names to functions that draw headers, so that each state can be looked at by itself.
 * Conversations is the one entry with hooks: it asks the store to load the direct messages and is
 * drawn again when their ids change.
 */
import { useEffect } from 'react';
import { AppImages } from '@/assets/catalogues/general';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { listDms } from '@/state/dm';
import { LONG_TEXT, noAction, type Samples } from '@/ui/samples';
import { ChatHeader } from './chat_header';
import { DefaultHeader } from './default_header';

function Conversations() {
  const dispatch = useAppDispatch();
  const ids = useAppSelector((state) => state.dm.dms);
  useEffect(() => {
    dispatch(listDms());
  }, [dispatch]);
  // At most four stored ids come first, then the literal 'unknown': six conversations give five
  // headers, and an empty list still gives one.
  return [...ids.slice(0, 4), 'unknown'].map((id) => <ChatHeader.Dm dmId={id} key={id} />);
}

export const samples: Samples = {
  'A long title between buttons': () => (
    <DefaultHeader.Component
      leftContent={
        <DefaultHeader.Button label="Close" onPress={noAction}>
          <DefaultHeader.Icon source={AppImages.close6} />
        </DefaultHeader.Button>
      }
      rightContent={<DefaultHeader.TextButton onPress={noAction} text="Done" />}
      title={LONG_TEXT}
    />
  ),
  'With a search': () => <DefaultHeader.ComponentWithSearch title="Players" />,
  'League chat': () => <ChatHeader.League leagueId="" />,
  'Squad chat': () => <ChatHeader.Squad leagueId="" />,
  Conversations,
};
