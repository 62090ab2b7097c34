import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { Fonts, useAppTheme } from '@/ui/theme';
import { DefaultHeader, type DefaultHeaderProps } from './default_header';
import type { SearchHeaderProps } from './search_header';
import { UnreadBadge } from './unread_badge';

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
  const { backgroundBase } = useAppTheme();
  const isLandscape = useAppSelector((state) => state.device.isLandscape);

  // In landscape the bar at the side has the user's picture.
  const avatar = isLandscape ? undefined : (
    <View>
      <DefaultHeader.AvatarButton navigation={navigation} />
      {hasUnreadIndicator && <UnreadBadge borderColor={backgroundBase} />}
    </View>
  );

  return (
    <Header
      centerContentStyle={[styles.center, isLandscape && styles.landscapeCenter]}
      leftContent={avatar}
      titleTextStyle={styles.title}
      {...header}
      style={[styles.header, header.style]}
    />
  );
}

type WithSearchProps = IndexScreenHeaderProps & Omit<SearchHeaderProps, 'navigation'>;

const ComponentWithSearch = (props: WithSearchProps) => (
  <Component {...props} Header={DefaultHeader.ComponentWithSearch} />
);

export const IndexScreenHeader = {
  Height: DefaultHeader.Height,
  Component,
  ComponentWithSearch,
};

const styles = StyleSheet.create({
  header: { paddingHorizontal: 12 },
  center: { alignItems: 'flex-start', marginHorizontal: 16 },
  landscapeCenter: { marginLeft: 0 },
  title: { fontFamily: Fonts.POPPINS_EXTRABOLD, fontSize: 28 },
});
