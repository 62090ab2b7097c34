import { Platform } from 'react-native';
import { useAppSelector } from '@/core/store';
import { BracketSelectCarousel } from './bracket_select_carousel';
import { PickWindow } from './pick_cards';

interface BracketSelectTeamModalProps {
  leagueId: string;
  rosterId: number;
  /** It begins there. */
  gameId: string;
  onClose: () => void;
}

const SPACE_ABOVE = Platform.OS === 'ios' ? 30 : 60;
const SPACE_BELOW = 30;

/** All games of a bracket as cards side by side, to pick their winners one after the other. */
export function BracketSelectTeamModal({ onClose, ...start }: BracketSelectTeamModalProps) {
  const { statusBarHeightIncludingNotch, safeAreaBottom } = useAppSelector(({ device }) => device);
  return (
    <PickWindow
      onClose={onClose}
      style={{
        paddingTop: statusBarHeightIncludingNotch + SPACE_ABOVE,
        paddingBottom: safeAreaBottom + SPACE_BELOW,
      }}
    >
      <BracketSelectCarousel {...start} />
    </PickWindow>
  );
}
