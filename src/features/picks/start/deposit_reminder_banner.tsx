/*
 * Draws a banner that opens the deposit flow when pressed. Nothing here looks at the balance, so
 * whoever renders it decides when it is due.
 */
import { walletImages } from '@/assets/catalogues/wallet';
import { useAppDispatch } from '@/core/store';
import { openDeposit } from '@/features/wallet/open_deposit';
import { BannerUI } from '@/ui/cards';

interface DepositReminderBannerProps {
  /**
   * Changes the wording alone: with it the text speaks of a first deposit, without it of any
   * deposit. The press does the same in both cases.
   */
  variant?: 'initial-deposit-reminder';
}

/** Leads whoever has no money to play with to a deposit. */
export function DepositReminderBanner({ variant }: DepositReminderBannerProps) {
  const dispatch = useAppDispatch();
  return (
    <BannerUI.Container
      onPress={() => dispatch(openDeposit({ showCloseIcon: true, directNavigateToScreen: true }))}
    >
      <BannerUI.BackgroundGradient>
        <BannerUI.BackgroundImage source={walletImages.deposit_reminder} style={WIDE} />
      </BannerUI.BackgroundGradient>
      <BannerUI.LeftContainer>
        <BannerUI.HeaderText text="READY TO PLAY?" />
        <BannerUI.ActionText
          text={
            variant === 'initial-deposit-reminder'
              ? 'Make your first deposit to play now!'
              : 'Make a deposit to play now!'
          }
        />
      </BannerUI.LeftContainer>
      <BannerUI.RightContainer>
        <BannerUI.Caret />
      </BannerUI.RightContainer>
    </BannerUI.Container>
  );
}

/**
 * May stand below the component, which reads it when it renders, after the whole module has run.
 */
const WIDE = { aspectRatio: 2 };
