import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { openGlobalModal, showToast } from '@/core/message_bus';
import { useAppDispatch } from '@/core/store';
import { type Draft, updateDraftTime } from '@/state/draft';
import { OutlineButton } from '@/ui/buttons';
import { useSending } from '@/ui/hooks';
import { CellSetting } from '@/ui/settings';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { dayjs, getNow } from '@/utils/dates';
import { getTimeInTimezone } from '@/utils/time_zones';

interface StartTimeRowProps {
  draft: Draft;
  isEditable: boolean;
}

const formatStart = (time: number) =>
  `${dayjs(time).format('ddd, MMM Do @ hh:mm A')} ${getTimeInTimezone(time).format('z')}`;

/** When a league drafts. A new time is saved at once, so that nobody is told another one. */
export function StartTimeRow({ draft, isEditable }: StartTimeRowProps) {
  const styles = themed.useThemedStyles();
  const { secondaryText } = useAppTheme();
  const dispatch = useAppDispatch();
  const texts = KEYS.draftSettings.startTime;
  const { loading, send } = useSending();
  const { draft_id: draftId, sport, start_time: start, status } = draft;
  if (!start && !isEditable) return null;

  const ask = () =>
    openGlobalModal({
      modal: 'time_picker',
      modalParams: {
        modalTitle: localize(texts.title),
        earliest: getNow().toDate(),
        selectedValue: start ? new Date(start) : undefined,
        onValueChange: (time) =>
          void send({
            request: () => dispatch(updateDraftTime(sport, draftId, time.getTime())),
            onErrors: () => showToast({ icon: 'error', text: localize(texts.notSaved) }),
          }),
      },
    });
  return (
    <CellSetting
      description={start ? formatStart(start) : localize(texts.none)}
      descriptionStyle={styles.value}
      icon="calendarDark"
      onlyView
      style={styles.first}
      title={localize(texts.title)}
      titleColor={secondaryText}
    >
      {isEditable && status === 'pre_draft' && (
        <View style={styles.button}>
          <OutlineButton
            height={40}
            loading={loading}
            onPress={ask}
            text={localize(start ? texts.edit : texts.set)}
          />
        </View>
      )}
    </CellSetting>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  first: { marginTop: 8 },
  value: { ...Fonts.Styles.Body1Bold, color: theme.primaryText },
  button: { marginTop: 4, paddingHorizontal: 16 },
}));
