/*
 * Lists the user's squads in one of two modes, told apart by a single state: order is undefined
 * while browsing and holds a working copy while sorting. Browsing, a row opens the squad's
 * settings, and the create button and archived squads follow below. Sorting, rows move within the
 * copy, and the store is left alone until DONE sends the new places. Archived squads come back
 * through the same ordering request, with a place behind the current last one.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { showNetworkActionFailureToastIfNeeded } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { onPressCreateSquad } from '@/features/picks/squads/create_squad';
import { CollapsingTitleScreen, DefaultHeader, useAppNavigation } from '@/navigation';
import {
  getLeaguesAndArchivedData,
  getOverUnderLeagues,
  type League,
  updateLeagueOrdering,
} from '@/state/league';
import { AvatarLeague } from '@/ui/avatars';
import { GradientButton } from '@/ui/buttons';
import { DragHandle, SortableList } from '@/ui/drag/sortable_list';
import { EmptyView } from '@/ui/feedback';
import { useSending } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { SettingsMenuItem, SettingsSection } from '@/ui/settings';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { moveItem } from '@/utils/lists';

interface OverUnderSquadSettingsIndexScreenProps {
  /** Missing where the user came to put his squads in order. */
  previousScreen?: 'UserSettings' | 'PicksIndex';
}

/** The user's squads: each leads to its settings, and they can be put in order. */
export function OverUnderSquadSettingsIndexScreen({
  previousScreen,
}: OverUnderSquadSettingsIndexScreenProps) {
  const styles = themed.useThemedStyles();
  const { gradients } = useAppTheme();
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const squads = useAppSelector(getOverUnderLeagues);
  const { archivedLeagues } = useAppSelector(getLeaguesAndArchivedData);
  // Squads are the leagues whose sport is 'lounge'; an archived league of another sport stays out
  // of this page.
  const archived = archivedLeagues.filter(({ sport }) => sport === 'lounge');
  // One squad has no order to change, so ORGANIZE needs at least two. The same test keeps a visit
  // without previousScreen from opening in sorting mode with one squad or none. The state takes
  // its start value on the first render alone, so squads that arrive later do not begin sorting by
  // themselves.
  const canSort = squads.length > 1;
  // While they are sorted: the order so far.
  const [order, setOrder] = useState(previousScreen || !canSort ? undefined : squads);

  async function finish() {
    // Leaves sorting mode first and sends afterwards, so the button responds at once. order still
    // holds the finished sequence below, because setOrder affects the next render and not this
    // closure.
    setOrder(undefined);
    // Squads are compared by identity, place by place, so an unchanged order costs no request.
    if (!order || order.every((squad, place) => squad === squads[place])) return;
    // Maps each id to its index, counted from 0: the order B, A, C becomes B 0, A 1, C 2. The
    // places of unmoved squads are sent as well.
    const places = Object.fromEntries(order.map(({ league_id: id }, place) => [id, place]));
    // Sorting mode is not resumed after a failure; the list then shows whatever order the store
    // holds.
    showNetworkActionFailureToastIfNeeded(await dispatch(updateLeagueOrdering(places)));
  }

  // Built once because it has two homes: inside the empty view and below the list.
  const createButton = (
    <GradientButton
      gradient={gradients.lilac}
      height={48}
      onPress={onPressCreateSquad}
      style={styles.create}
      text="CREATE SQUAD"
    />
  );
  // Both lists must be empty. With archived squads alone the page goes on to the normal layout, or
  // there would be no way here to bring them back.
  if (squads.length === 0 && archived.length === 0) {
    return (
      <CollapsingTitleScreen title="Your Squads">
        <EmptyView
          icon="people"
          message="Make picks together with your friends."
          title="No squads yet"
        >
          {createButton}
        </EmptyView>
      </CollapsingTitleScreen>
    );
  }
  // In sorting mode rows get no onPress, so a drag cannot end in another screen. The create button
  // and the archive are hidden too, as a squad added meanwhile would be missing from the copy in
  // order.
  return (
    <CollapsingTitleScreen
      rightContent={
        canSort && (
          <DefaultHeader.TextButton
            onPress={order ? finish : () => setOrder(squads)}
            text={order ? 'DONE' : 'ORGANIZE'}
          />
        )
      }
      subtitle={order ? 'Drag them into your order' : undefined}
      title="Your Squads"
    >
      {order ? (
        <SortableList
          items={order}
          keyExtractor={({ league_id: id }) => id}
          onMove={(from, to) => setOrder(moveItem(order, from, to))}
          renderRow={(squad, onStep) => <SquadRow onStep={onStep} squad={squad} />}
        />
      ) : (
        squads.map((squad) => (
          <SquadRow
            key={squad.league_id}
            onPress={() => navigate('PicksSquadSettingsScreen', { leagueId: squad.league_id })}
            squad={squad}
          />
        ))
      )}
      {!order && createButton}
      {!order && <ArchivedSquads place={squads.length} squads={archived} />}
    </CollapsingTitleScreen>
  );
}

interface ArchivedSquadsProps {
  squads: readonly League[];
  /** Where one that comes back stands in the list. */
  place: number;
}

/** A press brings one back. */
function ArchivedSquads({ squads, place }: ArchivedSquadsProps) {
  const styles = themed.useThemedStyles();
  const { secondaryText } = useAppTheme();
  const dispatch = useAppDispatch();
  const { send } = useSending();
  // Comes after the hooks, which React requires to run in the same order on each render.
  if (squads.length === 0) return null;

  const restore = ({ league_id: leagueId, name }: League) =>
    send({
      // Sends this one league and leaves the others unmentioned. With 3 squads at places 0 to 2,
      // place is 3, so it lands at the end.
      request: () => dispatch(updateLeagueOrdering({ [leagueId]: place })),
      toast: { icon: 'success', text: `${name} is back` },
    });
  return (
    <View style={styles.archived}>
      <SettingsSection title="Archived">
        {squads.map((squad, index) => (
          <SettingsMenuItem
            description="Bring it back"
            index={index}
            key={squad.league_id}
            mark={<Icon color={secondaryText} name="add-circle-outline" size={24} />}
            numberOfLines={1}
            onPress={() => restore(squad)}
            picture={<SquadPicture {...squad} />}
            title={squad.name}
          />
        ))}
      </SettingsSection>
    </View>
  );
}

const SquadPicture = ({ name, avatar }: League) => (
  <AvatarLeague avatar={avatar} name={name} sport="lounge" width={32} />
);

interface SquadRowProps {
  squad: League;
  onPress?: () => void;
  /** Given while they are sorted. */
  onStep?: (places: number) => void;
}

/**
 * onStep alone decides the look: with it the row shows a drag handle, without it the settings
 * icon.
 */
function SquadRow({ squad, onPress, onStep }: SquadRowProps) {
  const { secondaryText } = useAppTheme();
  const { name } = squad;
  return (
    <SettingsMenuItem
      mark={
        onStep ? (
          <DragHandle color={secondaryText} name={name} onStep={onStep} />
        ) : (
          <Icon color={secondaryText} name="settings-outline" size={20} />
        )
      }
      numberOfLines={1}
      onPress={onPress}
      picture={<SquadPicture {...squad} />}
      title={name}
    />
  );
}

const themed = createThemedStyleSheet(() => ({
  create: { marginHorizontal: 16, marginTop: 24 },
  archived: { marginTop: 32 },
}));
