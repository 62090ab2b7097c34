export interface UpdateMetadata {
  /** "v" and a whole number. */
  label: string;
  /** The store version that the update was made for. */
  appVersion: string;
  isMandatory: boolean;
}

export type SyncStatus =
  | 'syncInProgress'
  | 'checking'
  | 'downloading'
  | 'installing'
  | 'updateIgnored'
  | 'awaitingUserAction'
  | 'updateInstalled'
  | 'unknownError'
  | 'upToDate';

/** Is told the share of a download that has arrived, from 0 to 100 and not rounded. */
export type ProgressListener = (percent: number) => void;

/** The device's client of the update service. Any call may reject. */
export interface UpdateService {
  /** Nothing while the code that came from the store runs. */
  getRunning(): Promise<UpdateMetadata | undefined>;
  /** The update that is downloaded, and runs from the next start on. */
  getPending(): Promise<UpdateMetadata | undefined>;
  /** Without a key, the deployment that the client is set to is asked. */
  check(deploymentKey?: string): Promise<UpdateMetadata | undefined>;
  /** Makes what the last check found the pending update. */
  download(onProgress: ProgressListener): Promise<void>;
  restart(): Promise<void>;
}

declare module '../pretend' {
  interface DeviceAnswers {
    /** What the update service has; a download may stop half-way, or a sync end in any status. */
    updateService: { offers?: UpdateMetadata; download?: 'fails' | 'stalls'; answers?: SyncStatus };
    /** The updates on the device. Downloads and restarts write here too. */
    installedUpdates: { running?: UpdateMetadata; pending?: UpdateMetadata };
    crashedLastLaunch: boolean;
  }
}
