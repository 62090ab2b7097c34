import { View } from 'react-native';
import { ResendCodeButton } from '../buttons';
import { SSNTextInput } from '../inputs';
import { DraftPositionTeamRow, ValidationMessageBlockV2 } from '../rows';
import { LONG_TEXT, noAction, SampleOwner, type Samples } from '../samples';
import { SettingRowWithChoices, SettingRowWithInput } from '.';

const wide = { marginHorizontal: -16 };
const sendCode = () => new Promise<undefined>((resolve) => setTimeout(resolve, 1000));

export const samples: Samples = {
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
