import { leagueSettingsImages } from '@/assets/catalogues/league_settings';
import { showReasonIfFailed } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { turnOffAutopick, turnOnAutopick } from '@/state/draft';
import { Touchable } from '@/ui/buttons';
import { Picture } from '@/ui/images';
import { Center } from '@/ui/layout';
import { ThemedSwitch } from '@/ui/switches';
import { AppText } from '@/ui/text';
import { ColorsV2, Fonts, toLegible, useGetTheme } from '@/ui/theme';
import { BannerRow, bannerText } from './banner_row';

/** Whether the computer drafts for somebody; without an id, for the user. */
const useIsOnAutopick = (draftId: string, userId?: string) =>
  useAppSelector(({ draft, auth }) =>
    Boolean(draft.autopickUserIdsByDraft[draftId]?.[userId ?? auth.user?.user_id ?? '']),
  );

/** Has the computer draft for the user, or no more. It shows at once, and a refusal is told. */
function useSwitchAutopick(draftId: string) {
  const dispatch = useAppDispatch();
  return async (isOn: boolean) => {
    showReasonIfFailed(await dispatch(isOn ? turnOnAutopick(draftId) : turnOffAutopick(draftId)));
  };
}

/** Tells the user that the computer drafts for them, and ends it. */
export function AutopickBanner({ draftId, isAuction }: { draftId: string; isAuction: boolean }) {
  const theme = useGetTheme();
  const isOn = useIsOnAutopick(draftId);
  const switchAutopick = useSwitchAutopick(draftId);
  if (!isOn) return null;

  const backgroundColor = theme.autopickBannerBgColor;
  const color = toLegible('#030615', backgroundColor);
  const kind = isAuction ? 'auto-offer' : 'auto-pick';
  return (
    <BannerRow backgroundColor={backgroundColor}>
      <Picture size={24} source={leagueSettingsImages.cpu} tintColor={color} />
      <AppText color={color} style={bannerText}>{`You are on ${kind}.`}</AppText>
      <Touchable hitSlop={12} onPress={() => switchAutopick(false)}>
        <AppText
          color={theme.autopickBannerActionTextColor}
          style={{ fontFamily: Fonts.POPPINS_BOLD, fontSize: 10, letterSpacing: 0.5 }}
        >
          {`Turn off ${kind}`.toUpperCase()}
        </AppText>
      </Touchable>
    </BannerRow>
  );
}

interface AutopickIndicatorProps {
  userId?: string;
  draftId: string;
  width?: number;
  height?: number;
  fontSize?: number;
}

/** Lies over the avatar of a team for which the computer drafts. */
export function AutopickIndicator({
  userId = '',
  draftId,
  width = 22,
  height = 22,
  fontSize = 6,
}: AutopickIndicatorProps) {
  const theme = useGetTheme();
  const isOn = useIsOnAutopick(draftId, userId);
  if (!isOn) return null;
  const backgroundColor = theme.autopickIndicatorBgColor;
  return (
    <Center style={{ width, height, borderRadius: width / 2, backgroundColor }}>
      <AppText
        color={theme.autopickIndicatorTextColor}
        style={{ fontFamily: Fonts.INTER_BOLD, fontSize }}
      >
        AUTO
      </AppText>
    </Center>
  );
}

/** Lets the computer draft for the user. */
export function AutopickSwitch({ draftId }: { draftId: string }) {
  const isOn = useIsOnAutopick(draftId);
  const switchAutopick = useSwitchAutopick(draftId);
  return (
    <ThemedSwitch
      accessibilityLabel="Autopick"
      onValueChange={switchAutopick}
      switchColor={ColorsV2.APP_CORNFLOWER}
      value={isOn}
    />
  );
}
