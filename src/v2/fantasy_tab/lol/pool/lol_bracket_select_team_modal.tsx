import { StyleSheet, View } from 'react-native';
import { PickWindow } from '../../brackets/pick_sheet/pick_cards';
import { LolBracketSelectCarousel } from './lol_bracket_select_carousel';

interface LolBracketSelectTeamModalProps {
  leagueId: string;
  rosterId: number;
  /** "1" to "8": it begins there. */
  gameNum: string;
  onClose: () => void;
}

const BAND_HEIGHT = 300;

/** The matches of the playoffs as cards side by side, to pick their winners one after the other. */
export function LolBracketSelectTeamModal({ onClose, ...start }: LolBracketSelectTeamModalProps) {
  return (
    <PickWindow onClose={onClose} style={styles.window}>
      <View style={styles.band}>
        <LolBracketSelectCarousel {...start} />
      </View>
    </PickWindow>
  );
}

const styles = StyleSheet.create({
  window: { justifyContent: 'center' },
  band: { height: BAND_HEIGHT },
});
