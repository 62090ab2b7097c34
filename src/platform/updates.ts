import { reloadAppAsync } from 'expo';

export interface UpdateMetadata {
  label: string;
}

/** Names the update that runs, when the build was made as one. */
export async function getUpdateMetadata(): Promise<UpdateMetadata | undefined> {
  const label = process.env.EXPO_PUBLIC_UPDATE_LABEL;
  return label ? { label } : undefined;
}

/** Loads the app's code afresh. */
export function restartApp(): Promise<void> {
  return reloadAppAsync();
}
