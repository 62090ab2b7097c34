import { StyleSheet } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { selectDraft } from '@/state/draft';
import { Pill } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Center } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { Fonts } from '@/ui/theme';
import { formatUtcMinutes } from '@/utils/time_zones';
import { BannerRow, bannerText } from './banner_row';

interface DraftPausedBannerProps {
  draftId: string;
  isCommish: boolean;
  onPressResume: () => void;
}

const NAVY = '#022047';

/** Says why the draft stands still, and lets the commissioner go on. */
export function DraftPausedBanner({ draftId, isCommish, onPressResume }: DraftPausedBannerProps) {
  const reason = useAppSelector((state) => {
    const { status, metadata, settings } = selectDraft(state, draftId) ?? {};
    if (status !== 'paused') return undefined;
    const { autopause_start_time: start, autopause_end_time: end } = settings ?? {};
    const isForNight = metadata?.is_autopaused?.toLowerCase() === 'true';
    return isForNight && typeof start === 'number' && typeof end === 'number'
      ? `Draft auto-paused from ${formatUtcMinutes(start)} to ${formatUtcMinutes(end)}`
      : 'Draft paused by commish';
  });
  if (!reason) return null;
  return (
    <BannerRow backgroundColor="#b8bfff">
      <Icon color={NAVY} name="pause-circle" size={24} />
      <AppText color={NAVY} style={bannerText}>
        {reason}
      </AppText>
      {isCommish && (
        <Pill height={32} onPress={onPressResume} style={styles.button}>
          <Center style={styles.emblem}>
            <Icon color={NAVY} name="play" size={10} />
          </Center>
          <AppText style={styles.label}>{localize(KEYS.common.Resume).toUpperCase()}</AppText>
        </Pill>
      )}
    </BannerRow>
  );
}

const styles = StyleSheet.create({
  button: { gap: 6, paddingHorizontal: 12, backgroundColor: NAVY },
  emblem: { width: 16, height: 16, borderRadius: 8, backgroundColor: '#FFFFFF' },
  label: { ...Fonts.Styles.ButtonSmall, color: '#FFFFFF' },
});
