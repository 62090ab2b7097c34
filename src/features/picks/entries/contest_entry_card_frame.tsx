import { StyleSheet, View, type ViewProps } from 'react-native';
import { ColorsV2 } from '@/ui/theme';

export const BORDER_WIDTH = 1;
export const BORDER_COLOR = '#4f3876';
export const DARK_BACKGROUND_COLOR = '#1e243c';
export const LIGHT_BACKGROUND_COLOR = `${ColorsV2.SQUADS_PURPLE}1A`;
const RADIUS = 16;

const styles = StyleSheet.create({
  container: {
    marginHorizontal: 16,
    borderWidth: BORDER_WIDTH,
    borderRadius: RADIUS,
    borderColor: BORDER_COLOR,
    backgroundColor: DARK_BACKGROUND_COLOR,
    overflow: 'hidden',
  },
  header: {
    padding: 16,
    paddingBottom: 8,
    borderTopLeftRadius: RADIUS,
    borderTopRightRadius: RADIUS,
    backgroundColor: LIGHT_BACKGROUND_COLOR,
  },
  footer: {
    padding: 16,
    borderBottomLeftRadius: RADIUS,
    borderBottomRightRadius: RADIUS,
    backgroundColor: LIGHT_BACKGROUND_COLOR,
  },
});

const Container = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[styles.container, style]} />
);
const Header = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[styles.header, style]} />
);
const Footer = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[styles.footer, style]} />
);

/** The card in which an entry is drawn, on the slip and once it is placed. */
export const ContestEntryCardFrame = { Container, Header, Footer };
