export { Circle, Defs, G, LinearGradient, Path, Stop, Svg, SvgImage, SvgText } from './elements';
