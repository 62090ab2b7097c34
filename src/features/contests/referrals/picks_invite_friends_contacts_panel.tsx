/*
 * Shows the invite button and the bottom sheet it opens, in which contacts can be searched and
 * sent the referral message. The open state is kept here, and two things turn it on: a press on
 * the button and a flip of the caller's trigger. The other props pass unread through the panel to
 * the list inside the sheet.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { InviteFriendsSearchList, useAddressBook } from '@/features/invites';
import { GradientButton } from '@/ui/buttons';
import { useAppWindowDimensions, useDidUpdateEffect } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { BottomSheetModal, SHEET_LOOK } from '@/ui/sheets';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { composeReferral } from './referral_text';

interface PicksInviteFriendsContactsPanelProps {
  code: string;
  inviteLink: string;
  /** All bonuses have been earned. */
  showReferralLimit: boolean;
  /** Each change opens the panel. */
  triggerOpenPanel: boolean;
}

/** The page's main button, and the sheet with the people to whom the code can go. */
export function PicksInviteFriendsContactsPanel({
  triggerOpenPanel,
  ...invitation
}: PicksInviteFriendsContactsPanelProps) {
  const { gradients } = useAppTheme();
  const { height } = useAppWindowDimensions();
  const [isOpen, setIsOpen] = useState(false);
  // Sets true instead of copying the flag, since the flag flips with each request: going from
  // false to true and back to false has to ask for the sheet twice.
  useDidUpdateEffect(() => setIsOpen(true), [triggerOpenPanel]);
  // The list gets a fixed 70% of the window, 560 of 800, and the negative margin cancels the
  // sheet's side padding so that rows can reach its edges.
  return (
    <>
      <GradientButton
        gradient={gradients.lilac}
        height={48}
        iconComponent={<Icon name="person-add-outline" size={20} />}
        onPress={() => setIsOpen(true)}
        text="INVITE FRIENDS"
      />
      <BottomSheetModal
        {...SHEET_LOOK}
        isVisible={isOpen}
        onClose={() => setIsOpen(false)}
        title="Invite friends"
      >
        <View style={{ height: height * 0.7, marginHorizontal: -SHEET_LOOK.padding }}>
          <People {...invitation} />
        </View>
      </BottomSheetModal>
    </>
  );
}

/**
 * Derived, so a new prop of the panel reaches People without being listed twice.
 */
type PeopleProps = Omit<PicksInviteFriendsContactsPanelProps, 'triggerOpenPanel'>;

function People({ code, inviteLink, showReferralLimit }: PeopleProps) {
  const styles = themed.useThemedStyles();
  const { contacts } = useAddressBook();
  const userId = useAppSelector(({ auth }) => auth.user?.user_id ?? '');
  // The 20 in the notice is plain text, while showReferralLimit comes from a comparison with
  // REFERRAL_CAP, so both must change together. Below the limit the header renders nothing.
  return (
    <InviteFriendsSearchList
      contacts={contacts}
      inviteLink={inviteLink}
      inviteType="promo_invite"
      inviteTypeId={userId}
      renderHeader={() =>
        showReferralLimit && (
          <AppText style={styles.limit}>
            You have reached the limit of 20 referrals. Your friends still get their deposit match.
          </AppText>
        )
      }
      text={composeReferral(code, inviteLink)}
    />
  );
}

const themed = createThemedStyleSheet((theme) => ({
  limit: {
    ...Fonts.Styles.Body2,
    paddingHorizontal: 24,
    paddingTop: 16,
    lineHeight: 20,
    color: theme.secondaryText,
  },
}));
