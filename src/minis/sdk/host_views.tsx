/*
 * Lets a mini draw the app's own components by name. Each export hands its props and name to one
 * lazily loaded host component, with an empty view shown until that is there.
 */
import { type ComponentProps, type ComponentType, lazy, Suspense, useEffect } from 'react';
import { View } from 'react-native';
import { importHostModule } from '../loader/host_container';
import type { HostViews } from '../loader/host_views';

type AnyHostView = ComponentType<{ component: keyof HostViews }>;

/**
 * Takes the host component's place when its import fails, so the mini keeps running with gaps
 * instead of throwing.
 */
function StandIn({ component }: { component: string }) {
  useEffect(() => {
    console.log(`[Tavolen] Failed to load <${component}>. Check connection to the app.`);
  }, [component]);
  return <View />;
}

/** One for all of them, loaded when the first is drawn. */
const HostView = lazy<AnyHostView>(() =>
  importHostModule('index').catch(() => ({ default: StandIn })),
);

type PropsOf<Name extends keyof HostViews> = ComponentProps<HostViews[Name]>;

/**
 * `component` comes after the spread, so a prop of that name can't change which view is drawn.
 */
const draw = (component: keyof HostViews, props: object) => (
  <Suspense fallback={<View />}>
    <HostView {...props} component={component} />
  </Suspense>
);

export const Button = (props: PropsOf<'Button'>) => draw('Button', props);
export const Text = (props: PropsOf<'Text'>) => draw('Text', props);
export const Switch = (props: PropsOf<'Switch'>) => draw('Switch', props);
export const Jersey = (props: PropsOf<'Jersey'>) => draw('Jersey', props);
