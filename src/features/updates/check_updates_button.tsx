import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { type SyncStatus, syncUpdates } from '@/platform/updates';
import { GradientButton } from '@/ui/buttons';

/** A status that is not listed leaves the label as it is. */
const LABELS: Partial<Record<SyncStatus, { text: string; showsProgress?: boolean }>> = {
  checking: { text: 'Checking', showsProgress: true },
  downloading: { text: 'Downloading', showsProgress: true },
  installing: { text: 'Installing', showsProgress: true },
  syncInProgress: { text: 'Sync', showsProgress: true },
  upToDate: { text: 'Up To Date' },
  unknownError: { text: 'Hmm' },
};

/** Looks for an update and installs it at once; its label tells how far that has come. */
export function CheckUpdatesButton() {
  const [label, setLabel] = useState<(typeof LABELS)[SyncStatus]>();
  const [progress, setProgress] = useState(0);

  const check = () => {
    setLabel(LABELS.checking);
    setProgress(0);
    syncUpdates({
      installMode: 'immediate',
      onStatus: (status) => setLabel((shown) => LABELS[status] ?? shown),
      onProgress: (percent) => setProgress(Math.floor(percent)),
    });
  };

  const share = label?.showsProgress && progress ? ` ${progress}%` : '';
  const text = `${label?.text ?? 'Check Updates'}${share}`.toUpperCase();
  return <GradientButton height={50} onPress={check} text={text} textStyles={styles.text} />;
}

const styles = StyleSheet.create({ text: { fontSize: 15, color: '#0A2148' } });
