/*
 * Lays out a large title at the left with the user's picture before it, and hands the result to a
 * header component that can be swapped. The store's split flag decides whether the picture is
 * drawn at all. What a caller passes beyond navigation and the unread flag travels on untouched,
 * which is how the search props reach the searching variant.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/store';
import { PulsingWrapper } from '@/ui/motion';
import { Fonts, useAppTheme } from '@/ui/theme';
import { GlobalTooltipSequenceNumber, SequentialTabTooltip } from '@/ui/tooltips';
import { DefaultHeader, type DefaultHeaderProps } from './default_header';
import type { SearchHeaderProps } from './searching_header';
import { UnreadBadge } from './unread_badge';

/**
 * The optional stack navigation of the base props is replaced by a required one, because the
 * picture's button needs it.
 */
export interface IndexScreenHeaderProps extends Omit<DefaultHeaderProps, 'navigation'> {
  navigation: NavigationProp<ParamListBase>;
  hasUnreadIndicator?: boolean;
}

interface ComponentProps extends IndexScreenHeaderProps {
  Header?: ComponentType<DefaultHeaderProps>;
}

/** The large title of a tab's index screen, beside the user's picture. */
function Component({
  navigation,
  hasUnreadIndicator = true,
  Header = DefaultHeader.Component,
  ...header
}: ComponentProps) {
  const isSplit = useAppSelector((state) => state.device.isSplit);

  // The spread follows the defaults, so a caller's leftContent or titleTextStyle replaces the one
  // given here. The style comes after the spread and is merged, so a caller's style only adds to
  // the padding or overrides single keys of it.
  return (
    <Header
      centerContentStyle={[styles.center, isSplit && styles.splitCenter]}
      // On a tablet in landscape the bar at the side has the user's picture.
      leftContent={
        !isSplit && <OwnAvatar navigation={navigation} hasUnreadIndicator={hasUnreadIndicator} />
      }
      titleTextStyle={styles.title}
      {...header}
      style={[styles.header, header.style]}
    />
  );
}

function OwnAvatar({ navigation, hasUnreadIndicator }: IndexScreenHeaderProps) {
  const { backgroundBase } = useAppTheme();
  // The pulse runs only while the global tooltip counter stands at the same step that the tooltip
  // below is given.
  const isHintDue = useAppSelector(
    ({ nativePopup }) => nativePopup.tabTooltipCounter.global === GlobalTooltipSequenceNumber.DM,
  );
  return (
    <SequentialTabTooltip
      tooltipKey="global"
      tooltipSequenceNumber={GlobalTooltipSequenceNumber.DM}
      tooltipText="Access your messages and mentions in the profile."
      tooltipTitle="Direct messages"
    >
      <PulsingWrapper show={isHintDue} size={60}>
        <DefaultHeader.AvatarButton navigation={navigation} />
        {hasUnreadIndicator && <UnreadBadge borderColor={backgroundBase} />}
      </PulsingWrapper>
    </SequentialTabTooltip>
  );
}

type WithSearchProps = IndexScreenHeaderProps & Omit<SearchHeaderProps, 'navigation'>;

/**
 * Header stands after the spread, so nothing in the props can put another header in its place.
 */
const ComponentWithSearch = (props: WithSearchProps) => (
  <Component {...props} Header={DefaultHeader.ComponentWithSearch} />
);

export const IndexScreenHeader = {
  Height: DefaultHeader.Height,
  Component,
  ComponentWithSearch,
};

/**
 * splitCenter is applied after center and takes back its left margin of 16, as there is no picture
 * to keep clear of.
 */
const styles = StyleSheet.create({
  header: { paddingHorizontal: 12 },
  center: { alignItems: 'flex-start', marginLeft: 16, marginRight: 8 },
  splitCenter: { marginLeft: 0 },
  title: { fontFamily: Fonts.POPPINS_EXTRABOLD, fontSize: 28 },
});
