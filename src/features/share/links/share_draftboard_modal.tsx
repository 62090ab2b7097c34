/*
 * Lists the user's drafts for the sport of the chat and lets the picker post the link of the one
 * pressed. The hook gets a callback that dispatches the fetch, while the rows are read from the
 * store, so drafts held from before appear without waiting. The sport and the season come from the
 * chat, not from the user. A row shows the draft's age, its status as a coloured label, its name
 * and its roster positions.
 */
import { StyleSheet, View } from 'react-native';
import { showNetworkActionFailureToastIfNeeded } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { getDraftName, getRosterPositionsText } from '@/rules/draft';
import { getSiteAddress } from '@/rules/sharing';
import { type Draft, getUserDrafts } from '@/state/draft';
import { useUserDrafts } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { getColorForPosition } from '@/ui/positions';
import { AppText, RelativeTime } from '@/ui/text';
import { Fonts, getLabelColor, toLegible, useAppTheme } from '@/ui/theme';
import { type LinkModalProps, LinkPicker, rowTexts, useChatSeason } from './link_picker';

/** The position whose colour a status borrows. */
const STATUS_POSITIONS: Partial<Record<string, string>> = {
  pre_draft: 'WR',
  drafting: 'TE',
  paused: 'QB',
  complete: 'RB',
};

/**
 * The status label swaps only the first underscore for a hyphen, which is enough for the statuses
 * in the table: "pre_draft" becomes "PRE_DRAFT" and then "PRE-DRAFT".
 */
function DraftRow({ draft }: { draft: Draft }) {
  const texts = rowTexts.useThemedStyles();
  const theme = useAppTheme();
  // A status outside the table is looked up as undefined, and black stands in when no colour comes
  // back.
  const color = getColorForPosition(STATUS_POSITIONS[draft.status]) ?? theme.black;
  // The order counts: the label's colour is picked from the plain colour first, and the background
  // is then worked out from both.
  const labelColor = getLabelColor(color);
  const backgroundColor = toLegible(color, labelColor);
  return (
    <>
      <View style={styles.age}>
        <Icon color={theme.gray200} name="grid" size={26} />
        {!!draft.created && (
          <AppText style={texts.note}>
            <RelativeTime since={draft.created} />
          </AppText>
        )}
      </View>
      <View style={styles.texts}>
        <AppText color={labelColor} style={[styles.status, { backgroundColor }]}>
          {draft.status.toUpperCase().replace('_', '-')}
        </AppText>
        <AppText numberOfLines={1} style={texts.name}>
          {getDraftName(draft)}
        </AppText>
        <AppText style={texts.note}>{getRosterPositionsText(draft.sport, draft.settings)}</AppText>
      </View>
    </>
  );
}

/** Posts the link of one of the user's drafts into a chat. */
export function ShareDraftboardModal(props: LinkModalProps) {
  const dispatch = useAppDispatch();
  const { sport, season } = useChatSeason(props);
  // The hook decides what to ask for; the callback passes its arguments on unchanged and sends the
  // outcome to the failure toast.
  const { loading } = useUserDrafts(
    (...of) => dispatch(getUserDrafts(...of)).then(showNetworkActionFailureToastIfNeeded),
    sport,
    'regular',
    season,
  );
  const ids = useAppSelector((state) => state.draft.drafts);
  const draftsMap = useAppSelector((state) => state.draft.draftsMap);
  // Goes through the ids, so the rows keep the order of that list. Returning an empty array drops
  // an id whose draft isn't in the map, has no `type` or belongs to another sport. The optional
  // chaining on `type` comes first, which makes the plain read of `sport` after it possible.
  const choices = ids
    .flatMap((id) => (draftsMap[id]?.type && draftsMap[id].sport === sport ? draftsMap[id] : []))
    .map((draft) => ({
      link: getSiteAddress('draft', sport, draft.draft_id),
      row: <DraftRow draft={draft} />,
    }));
  return (
    <LinkPicker
      {...props}
      choices={choices}
      empty={{ title: 'No draftboard to share', icon: 'grid' }}
      isLoading={loading}
      title="Share Draftboard"
    />
  );
}

/**
 * `overflow: 'hidden'` on the status clips its background to the rounded corners, which a text on
 * iOS doesn't do by itself.
 */
const styles = StyleSheet.create({
  age: { width: 44, alignItems: 'center', justifyContent: 'center', gap: 4 },
  texts: { flex: 1, gap: 4 },
  status: {
    alignSelf: 'flex-start',
    overflow: 'hidden',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 6,
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 10,
  },
});
