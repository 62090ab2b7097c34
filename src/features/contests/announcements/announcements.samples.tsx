/*
 * Builds one sample for each entry of FEATURE_BLOCKS, so a new block gets its sample without a
 * change here.
 */
import { View } from 'react-native';
import { noAction, type Samples } from '@/ui/samples';
import { FEATURE_BLOCKS, FeatureBlockView, type FeatureName } from './feature_blocks';

/**
 * Lets the block reach 16 past its container on both sides.
 */
const wide = { marginHorizontal: -16 };

/** The notes of a release choose among them. */
export const samples: Samples = Object.fromEntries(
  Object.keys(FEATURE_BLOCKS).map((name) => [
    name,
    () => (
      <View style={wide}>
        <FeatureBlockView name={name as FeatureName} onClose={noAction} />
      </View>
    ),
  ]),
);
