import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getOwnerLabel, getTeamAvatar } from '@/rules/teams';
import { getRostersInLeague } from '@/state/league';
import { Avatar } from '@/ui/avatars';
import { CloseIconButton } from '@/ui/buttons';
import { useTimeout } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { Center, Row } from '@/ui/layout';
import { ChoiceList } from '@/ui/pickers';
import { SheetCard } from '@/ui/sheets';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { useMyRosterId } from '../../hooks';
import { useTeam } from '../use_team';

interface LeagueRosterFilterModalProps {
  leagueId: string;
  /** The team that is chosen when it opens. */
  rosterId?: number;
  onPress?: (rosterId: number) => void;
  onClose: () => void;
}

/** Long enough to see the check move. */
const CLOSE_AFTER = 150;

/** Asks which team to show, the user's own first. */
export function LeagueRosterFilterModal(props: LeagueRosterFilterModalProps) {
  const { leagueId, onClose } = props;
  const styles = themed.useThemedStyles();
  const { secondaryText } = useAppTheme();
  const height = useWindowDimensions().height / 1.5;
  const rosters = useAppSelector((state) => getRostersInLeague(state, leagueId));
  const myRosterId = useMyRosterId(leagueId);
  const [chosenId, setChosenId] = useState<number>();

  useTimeout(
    () => {
      if (chosenId) props.onPress?.(chosenId);
      onClose();
    },
    chosenId ? CLOSE_AFTER : null,
  );

  const items = rosters
    .filter((roster) => roster.owner_id)
    .map(({ roster_id }) => ({ value: roster_id, name: `${roster_id}` }))
    .sort((a, b) => Number(b.value === myRosterId) - Number(a.value === myRosterId));

  return (
    <SheetCard style={{ height }} title="Select Roster">
      <ChoiceList
        items={items}
        onSelect={setChosenId}
        renderItem={({ value }, isSelected) => (
          <OwnerRow isSelected={isSelected} leagueId={leagueId} rosterId={value} />
        )}
        selectedValue={chosenId ?? props.rosterId}
      />
      <CloseIconButton color={secondaryText} onPress={onClose} size={25} style={styles.close} />
    </SheetCard>
  );
}

function OwnerRow(props: { leagueId: string; rosterId: number; isSelected: boolean }) {
  const styles = themed.useThemedStyles();
  const { white } = useAppTheme();
  const { owner } = useTeam(props.leagueId, props.rosterId);
  const name = getOwnerLabel(owner, props.rosterId);
  const teamName = owner?.metadata?.team_name;
  return (
    <Row style={styles.row}>
      <Avatar avatar={getTeamAvatar(owner)} displayName={name} useGradient width={36} />
      <View style={styles.texts}>
        <AppText numberOfLines={1} style={styles.name}>
          {name}
        </AppText>
        {!!teamName && (
          <AppText numberOfLines={1} style={styles.teamName}>
            {teamName}
          </AppText>
        )}
      </View>
      {props.isSelected && (
        <Center style={styles.disc}>
          <Icon color={white} name="checkmark" size={16} />
        </Center>
      )}
    </Row>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  close: { position: 'absolute', top: 6, left: 6 },
  row: { height: 65, gap: 12, paddingHorizontal: 16 },
  texts: { flex: 1 },
  name: { ...Fonts.Styles.Body1, fontSize: 18, color: theme.primaryText },
  teamName: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  disc: { width: 24, height: 24, borderRadius: 12, backgroundColor: theme.purple },
}));
