export { Circle, Defs, G, LinearGradient, Path, Stop, Svg, SvgText } from './elements';
