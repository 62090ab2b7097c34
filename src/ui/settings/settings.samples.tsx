/*
 * Gives a gallery of this folder's components, along with some inputs, rows and buttons from
 * others, as named functions that each render one sample. Components that leave their value to an
 * owner are wrapped in `SampleOwner`, which hands a value and a setter to its child. Long texts
 * are used in many places to show how the layouts wrap.
 */
import { View } from 'react-native';
import { leagueMenuImages } from '@/assets/catalogues/league_menu';
import { ResendCodeButton } from '../buttons';
import { SSNTextInput } from '../inputs';
import { Row } from '../layout';
import { HorizontalSelectGroup } from '../options';
import { DraftPositionTeamRow, ValidationMessageBlockV2 } from '../rows';
import { LONG_TEXT, noAction, SampleOwner, type Samples } from '../samples';
import {
  CellSetting,
  CellSettingSwitch,
  LeagueSettingsCubeItem,
  SettingRowWithChoices,
  SettingRowWithInput,
  Stepper,
} from '.';

/**
 * Cancels 16 points of padding at each side, so that rows with side padding of their own reach the
 * edges as they do on a page.
 */
const wide = { marginHorizontal: -16 };
/**
 * Takes the place of a request: it resolves with undefined after one second, so the button's
 * waiting state can be seen.
 */
const sendCode = () => new Promise<undefined>((resolve) => setTimeout(resolve, 1000));

/**
 * Zero is among the values on purpose of the sample's range, so a selection of 0 has to show as
 * chosen, not as missing.
 */
const days = [0, 1, 2, 3].map((value) => ({ value, name: String(value), description: 'days' }));

/**
 * The keys serve as the samples' names, so they must be unique.
 */
export const samples: Samples = {
  // `true as boolean` widens the type; with the literal `true`, the setter might not accept false.
  // The last cell has no children and shows its value as the larger description.
  Cells: () => (
    <View style={wide}>
      <SampleOwner initial={2}>
        {(value, set) => (
          <CellSetting icon="calendarDark" title="Trade review" tooltipText={LONG_TEXT}>
            <HorizontalSelectGroup
              contentContainerStyle={{ paddingHorizontal: 16 }}
              itemHeight={48}
              itemMinWidth={48}
              items={days}
              label="Trade review"
              onSelected={set}
              selectedValue={value}
            />
          </CellSetting>
        )}
      </SampleOwner>
      <SampleOwner initial={true as boolean}>
        {(value, set) => (
          <CellSettingSwitch
            description={LONG_TEXT}
            onValueChange={set}
            title="Disable adds"
            value={value}
          />
        )}
      </SampleOwner>
      <CellSetting description="2 days" icon="clock" note={LONG_TEXT} onlyView title={LONG_TEXT} />
    </View>
  ),
  // Starts at 1 with the default minimum of 0: one press on "Less" or two on "More" reach an end,
  // where that button is disabled.
  Steps: () => (
    <SampleOwner initial={1}>
      {(value, set) => <Stepper max={3} name="Quarterbacks" onChange={set} value={value} />}
    </SampleOwner>
  ),
  // The gap of 24 equals `getTileGap(2)`, which the tiles assume by default. The second tile has
  // only what is required, for comparison with the full one.
  Tiles: () => (
    <Row style={{ gap: 24 }}>
      <LeagueSettingsCubeItem
        description={LONG_TEXT}
        icon={leagueMenuImages.match}
        isCommish
        onPress={noAction}
        showNewTag
        title="Edit lineups"
      />
      <LeagueSettingsCubeItem
        icon={leagueMenuImages.commish}
        onPress={noAction}
        title="Commissioners"
      />
    </Row>
  ),
  'Typed values': () => (
    <SampleOwner initial="25">
      {(value, set) => (
        <View style={wide}>
          <SettingRowWithInput name="Budget" onUpdateValue={set} textLabel="$" value={value} />
          <SettingRowWithInput name={LONG_TEXT} showNegative tooltip={LONG_TEXT} value={-2} />
          <SettingRowWithInput
            modalTitle="Passing"
            name="Passing Yards"
            onUpdateValue={set}
            textInputLabel="yards"
            textInputPrefix="1 point every"
            textInputSuffix="yards"
            textInputText="(0.04 per yard)"
            value={value}
          />
        </View>
      )}
    </SampleOwner>
  ),
  // The index becomes the value, so Off is 0, Half 1 and Full 2, and the row starts at Half. It
  // needs no `SampleOwner`, as it remembers the choice itself.
  Choices: () => (
    <View style={wide}>
      <SettingRowWithChoices
        items={['Off', 'Half', 'Full'].map((abbr, value) => ({ value, abbr }))}
        onSelected={noAction}
        selectedValue={1}
        title="PPR"
      />
    </View>
  ),
  'A draft order': () => (
    <View style={wide}>
      <DraftPositionTeamRow
        index={0}
        team={{ team_display_name: LONG_TEXT }}
        user={{ user_display_name: 'ada' }}
      />
      <DraftPositionTeamRow index={1} user={{ user_display_name: 'ben' }} />
      <DraftPositionTeamRow disabled index={11} />
    </View>
  ),
  'Social security number': () => <SSNTextInput onUpdate={noAction} />,
  'Messages with icons': () =>
    [1, 2, 3].map((type) => (
      <ValidationMessageBlockV2 key={type} messages={['Too short', LONG_TEXT]} type={type} />
    )),
  'A new code': () => <ResendCodeButton requestCode={sendCode} waitDuration={5000} />,
};
