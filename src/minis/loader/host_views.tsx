import type { ComponentType } from 'react';
import { GradientButton } from '@/ui/buttons';
import { Jersey } from '@/ui/images';
import { ThemedSwitch } from '@/ui/switches';
import { AppText } from '@/ui/text';

/** The app's views that minis draw, by the names under which they know them. */
const VIEWS = { Button: GradientButton, Text: AppText, Switch: ThemedSwitch, Jersey };

export type HostViews = typeof VIEWS;

export default function HostView({ component, ...props }: { component: keyof HostViews }) {
  const View = VIEWS[component] as ComponentType<object>;
  return <View {...props} />;
}
