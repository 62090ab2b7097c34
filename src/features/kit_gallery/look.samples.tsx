/*
 * Maps the title of each kit sample to a function that draws it from the shared UI components.
 * Samples that hold a value wrap their content in `SampleOwner`, whose child function gets the
 * current value and its setter. Where a press has nothing to change, `noAction` fills the handler.
 * `samplesOf` in `pages.ts` finds the module by its `.samples.tsx` ending and reads the export
 * named `samples`, so both names are part of the contract. The entries come out in the order
 * written here.
 */
import { View } from 'react-native';
import { DefaultHeader } from '@/navigation';
import { Avatar } from '@/ui/avatars';
import { GradientButton, OutlineButton, RowButton } from '@/ui/buttons';
import { EmptyView, RetryNotice } from '@/ui/feedback';
import { Field, FieldGroup } from '@/ui/inputs';
import { Row } from '@/ui/layout';
import { ShimmerPlaceholder } from '@/ui/loading';
import { Chip } from '@/ui/options';
import { ChoiceList } from '@/ui/pickers';
import { noAction, SampleOwner, SampleRow, type Samples } from '@/ui/samples';
import { SettingsMenuItem, SwitchItem } from '@/ui/settings';
import { SheetCard } from '@/ui/sheets';

/**
 * Each text is the chip's React key, its label and the value compared with the chosen one, so no
 * two may be equal.
 */
const KINDS = ['All', 'Trades', 'Free agents', 'Waivers'];
/**
 * The rows below depend on there being three: indexes 0 and 1 get a press handler, index 2 gets a
 * button. The first name is also what the sheet starts with.
 */
const TEAMS = ['Gravy Train Express', 'The Burnt Biscuits', 'Mashed Potentials'];
/**
 * Pulls a view 16 points past its parent on both sides, for parts that are drawn edge to edge.
 */
const wide = { marginHorizontal: -16 };
const half = { flex: 1 };
/**
 * `as const` keeps 'flex-start' a literal type; as a plain string it would not fit a style prop.
 */
const pair = { alignItems: 'flex-start', gap: 12 } as const;

/** How the views of the kit go together: what every new screen is put together from. */
export const samples: Samples = {
  'A page that asks': () => (
    <View style={wide}>
      <DefaultHeader.Component
        rightContent={<DefaultHeader.TextButton disabled onPress={noAction} text="SAVE" />}
        title="Edit league"
      />
    </View>
  ),
  'A form': () => (
    <SampleOwner initial="Sunday Supper Club">
      {(name, setName) => (
        <FieldGroup hint="Members see it at once." title="Name">
          <Field autoFocus={false} onChangeText={setName} placeholder="Name" value={name} />
        </FieldGroup>
      )}
    </SampleOwner>
  ),
  'Yes or no': () => (
    <View style={wide}>
      <SampleOwner initial={true}>
        {(isOn, setIsOn) => (
          <SwitchItem
            description="Until the playoffs begin."
            onValueChange={setIsOn}
            title="Trades"
            value={isOn}
          />
        )}
      </SampleOwner>
    </View>
  ),
  'Short choices': () => (
    <SampleOwner initial="Trades">
      {(chosen, choose) => (
        <SampleRow>
          {KINDS.map((kind) => (
            <Chip key={kind} onPress={() => choose(kind)} selected={kind === chosen} text={kind} />
          ))}
        </SampleRow>
      )}
    </SampleOwner>
  ),
  'A sheet': () => (
    <SampleOwner initial={TEAMS[0]}>
      {(chosen, choose) => (
        <SheetCard
          footer={<GradientButton onPress={noAction} text="Done" />}
          onClose={noAction}
          title="Filter transactions"
        >
          <ChoiceList
            items={TEAMS.map((name) => ({ value: name, name }))}
            onSelect={choose}
            selectedValue={chosen}
          />
        </SheetCard>
      )}
    </SampleOwner>
  ),
  // Shows both forms of a row. The first two can be pressed as a whole and get `false` for a
  // control; the third has no `onPress` and carries an INVITE button in its place.
  Rows: () => (
    <View style={wide}>
      {TEAMS.map((name, index) => (
        <SettingsMenuItem
          control={index === 2 && <RowButton onPress={noAction} subject={name} text="INVITE" />}
          description="4-4"
          index={index}
          key={name}
          onPress={index < 2 ? noAction : undefined}
          picture={<Avatar displayName={name} width={40} />}
          title={name}
        />
      ))}
    </View>
  ),
  'Main button and second': () => (
    <Row style={pair}>
      <View style={half}>
        <OutlineButton height={48} onPress={noAction} text="Decline" />
      </View>
      <GradientButton onPress={noAction} style={half} text="Accept" />
    </Row>
  ),
  'Empty, failed, loading': () => (
    <>
      <EmptyView
        icon="swap-horizontal"
        message="Offers from your league show up here."
        title="No trades yet"
      />
      <RetryNotice onPress={noAction} text="The news didn’t load. Try again" />
      <ShimmerPlaceholder borderRadius={5} height={10} width={120} />
    </>
  ),
};
