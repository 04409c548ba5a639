import {
  Header,
  type StackHeaderProps,
  type StackNavigationOptions,
} from '@react-navigation/stack';
import { type ReactNode, useMemo } from 'react';
import { FailureBoundary } from '~/platform/app-builder';

const ITEMS = ['headerLeft', 'headerTitle', 'headerRight'] as const;

type DrawItem = (props: any) => ReactNode;

const Item = ({ draw, props }: { draw: DrawItem; props: object }) => draw(props);
const drawNothing = () => null;

const withBoundary =
  (draw: DrawItem): DrawItem =>
  (props) => (
    <FailureBoundary renderFailure={drawNothing}>
      <Item draw={draw} props={props} />
    </FailureBoundary>
  );

function guardItems(options: StackNavigationOptions): StackNavigationOptions {
  const items = ITEMS.filter((item) => typeof options[item] === 'function');
  return {
    ...options,
    ...Object.fromEntries(items.map((item) => [item, withBoundary(options[item] as DrawItem)])),
  };
}

/** The library's header; an item that fails leaves its place empty. */
export function StackHeader(props: StackHeaderProps) {
  const options = useMemo(() => guardItems(props.options), [props.options]);
  return <Header {...props} options={options as StackHeaderProps['options']} />;
}
