/*
 * Shows a form for a channel's name, description, picture, sport, topic order and two switches,
 * and saves it with updateChannel. The channel comes from the store, while edits holds the fields
 * touched here; edited lays these over the stored ones and fills the form. The comparison of both
 * opens the Save button and drives useUnsavedChanges. A save that succeeds leaves the screen, and
 * errors appear above the picture.
 */
import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { usePhotoUpload } from '@/features/photo_upload';
import { PhotoButton } from '@/features/photo_upload/photo_button';
import { CollapsingTitleScreen, DefaultHeader } from '@/navigation';
import { type ChannelEdit, getChannel, updateChannel } from '@/state/channel';
import { AvatarChannel } from '@/ui/avatars';
import { EmptyView } from '@/ui/feedback';
import { useFormSending, useUnsavedChanges } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { Field, FieldGroup } from '@/ui/inputs';
import { DropdownSelect } from '@/ui/pickers';
import { ValidationMessageBlock, ValidationMessageBlockConstants } from '@/ui/rows';
import { SwitchItem } from '@/ui/settings';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { leaveScreen } from '@/utils/leave_screen';

/**
 * The uploaded picture and the avatar are drawn at the same size, so that replacing one with the
 * other moves nothing.
 */
const PICTURE = 128;
/**
 * The field stops the input here, counting also the spaces that save trims off later.
 */
const LONGEST_NAME = 60;

/**
 * The empty value stands for a channel without a sport. The form turns null into '' to select this
 * entry, and '' back into null when it is chosen.
 */
const SPORTS = [
  { value: '', name: 'All sports' },
  { value: 'nfl', name: 'NFL' },
  { value: 'nba', name: 'NBA' },
  { value: 'mlb', name: 'MLB' },
  { value: 'nhl', name: 'NHL' },
  { value: 'ncaa', name: 'NCAA' },
  { value: 'soccer', name: 'Soccer' },
];

/**
 * The first entry is also what the form shows for a channel without a sort_order. Showing it
 * records no edit, so it is not saved until somebody chooses it.
 */
const ORDERS = [
  { value: 'last_created', name: 'Latest first' },
  { value: 'trending', name: 'Hottest first' },
];

/** What a channel is called, is about and looks like, for those who may change it. */
export function ChannelEditScreen({ channelId }: { channelId: string }) {
  const styles = themed.useThemedStyles();
  const { backgroundCard, backgroundDark } = useAppTheme();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const channel = useAppSelector((state) => getChannel(state, channelId));
  // Only what was changed, so that others' changes show meanwhile.
  const [edits, setEdits] = useState<Partial<ChannelEdit>>({});
  const { choosePhoto, isUploading } = usePhotoUpload();
  const { loading, errors, send } = useFormSending();
  // Goes by values, not by what was touched: typing a letter and deleting it again closes Save.
  // Null, undefined and '' count as the same, so a description that was null and is now emptied is
  // no change.
  const hasChanged = Object.entries(edits).some(
    ([field, value]) => (channel?.[field as keyof typeof channel] ?? '') !== (value ?? ''),
  );
  // This and the other hooks must come before the return below, since the channel may vanish from
  // the store while the screen is open, and React needs the same hooks at each render.
  useUnsavedChanges(hasChanged);
  if (!channel) return <EmptyView icon="chatbubbles-outline" title="This channel is gone" />;

  // The order matters: edits come last and win. A field that isn't among them follows the store,
  // even while the form is open.
  const edited: ChannelEdit = { ...channel, ...edits };
  // avatar_url is where changePicture puts a fresh upload. Where it is set, it is shown instead of
  // the avatar.
  const { name, description, sport, avatar, avatar_url: newPicture } = edited;
  const change = (edit: Partial<ChannelEdit>) => setEdits({ ...edits, ...edit });

  // Other fields may be edited while the photo is chosen and uploaded, so this merges into the
  // latest edits. Using change here would bring back the edits from the time of the press and lose
  // what was typed since. Without an address, everything stays as it is.
  async function changePicture() {
    const address = await choosePhoto();
    if (address) setEdits((latest) => ({ ...latest, avatar_url: address }));
  }

  // Sends all of edited, so untouched fields go along with the values that the store held at the
  // last render. The name is trimmed only now, as doing so at each key would swallow the space
  // between two words: ' Hoops ' is sent as 'Hoops'. Save stays disabled for a name of spaces
  // alone, and during an upload, whose address isn't in edits yet.
  const save = () =>
    send({
      request: () => dispatch(updateChannel({ ...edited, name: name.trim() })),
      onSuccess: () => leaveScreen(navigation),
      toast: { icon: 'success', text: 'Channel saved' },
    });

  return (
    <CollapsingTitleScreen
      rightContent={
        <DefaultHeader.TextButton
          disabled={!hasChanged || !name.trim() || isUploading}
          loading={loading}
          onPress={save}
          text="Save"
        />
      }
      title="Edit channel"
    >
      <ValidationMessageBlock
        isInset
        messages={errors}
        type={ValidationMessageBlockConstants.MessageType.Error}
      />
      <View style={styles.picture}>
        <PhotoButton
          badgeSize={40}
          badgeStyle={[
            styles.badge,
            { backgroundColor: backgroundCard, borderColor: backgroundDark },
          ]}
          isUploading={isUploading}
          label="Change the channel’s picture"
          onPress={changePicture}
        >
          <View style={styles.box}>
            {newPicture ? (
              <Picture size={PICTURE} source={newPicture} />
            ) : (
              <AvatarChannel avatar={avatar} hideSportsIcon name={name} width={PICTURE} />
            )}
          </View>
        </PhotoButton>
      </View>
      <View style={styles.fields}>
        <FieldGroup title="Name">
          <Field
            accessibilityLabel="Name"
            autoFocus={false}
            maxLength={LONGEST_NAME}
            onChangeText={(text) => change({ name: text })}
            value={name}
          />
        </FieldGroup>
        <FieldGroup title="Description">
          <Field
            accessibilityLabel="Description"
            autoFocus={false}
            onChangeText={(text) => change({ description: text })}
            placeholder="What is it about?"
            value={description ?? ''}
          />
        </FieldGroup>
      </View>
      <ChoiceRow label="Sport">
        <Choice
          items={SPORTS}
          onSelect={(value) => change({ sport: value || null })}
          selectedValue={sport ?? ''}
          title="Sport"
        />
      </ChoiceRow>
      <ChoiceRow label="Topics">
        <Choice
          items={ORDERS}
          onSelect={(value) => change({ sort_order: value })}
          selectedValue={edited.sort_order ?? ORDERS[0].value}
          title="Topics"
        />
      </ChoiceRow>
      <SwitchItem
        description="Only members see it, and nobody finds it by a search"
        onValueChange={(isOn) => change({ is_private: isOn })}
        title="Private"
        value={!!edited.is_private}
      />
      <SwitchItem
        description="Splits the chats of large crowds, so that everybody can follow"
        index={1}
        onValueChange={(isOn) => change({ sharding_enabled: isOn })}
        title="Split large chats"
        value={!!edited.sharding_enabled}
      />
    </CollapsingTitleScreen>
  );
}

function ChoiceRow({ label, children }: { label: string; children: ReactNode }) {
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.row}>
      <AppText style={styles.label}>{label}</AppText>
      {children}
    </View>
  );
}

interface ChoiceProps {
  title: string;
  items: readonly { value: string; name: string }[];
  selectedValue: string;
  onSelect: (value: string) => void;
}

/**
 * Hands items, value and onSelect on to DropdownSelect unchanged and sets only the looks: the
 * title becomes the header, and the chosen entry is drawn as bold text with a chevron. The entry
 * may be missing, hence the optional read of its name.
 */
function Choice({ title, ...choice }: ChoiceProps) {
  const styles = themed.useThemedStyles();
  const { aqua } = useAppTheme();
  return (
    <DropdownSelect
      {...choice}
      headerText={title}
      renderSelected={(item) => (
        <>
          <AppText style={styles.chosen}>{item?.name}</AppText>
          <Icon color={aqua} name="chevron-forward" size={12} />
        </>
      )}
      style={styles.choice}
    />
  );
}

/**
 * The badge hangs 12 points outside the picture, so the clipping for round corners belongs to box,
 * which lies inside the button, and not to the picture around it. The choice drops border,
 * background and side padding, so that it reads as plain text at the right edge of its row.
 */
const themed = createThemedStyleSheet((theme) => ({
  picture: { alignSelf: 'center', marginTop: 8, marginBottom: 24 },
  box: { borderRadius: 12, overflow: 'hidden', backgroundColor: theme.backgroundCard },
  badge: { right: -12, bottom: -12, borderWidth: 4 },
  fields: { gap: 16, paddingHorizontal: 16, marginBottom: 12 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 52,
    paddingHorizontal: 16,
  },
  label: { ...Fonts.Styles.Body1, marginRight: 8, color: theme.secondaryText },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 8,
    minHeight: 44,
    width: 'auto',
    paddingHorizontal: 0,
    borderWidth: 0,
    backgroundColor: 'transparent',
  },
  chosen: { ...Fonts.Styles.Body1Bold, color: theme.aqua },
}));
