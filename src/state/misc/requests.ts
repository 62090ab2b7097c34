/*
 * Declares two GraphQL mutations that answer with a boolean; the exclamation mark makes each
 * variable required.
 */
import { mutation } from '@/core/api';

export const downloadLinkRequest = mutation<{ phone: string }, boolean>('send_download_link', {
  phone: 'String!',
});

export const appInformationRequest = mutation<
  { app_type: string; app_instance_id: string },
  boolean
>('sync_app_information', { app_type: 'String!', app_instance_id: 'String!' });
