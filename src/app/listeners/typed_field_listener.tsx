import { useEffect } from 'react';
import { Platform } from 'react-native';
import { keepTypedFieldInSight } from '@/ui/layout/show_typed_field';

export function TypedFieldListener() {
  useEffect(() => (Platform.OS === 'ios' ? keepTypedFieldInSight() : undefined), []);
  return null;
}
