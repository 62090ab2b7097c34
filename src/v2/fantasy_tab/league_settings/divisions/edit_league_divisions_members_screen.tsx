import { useState } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Field } from '@/ui/inputs';
import { Row } from '@/ui/layout';
import { ChoiceList, getChoiceSheetHeight } from '@/ui/pickers';
import { ValidationMessageBlock, ValidationMessageBlockConstants } from '@/ui/rows';
import { SheetCard, SwipeModal } from '@/ui/sheets';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { counted } from '@/utils/text';
import { useIsCommish, useLeagueValue } from '../../hooks';
import { DivisionAvatarName } from '../../standings/division_avatar_name';
import { SettingsPage } from '../form/settings_page';
import { DivisionPlace } from './division_place';
import { type Place, useDivisionEdits } from './use_division_edits';

const { MessageType } = ValidationMessageBlockConstants;
const SHEET_TITLE = 'Select Team For Division';
const HIGHEST_SHEET = 380;

/** Names the divisions and moves teams between them. It can be saved once every team has one. */
export function EditLeagueDivisionsMembersScreen({ leagueId }: { leagueId: string }) {
  const styles = themed.useThemedStyles();
  const { backgroundDark, mint, secondaryText } = useAppTheme();
  const isCommish = useIsCommish(leagueId);
  const isGone = useLeagueValue(leagueId, (league) => !league);
  const { divisions, unassigned, isChanged, change, fill, empty, save } =
    useDivisionEdits(leagueId);
  const [place, setPlace] = useState<Place>();
  const close = () => setPlace(undefined);

  const renderSlot = (rosterId: number | null, at: Place) => {
    const isFree = rosterId === null;
    return (
      <Touchable
        disabled={isFree && unassigned.length === 0}
        key={at.slot}
        onPress={() => (isFree ? setPlace(at) : empty(at))}
      >
        <DivisionPlace
          leagueId={leagueId}
          mark={
            <Icon
              color={isFree ? mint : secondaryText}
              name={isFree ? 'add-circle-outline' : 'close'}
              size={20}
            />
          }
          rosterId={rosterId}
        />
      </Touchable>
    );
  };

  return (
    <SettingsPage
      canSave={isChanged && unassigned.length === 0}
      isChanged={isChanged}
      isEditable={isCommish}
      isGone={isGone}
      save={save}
      title="Edit Division"
    >
      {/* Always there, so that the places don't move away under the finger. */}
      <ValidationMessageBlock
        isInset
        messages={[
          unassigned.length > 0
            ? `You have ${counted(unassigned.length, 'unassigned team')}`
            : 'Every team has a division',
        ]}
        type={unassigned.length > 0 ? MessageType.Warning : MessageType.Confirmation}
      />
      <View style={styles.cards}>
        {divisions.map(({ name, teams }, division) => (
          <View key={division} style={styles.card}>
            <Row style={styles.head}>
              <DivisionAvatarName
                allowEditAvatar={isCommish}
                divisionNumber={division + 1}
                hideDivisionName
                leagueId={leagueId}
                onUpdateAvatarUrl={(avatar) => change(division, { avatar })}
              />
              <View style={styles.name}>
                <Field
                  accessibilityLabel={`Name of division ${division + 1}`}
                  autoFocus={false}
                  backgroundColor={backgroundDark}
                  onChangeText={(text) => change(division, { name: text })}
                  placeholder="Edit division name"
                  value={name}
                />
              </View>
            </Row>
            {teams.map((rosterId, slot) => renderSlot(rosterId, { division, slot }))}
          </View>
        ))}
      </View>
      <SwipeModal
        height={Math.min(getChoiceSheetHeight(unassigned.length), HIGHEST_SHEET)}
        isBottomAlign
        label={SHEET_TITLE}
        onClose={close}
        visible={!!place}
      >
        <SheetCard onClose={close} title={SHEET_TITLE}>
          <ChoiceList
            items={unassigned.map((id) => ({ value: id, name: `Team ${id}` }))}
            onSelect={(rosterId) => {
              if (place) fill(place, rosterId);
              close();
            }}
            renderItem={({ value }) => <DivisionPlace leagueId={leagueId} rosterId={value} />}
          />
        </SheetCard>
      </SwipeModal>
    </SettingsPage>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  cards: { gap: 12, paddingHorizontal: 16, paddingTop: 8 },
  card: { paddingVertical: 8, borderRadius: 16, backgroundColor: theme.backgroundCard },
  head: { gap: 16, paddingHorizontal: 16, paddingVertical: 8 },
  name: { flex: 1, borderRadius: 12, overflow: 'hidden' },
}));
