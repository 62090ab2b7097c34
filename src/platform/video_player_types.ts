export interface VideoPlayerProps {
  address: string;
  isMuted?: boolean;
  /** Whole, unless it is to cover its room. */
  fit?: 'contain' | 'cover';
  onLoad: () => void;
  onError: () => void;
  /** In seconds. The duration is 0 while it is not known. */
  onProgress?: (currentTime: number, duration: number) => void;
  /** It then rests on its last picture. */
  onEnd?: () => void;
}
