import type { ReactNode } from 'react';
import { useAppSelector } from '@/core/store';
import { isFeatureEnabled } from '@/state/preference';

interface FeatureGateProps {
  featureName: string;
  /** The feature is off unless the server lists it. */
  isFlipped?: boolean;
  children?: ReactNode;
}

/** Shows its children only while a feature is on. */
export function FeatureGate({ featureName, isFlipped, children }: FeatureGateProps) {
  const isShowFeature = useAppSelector((state) => isFeatureEnabled(featureName, isFlipped, state));
  return isShowFeature ? children : null;
}
