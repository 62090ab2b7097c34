export { Cue, type CueProps } from './cue';
export { DrawnClip } from './drawn_clip';
export { EdgeFades } from './edge_fades';
