import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { walletImages } from '@/assets/catalogues/wallet';
import { AnalyticsTracker } from '@/core/analytics';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { setDismissedMap } from '@/state/native_popup';
import { GradientButton, OutlineButton } from '@/ui/buttons';
import { useSending } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import type { ById } from '@/utils/records';
import { QuestionPage, StrongText } from '../question_page';
import { findObstacle, type Obstacle } from './find_obstacle';

export interface LocationCheckProps {
  /** Moves a wizard on. */
  assignDataAndStep?: () => void;
  /** While it checks, the user should stay. */
  onLoading: (isLoading: boolean) => void;
  onLocationVerified?: () => void;
  /** Those of the daily drafts: then it speaks of them. */
  dailyDraftStates?: readonly string[] | ById<string>;
  /** In place of the explanation. */
  subHeaderTextComponent?: ReactNode;
}

/** Finds out whether the user is where paid contests are open. */
export function LocationCheck({ onLoading, dailyDraftStates, ...props }: LocationCheckProps) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const picksStates = useAppSelector(({ dfs }) => dfs.dfsRegions.US);
  const [obstacle, setObstacle] = useState<Obstacle>();
  const { loading, send } = useSending();
  const product = dailyDraftStates ? 'Vadoz Urorid' : 'VUZER';
  const states = Object.values(dailyDraftStates ?? picksStates ?? {}).join(', ');

  const complete = () => {
    AnalyticsTracker.trackKycStep('complete_geo');
    props.assignDataAndStep?.();
    props.onLocationVerified?.();
    dispatch(setDismissedMap('locationCheckVerified'));
  };
  const check = () =>
    send({
      async request() {
        onLoading(true);
        const found = await dispatch(findObstacle(product)).finally(() => onLoading(false));
        setObstacle(found);
        if (!found) complete();
        return undefined;
      },
    });

  return (
    <QuestionPage
      footer={
        <>
          {obstacle && (
            <View accessibilityRole="alert" style={styles.obstacle}>
              <Icon color={theme.salmon} name="information-circle-outline" size={20} />
              <View style={styles.reason}>
                <AppText style={styles.header}>{obstacle.header}</AppText>
                <AppText style={styles.message}>{obstacle.message}</AppText>
              </View>
            </View>
          )}
          {obstacle?.canProceed ? (
            <OutlineButton
              borderColor={theme.salmon}
              height={48}
              onPress={complete}
              text="PROCEED ANYWAY"
            />
          ) : (
            <GradientButton
              loading={loading}
              onPress={check}
              text={obstacle ? 'TRY AGAIN' : 'CHECK LOCATION'}
            />
          )}
        </>
      }
      picture={dailyDraftStates ? walletImages.daily_draft_map : walletImages.picks_map}
      text={
        props.subHeaderTextComponent ?? (
          <AppText inheritStyles>
            {`${product} is only open to users located in the United States. To play, you must allow Tavolen to use your location (Precise: On) to verify you are currently in an available region\n\n${product} is currently`}
            <StrongText>{' available '}</StrongText>
            {`in the following states: \n\n${states}`}
          </AppText>
        )
      }
      title="Let's check your location!"
    />
  );
}

const themed = createThemedStyleSheet((theme) => ({
  obstacle: { flexDirection: 'row', gap: 8 },
  reason: { flex: 1, gap: 2 },
  header: { ...Fonts.Styles.Body2Bold, color: theme.salmon },
  message: { ...Fonts.Styles.Body2, lineHeight: 19, color: theme.salmon },
}));
