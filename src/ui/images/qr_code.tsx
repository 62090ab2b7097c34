import { View } from 'react-native';
import { encode } from 'uqr';
import { Path, Svg } from '../svg';

/** A text for cameras: black on white in every theme, with the margin that readers need. */
export function QrCode({ text, size }: { text: string; size: number }) {
  const { data: rows } = encode(text, { border: 2, ecc: 'M' });
  const squares = rows.flatMap((row, y) =>
    row.flatMap((isDark, x) => (isDark ? `M${x} ${y}h1v1h-1z` : [])),
  );
  const side = rows.length;
  return (
    <View accessibilityLabel={`QR code of ${text}`} accessible role="img">
      <Svg height={size} viewBox={`0 0 ${side} ${side}`} width={size}>
        <Path d={`M0 0h${side}v${side}H0z`} fill="#ffffff" />
        <Path d={squares.join('')} fill="#000000" />
      </Svg>
    </View>
  );
}
