import { StyleSheet, View } from 'react-native';
import type { CollegeTournament, PickedSide } from '@/rules/brackets';
import { Icon } from '@/ui/icons';
import { getImageUrl } from '@/ui/images';
import { Center } from '@/ui/layout';
import { Path, Svg, SvgImage } from '@/ui/svg';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import type { ById } from '@/utils/records';
import { BracketLines } from '../drawing/bracket_lines';
import { getRegionLabel } from '../drawing/region_label';
import { drawCard, LOGO_SIZE, measureCard } from './draw_card';

interface BracketMiniatureProps {
  tournament: CollegeTournament;
  picks: ById<PickedSide | undefined>;
  colorOf: (team: string | undefined) => string;
  width: number;
  /** Of one game. */
  gameWidth?: number;
  lineColor: string;
}

/** All 63 games of a bracket at a glance: whom it expects where, and what came true. */
export function BracketMiniature(props: BracketMiniatureProps) {
  const { tournament, picks, colorOf, width, gameWidth, lineColor } = props;
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const sizes = measureCard(width, gameWidth);
  const card = drawCard(sizes, tournament, picks, colorOf);

  return (
    <FixedTextSize>
      <View style={{ width, height: sizes.height }}>
        {card.regions.map(({ position, name, ...place }) => (
          <View key={position} style={[styles.region, place]}>
            <AppText style={styles.letter}>{getRegionLabel(name)}</AppText>
          </View>
        ))}
        <Svg height={sizes.height} viewBox={`0 0 ${width} ${sizes.height}`} width={width}>
          <BracketLines
            color={lineColor}
            elbows={card.elbows}
            hasScored={card.hasScored}
            scoredColor={theme.primaryText}
            thickness={1}
          />
          <Path d={card.frames.usual} fill={lineColor} />
          <Path d={card.frames.right} fill={theme.primaryText} />
          {card.fills.map(({ color, opacity, path }) => (
            <Path d={path} fill={color} fillOpacity={opacity} key={`${color}${opacity}`} />
          ))}
          {card.logos.map(({ key, team, x, y, isFaded }) => (
            <SvgImage
              height={LOGO_SIZE}
              href={getImageUrl('school', { team })}
              key={key}
              opacity={isFaded ? 0.2 : 1}
              width={LOGO_SIZE}
              x={x}
              y={y}
            />
          ))}
          <Path d={card.crosses} fill="none" stroke={theme.red} strokeWidth={2} />
        </Svg>
        {card.isFinalOpen && (
          <Center style={styles.final}>
            <Icon color={theme.secondaryText} name="trophy" size={22} />
          </Center>
        )}
      </View>
    </FixedTextSize>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  region: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
  final: StyleSheet.absoluteFill,
  letter: { ...Fonts.Styles.H3, color: theme.gray400 },
}));
