/*
 * Draws the card at the head of a team's page and leaves room inside it for whatever the caller
 * adds as children. Roster and owner come from `useTeam`, and the name, picture and record are
 * derived from them on each render. There are two separate buttons: the picture opens a full view
 * of itself for any team, while the name leads to the settings only if the caller allows it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { openGlobalFullModal } from '@/core/message_bus';
import { navigateMain } from '@/navigation';
import { getRecordText, getTeamAvatar, getTeamName } from '@/rules/teams';
import { Avatar } from '@/ui/avatars';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { useTeam } from '../use_team';

/**
 * Exported because `UserTeamActionCard` builds its own props on these and passes them through.
 */
export interface TeamHeaderCardProps {
  leagueId: string;
  rosterId: number;
  hideRecords?: boolean;
  /** For the user's own team: its name leads to its settings. */
  hasSettings?: boolean;
  backgroundColor?: string;
  /** Inside the card, under the team's name. */
  children?: ReactNode;
}

/** Heads a team's page: its picture, name and record. */
export function TeamHeaderCard(props: TeamHeaderCardProps) {
  const { leagueId, rosterId, backgroundColor } = props;
  const styles = themed.useThemedStyles();
  const { secondaryText } = useAppTheme();
  const { roster, owner } = useTeam(leagueId, rosterId);
  // The roster id is given along for a team without an owner, which is then named by its number,
  // such as "Team 5".
  const displayTeamName = getTeamName(owner, rosterId);
  const avatar = getTeamAvatar(owner);
  // This is false when records are hidden and the record's text otherwise. The `!!` further down
  // lets neither false nor a missing text draw a line.
  const record = !props.hideRecords && getRecordText(roster);

  // A given `backgroundColor` comes second in the style list and so replaces the theme's card
  // colour. Without one the list holds false, which React Native ignores.
  return (
    <View style={[styles.card, !!backgroundColor && { backgroundColor }]}>
      <Row style={styles.header}>
        <Touchable
          accessibilityLabel="Team picture"
          hitSlop={8}
          onPress={() =>
            openGlobalFullModal({
              modal: 'user_avatar',
              modalParams: { avatar, displayName: displayTeamName },
            })
          }
        >
          <Avatar
            avatar={avatar}
            displayName={displayTeamName}
            leagueId={leagueId}
            rosterId={rosterId}
            showLatestWinnerIndicator
            useGradient
            userId={owner?.user_id}
            width={32}
          />
        </Touchable>
        <Touchable
          disabled={!props.hasSettings}
          onPress={() => navigateMain('TeamSettingsScreen', { leagueId })}
          style={styles.texts}
        >
          <Row style={styles.title}>
            <AppText numberOfLines={2} style={styles.name}>
              {displayTeamName}
            </AppText>
            {props.hasSettings && <Icon color={secondaryText} name="settings-sharp" size={16} />}
          </Row>
          {!!record && <AppText style={styles.record}>{record}</AppText>}
        </Touchable>
      </Row>
      {props.children}
    </View>
  );
}

/**
 * `minWidth: 0` together with `flexShrink` lets a long name wrap onto its second line next to the
 * settings icon instead of pushing the icon out of the card.
 */
const themed = createThemedStyleSheet((theme) => ({
  card: {
    margin: 12,
    padding: 12,
    gap: 8,
    borderRadius: 16,
    backgroundColor: theme.backgroundCard,
  },
  header: { gap: 12 },
  texts: { flex: 1, minWidth: 0 },
  title: { gap: 8 },
  name: { ...Fonts.Styles.Subhead, flexShrink: 1, lineHeight: 22, color: theme.primaryText },
  record: { ...Fonts.Styles.Body3, lineHeight: 16, color: theme.secondaryText },
}));
