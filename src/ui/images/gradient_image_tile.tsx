/*
 * Centres a packaged picture on a square gradient tile that is measured by its width alone.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { mascotShopImages } from '@/assets/catalogues/mascot_shop';
import { Picture } from './picture';

/** The app's robot on a dark tile. */
export function GradientImageTile({ width }: { width: number }) {
  // At a width of 60 the picture's box is 55, which leaves a rim of 2.5 on each side.
  return (
    <LinearGradient colors={['#313B57', '#222B37']} style={[styles.tile, { width, height: width }]}>
      <Picture source={mascotShopImages.vevorerUza} size={width - 5} />
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', justifyContent: 'center', borderRadius: 5 },
});
