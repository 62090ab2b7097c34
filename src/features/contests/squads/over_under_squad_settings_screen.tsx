/*
 * Shows one squad's name, picture, members and alert settings, with ways to rename it, remove
 * people, invite and leave. useSquad is the common source: the squad decides between the page and
 * LeagueGoneView, isCaptain opens up editing and removal, and isAllowInvite the foot. The identity
 * block sends its own changes, name and picture apart from each other, and shows a new one once it
 * arrives through the squad it is given.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { showToast } from '@/core/message_bus';
import { useAppDispatch } from '@/core/store';
import { PhotoButton } from '@/features/photo_upload/photo_button';
import { DefaultHeader, navigateMain, useAppNavigation } from '@/navigation';
import { LONGEST_LEAGUE_NAME } from '@/rules/league';
import { type League, updateLeagueName } from '@/state/league';
import { AvatarLeague } from '@/ui/avatars';
import { GradientButton, IconButton, Touchable } from '@/ui/buttons';
import { TextPromptDialog } from '@/ui/dialogs';
import { READING_COLUMN, useSending } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { FlexFill, Held, PageFoot, Row } from '@/ui/layout';
import { SettingsMenuItem, SettingsSection } from '@/ui/settings';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, toLegible, useAppTheme } from '@/ui/theme';
import { LeagueGoneView } from '@/v2/fantasy_tab/league_detail/league_gone_view';
import { useLeaguePicture } from '@/v2/fantasy_tab/league_settings/form/use_league_picture';
import { AlertSwitches } from '@/v2/fantasy_tab/league_settings/own_team/alert_switches';
import { MemberAvatar } from './member_avatar';
import { useRemoveMember } from './use_remove_member';
import { countFriends, useSquad } from './use_squad';
import { useSquadExit } from './use_squad_exit';

/** One squad at a glance: its name and picture, who is in, and what the user hears of it. */
export function OverUnderSquadSettingsScreen({ leagueId }: { leagueId: string }) {
  const styles = themed.useThemedStyles();
  const { backgroundDark, gradients, lilac, primaryText, salmon, secondaryText } = useAppTheme();
  const navigation = useAppNavigation();
  // members includes the user, who is recognised by ownId wherever a row has to differ.
  const { squad, ownId, members, isCaptain, isAllowInvite } = useSquad(leagueId);
  const { openMenu } = useRemoveMember(leagueId);
  // Called even when there is no squad, since hooks may not sit behind a condition. leave is what
  // the row at the end triggers, while exit is read below to tell whether the user is on the way
  // out.
  const { exit, leave } = useSquadExit(leagueId);

  // With no squad, && hands back the missing value itself, and the ?? below then puts
  // LeagueGoneView in its place. Within the page, the captain can hold the name of anyone but
  // himself. The hint about this appears from two members on, as a captain alone has nobody to
  // remove. The ADMIN mark follows each member's is_owner, not the viewer's own role.
  const settings = squad && (
    <ScrollView
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
    >
      <SquadIdentity count={members.length} isEditable={isCaptain} squad={squad} />
      <SettingsSection title={`Members (${members.length})`}>
        {isCaptain && members.length > 1 && (
          <AppText style={styles.hint}>Hold a name to remove someone.</AppText>
        )}
        {members.map((member, index) => (
          <SettingsMenuItem
            index={index}
            key={member.user_id}
            mark={
              member.is_owner && (
                <AppText color={toLegible(lilac, backgroundDark)} style={styles.admin}>
                  ADMIN
                </AppText>
              )
            }
            note={member.user_id === ownId ? 'you' : undefined}
            numberOfLines={1}
            onLongPress={isCaptain && member.user_id !== ownId ? () => openMenu(member) : undefined}
            picture={<MemberAvatar member={member} />}
            title={member.display_name}
          />
        ))}
      </SettingsSection>
      <SettingsSection title="Notifications">
        <AlertSwitches leagueId={leagueId} scope="dfs" />
      </SettingsSection>
      <View style={styles.end}>
        <SettingsMenuItem
          mark={<Icon color={secondaryText} name="log-out-outline" size={24} />}
          onPress={leave}
          tintColor={salmon}
          title="Leave squad"
        />
      </View>
    </ScrollView>
  );

  // Holding needs both: the squad is gone and the user is leaving. This sets one's own departure
  // apart from a squad that is missing for another reason. The header stays in either case so that
  // there is a way back, but its settings button needs a squad to lead to.
  return (
    <Held isHolding={!squad && exit.isLeaving}>
      <FlexFill style={styles.screen}>
        <DefaultHeader.Component
          backgroundColor={backgroundDark}
          centerContent={<View />}
          leftContent={<DefaultHeader.AutoBackButton navigation={navigation} />}
          rightContent={
            squad && (
              <IconButton
                color={primaryText}
                label="Squad settings"
                name="settings-outline"
                onPress={() => navigateMain('LeagueSettingsScreen', { leagueId })}
                size={22}
              />
            )
          }
        />
        {settings ?? <LeagueGoneView />}
        {squad && isAllowInvite && (
          <PageFoot>
            <GradientButton
              gradient={gradients.lilac}
              height={48}
              iconComponent={<Icon name="person-add-outline" size={20} />}
              onPress={() => navigateMain('LeagueInviteScreen', { leagueId })}
              text="INVITE FRIENDS"
            />
          </PageFoot>
        )}
      </FlexFill>
    </Held>
  );
}

interface SquadIdentityProps {
  squad: League;
  /**
   * Number of members, the user included.
   */
  count: number;
  /**
   * Given as isCaptain; without it the picture and name are shown but cannot be pressed.
   */
  isEditable: boolean;
}

const PICTURE = 80;

/** Both are saved as soon as they are chosen. */
function SquadIdentity({ squad, count, isEditable }: SquadIdentityProps) {
  const styles = themed.useThemedStyles();
  const { secondaryText } = useAppTheme();
  const dispatch = useAppDispatch();
  const { send } = useSending();
  // Whether the rename dialog is open. It stays true after a name that is too long, so that it can
  // be corrected.
  const [isNaming, setIsNaming] = useState(false);
  const { league_id: leagueId, name, avatar } = squad;
  const { changePicture, isUploading } = useLeaguePicture(leagueId);
  // This and the title are built once and then either wrapped in a control or placed bare, so the
  // captain and the other members see the same picture and name.
  const picture = <AvatarLeague avatar={avatar} name={name} sport="lounge" width={PICTURE} />;
  const title = (
    <AppText accessibilityRole="header" numberOfLines={2} style={styles.name}>
      {name}
    </AppText>
  );

  // Takes what was typed into the dialog. The order of the checks matters: the length is tested
  // before the dialog closes, so a name that is too long leaves it open, while an empty or
  // unchanged one just closes it.
  function rename(typed: string) {
    // Spaces at the ends neither count towards the length nor make a new name: " Aces " typed for
    // a squad called "Aces" sends nothing.
    const next = typed.trim();
    // A name of exactly LONGEST_LEAGUE_NAME still passes.
    if (next.length > LONGEST_LEAGUE_NAME) {
      const text = localize(KEYS.leagueSettings.validate.leagueName.tooLong);
      return showToast({ icon: 'error', text });
    }
    setIsNaming(false);
    if (!next || next === name) return;
    // The dialog is already closed by now, and nothing is changed locally: the page keeps showing
    // the old name until the squad in the props carries the new one.
    send({
      request: () => dispatch(updateLeagueName(leagueId, next)),
    });
  }

  // The accessibility label adds "rename" to the name, because the pencil alone would not tell a
  // screen reader what a press does. The dialog is given the current name as its starting text, so
  // a small correction need not be typed from scratch.
  return (
    <Row style={styles.identity}>
      {isEditable ? (
        <PhotoButton
          isUploading={isUploading}
          label="Change the squad’s picture"
          onPress={changePicture}
        >
          {picture}
        </PhotoButton>
      ) : (
        picture
      )}
      <View style={styles.texts}>
        {isEditable ? (
          <Touchable
            accessibilityLabel={`${name}, rename`}
            onPress={() => setIsNaming(true)}
            style={styles.rename}
          >
            {title}
            <Icon color={secondaryText} name="pencil" size={18} />
          </Touchable>
        ) : (
          title
        )}
        <AppText color={secondaryText}>{countFriends(count)}</AppText>
      </View>
      <TextPromptDialog
        defaultValue={name}
        onCancel={() => setIsNaming(false)}
        onSubmit={rename}
        placeholder="Squad name"
        submitText="SAVE"
        title="Rename squad"
        visible={isNaming}
      />
    </Row>
  );
}

/**
 * The name may shrink within its row, so a long one wraps, is cut after two lines and leaves the
 * pencil its room.
 */
const themed = createThemedStyleSheet((theme) => ({
  screen: { backgroundColor: theme.backgroundDark },
  content: { ...READING_COLUMN, paddingBottom: 24 },
  identity: { gap: 16, paddingHorizontal: 16 },
  texts: { flex: 1, gap: 4 },
  rename: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { ...Fonts.Styles.H4, flexShrink: 1, color: theme.primaryText },
  hint: {
    ...Fonts.Styles.Body3,
    paddingHorizontal: 16,
    paddingBottom: 4,
    color: theme.secondaryText,
  },
  admin: { ...Fonts.Styles.Menu },
  end: { marginTop: 24 },
}));
