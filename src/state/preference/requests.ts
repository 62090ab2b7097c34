/*
 * Describes the app info field and the mutation that saves preferences, whose names and values are
 * parallel lists.
 */
import { field, mutation } from '@/core/api';
import type { AppInfo } from './types';

export const appInfoField = () => field<AppInfo>('app_info');

export const updatePreferencesRequest = mutation<
  { names: string[]; values: string[]; type_id: string },
  boolean
>('update_preferences', { names: '[String]', values: '[String]', type_id: 'String' });
